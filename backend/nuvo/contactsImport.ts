/*
 * Lists the facilities to import for, checks a phone's contacts and stores them as patients.
 * Checking and storing both pass entries through readContact, so they agree on names and on the
 * phone, which keeps just digits and plus signs: '+34 910-555' becomes '+34910555'. No state is
 * kept between the calls.
 */
import { newPatient } from '../data/newPatient';
import { type Fields, fields, integer, list } from '../http/checks';
import type { Routes } from '../http/router';
import { newId, schedulesFor } from './access';
import { patientsFor } from './patientAccess';
import { actingDoctor } from './profile';

/**
 * typeof null is 'object' too, so the ?? turns a null first entry into {}. Empty arrays and other
 * values also give {}, so callers can read a property without a check.
 */
const first = (value: unknown): Fields =>
  Array.isArray(value) && typeof value[0] === 'object' ? ((value[0] as Fields) ?? {}) : {};

/** A phone's contact lists its numbers and addresses; only the first of each counts. */
function readContact(entry: unknown) {
  const contact = fields(entry);
  const phone = contact.phone ?? first(contact.phoneNumbers).number;
  const email = contact.email ?? first(contact.emails ?? contact.emailAddresses).email;
  return {
    firstName: String(contact.firstName ?? contact.givenName ?? '').trim(),
    lastName: String(contact.lastName ?? contact.familyName ?? '').trim(),
    phone: String(phone ?? '').replace(/[^+\d]/g, ''),
    email: String(email ?? '').trim(),
  };
}

/** What the practice has written down counts more than what a phone calls its contacts. */
function fillGaps(patient: object, contact: object) {
  // Falsy values such as null or '' count as missing: a patient with a phone but no email gets
  // just the email.
  const missing = Object.entries(contact).filter(([name]) => !patient[name as never]);
  Object.assign(patient, Object.fromEntries(missing));
}

export const contactsImportRoutes: Routes = {
  'GET /api/patients/import/for': (call) => {
    const own = schedulesFor(call);
    // Several schedules can share a facility; the Set leaves one row for each, named after its
    // first schedule.
    return [...new Set(own.map(({ facilityId }) => facilityId))].map((facilityId) => ({
      facilityId,
      name: own.find((schedule) => schedule.facilityId === facilityId)?.facilityName,
    }));
  },
  'POST /api/patients/import/validate-mobile': ({ body }) =>
    list(body, 'The body')
      .map(readContact)
      .filter(({ firstName, lastName, phone }) => (firstName || lastName) && phone.length > 5),
  'POST /api/patients/import': (call) => {
    const { data } = call;
    const body = fields(call.body, 'patients', 'uniqueId');
    const contacts = list(body.patients, 'patients').map(readContact);
    const present = patientsFor(call);
    const facilityId = body.facilityId ? integer(body.facilityId, 'facilityId') : null;
    for (const contact of contacts) {
      const known = present.find(({ phone }) => phone === contact.phone);
      if (known) {
        // Without updateExistingPatients a known patient stays as it is; either way no second
        // record is added for it.
        if (body.updateExistingPatients) fillGaps(known, contact);
        continue;
      }
      const id = newId(data);
      // The clone keeps patients from sharing the template's nested values, and later spreads
      // override earlier ones.
      data.patients[id] = {
        ...structuredClone(newPatient),
        ...contact,
        id,
        ownerId: actingDoctor(call),
        facilityId,
        subscribedCampaigns: body.subscribedCampaigns === true,
      };
    }
    return contacts;
  },
};

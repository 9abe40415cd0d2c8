/*
 * Finds, creates, changes and deletes patients, and sets their blocks and chat permission. Lists
 * start from `patientsFor` and single patients from `patientFor`, which both leave out deleted
 * patients and those the account may not see. What a form sends is checked for unknown fields,
 * converted and checked for its document before it reaches the data. `patientFor` returns the
 * stored object, so assigning to it is what saves a change.
 */
import { newPatient } from '../data/newPatient';
import type { Patient } from '../data/types';
import type { Call } from '../http/call';
import { fields, find, flag, integer, paged } from '../http/checks';
import { badRequest, notAllowed } from '../http/refusal';
import type { Routes } from '../http/router';
import { newId } from './access';
import { patientFor, patientsFor } from './patientAccess';
import { checkDocument, readPatientForm, refuseUnknown } from './patientForm';
import { fullName, patientRecord, patientRow, visitsOf } from './patientRecord';
import { actingDoctor } from './profile';
import { placesOf } from './reference';

/**
 * NFD splits a letter from its accent, and the accent is then removed: "Íñigo" becomes "inigo".
 * Both sides of a comparison must pass through this.
 */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
const digits = (text: string) => text.replace(/\D/g, '');

/**
 * Comparing by character code would put "Íñigo" after "Zoe"; Spanish order puts it under I, and ñ
 * after n.
 */
const alphabet = new Intl.Collator('es');

/**
 * Every word must occur somewhere in the name, email or document, in any order and also as part of
 * a word. An empty filter has no words, so it matches every patient. The phone is compared only
 * from three digits on, since one or two would fit far too many numbers.
 */
function matches(patient: Patient, filter: string): boolean {
  const words = plain(filter).split(/\s+/).filter(Boolean);
  const texts = plain(`${fullName(patient)} ${patient.email} ${patient.document}`);
  const number = digits(filter);
  return (
    words.every((word) => texts.includes(word)) ||
    (number.length > 2 && digits(patient.phone).includes(number))
  );
}

function search(call: Call): Patient[] {
  const { query } = call;
  const filter = query.get('filter') ?? '';
  // Any other value of `orderBy`, or none, sorts by first name.
  const order = query.get('orderBy') === 'lastName' ? 'lastName' : 'firstName';
  return patientsFor(call)
    .filter((patient) => matches(patient, filter))
    .sort((a, b) => alphabet.compare(a[order], b[order]));
}

function update(call: Call) {
  const patient = patientFor(call, call.params.id);
  const given = fields(call.body);
  // Checked against the full record, so a client may send back what it was given. Computed fields
  // such as `fullName` pass here, but `readPatientForm` then drops them.
  refuseUnknown(given, patientRecord(call, patient));
  const changed = readPatientForm(given);
  if (changed.firstName === '') throw badRequest('Required: firstName');
  // The request may hold the document without its type or the reverse, so the check sees the
  // stored values with the changes on top. Only after it is anything assigned, so a refused
  // request changes nothing.
  checkDocument({ ...patient, ...changed });
  Object.assign(patient, changed);
}

const setBookingBlock = (blocked: boolean) => (call: Call) => {
  // The body is the bare id of the patient, not an object; the chat routes take the id from the
  // path.
  patientFor(call, integer(call.body, 'The patient id')).blocked = blocked;
};

const setChatBlock = (hasChatBlocked: boolean) => (call: Call) => {
  patientFor(call, call.params.id).hasChatBlocked = hasChatBlocked;
};

const replyPath = '/api/patients/{id}/communicationsettings/canreplytochat';

export const patientRoutes: Routes = {
  'GET /api/patients': (call) => {
    const answer = paged(search(call), call.query, 1);
    return { ...answer, page: answer.page.map((patient) => patientRow(call, patient)) };
  },
  'GET /api/patients/search': (call) => {
    const { query } = call;
    const phone = digits(query.get('phone') ?? '');
    const [first, last] = ['firstName', 'lastName'].map((key) =>
      plain(query.get(key) ?? '').trim(),
    );
    return patientsFor(call)
      .map((patient) => {
        const sameName = plain(patient.firstName) === first && plain(patient.lastName) === last;
        // Compares the endings, so a country code on the stored number doesn't matter: "+34 600
        // 111 222" matches "600111222". Fewer than six digits are not enough.
        const samePhone = phone.length > 5 && digits(patient.phone).endsWith(phone);
        // The name alone gives 60, the phone alone 40, both together 100; patients with 0 are
        // dropped.
        return { patient, score: (sameName ? 60 : 0) + (samePhone ? 40 : 0) };
      })
      .filter(({ score }) => score)
      .sort((a, b) => b.score - a.score)
      .map(({ patient, score }) => ({
        appointments: visitsOf(call, patient.id).length,
        blocked: patient.blocked,
        email: patient.email,
        firstName: patient.firstName,
        id: patient.id,
        insuranceId: patient.insuranceId,
        lastName: patient.lastName,
        phone: patient.phone,
        score,
      }));
  },

  'GET /api/patients/{id}': (call) => patientRecord(call, patientFor(call, call.params.id)),
  'POST /api/patients': (call) => {
    const given = fields(call.body, 'firstName', 'lastName');
    refuseUnknown(given);
    // The patient belongs to the place that the form names, else to the doctor acting now. A named
    // place must be among those open to the account.
    const ownerId = given.placeId ? integer(given.placeId, 'placeId') : actingDoctor(call);
    const isAllowed = placesOf(call).some(({ userOwnerId }) => userOwnerId === ownerId);
    if (given.placeId && !isAllowed) throw notAllowed();
    const owner = { id: newId(call.data), ownerId };
    // The clone keeps new patients from sharing the lists inside `newPatient`. The owner comes
    // last, so that neither the defaults nor the form can set the id.
    const patient: Patient = {
      ...structuredClone(newPatient),
      ...readPatientForm(given),
      ...owner,
    };
    checkDocument(patient);
    call.data.patients[patient.id] = patient;
    return { id: patient.id };
  },
  'PUT /api/patients/{id}': update,
  'PATCH /api/patients/{id}': update,
  'DELETE /api/patients/{id}': (call) => {
    const patient = patientFor(call, call.params.id);
    // From here on `patientFor` answers 404, so deleting the same patient twice fails the second
    // time.
    patient.deleted = true;
    return { id: patient.id };
  },

  'PUT /api/patients/{id}/medicalinfo': (call) => {
    const patient = patientFor(call, call.params.id);
    const given = fields(call.body);
    // Each section edits only the first note of its list, keeping its id or giving it a new one,
    // and leaves the rest as they are. A section not sent stays unchanged; one sent without a
    // description gets an empty text.
    for (const key of ['patientAllergies', 'patientMedications', 'patientPrecedents'] as const) {
      if (!given[key]) continue;
      const note = fields(given[key]);
      const description = String(note.description ?? '');
      const id = patient[key][0]?.id ?? newId(call.data);
      patient[key] = [{ id, description }, ...patient[key].slice(1)];
    }
    return { id: patient.id };
  },

  'GET /api/doctorcheckin/{id}': (call) => {
    const checkIn = find(call.data.checkIns, call.params.id, 'Check-in');
    // Called only for its refusal: the path names a check-in, so access can be judged only once
    // its patient is known.
    patientFor(call, checkIn.patientId);
    return checkIn;
  },

  'POST /api/patientonlinebooking/block': setBookingBlock(true),
  'POST /api/patientonlinebooking/unblock': setBookingBlock(false),
  'POST /api/chat/patients/{id}/conversation/block': setChatBlock(true),
  'POST /api/chat/patients/{id}/conversation/unblock': setChatBlock(false),
  'GET /api/patients/{id}/role/iscallcenter': (call) =>
    patientFor(call, call.params.id).isCallCenter,
  [`GET ${replyPath}`]: (call) => ({
    canReplyToChat: patientFor(call, call.params.id).canReplyToChat,
  }),
  // The general update skips this field without an error, so it is changed through this route.
  [`PUT ${replyPath}`]: (call) => {
    const { canReplyToChat } = fields(call.body, 'canReplyToChat');
    patientFor(call, call.params.id).canReplyToChat = flag(canReplyToChat, 'canReplyToChat');
  },
};

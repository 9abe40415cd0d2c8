/*
 * Maps account-level requests to handlers that work straight on the shared data and the calling
 * account, returning plain objects and refusing by throwing. Where a handler stores something, it
 * reads and checks the whole body first, so a refused request leaves the earlier values in place.
 * Doctor links go through the same access check as schedules.
 */
import { nowIn } from '../data/time';
import { fields, find, integer, list, text } from '../http/checks';
import { badRequest, notFound } from '../http/refusal';
import type { Routes } from '../http/router';
import { doctorFor } from './access';
import { cultures, hostRecords, isCentre, origin, profile } from './profile';

/** By what the calendar colours its visits. */
const colorings = ['agenda', 'service'];

export const accountRoutes: Routes = {
  'GET /api/profile': profile,
  'POST /api/beat': () => undefined,
  'GET /api/users/hosts': hostRecords,

  'GET /api/centers/doctors': ({ data, account, market }) => {
    // An account that is no centre gets an empty list, not a refusal.
    if (!isCentre(account)) return [];
    return account.doctorIds.map((id) => {
      const doctor = find(data.doctors, id, 'Doctor');
      return {
        baseUserId: id,
        blockSchedules: [],
        countryCode: market,
        culture: cultures[market],
        description: '',
        kelvoraUserId: doctor.marketplaceId + 100_000,
        kelvoraDoctorId: doctor.marketplaceId,
        doctorColor: '#3d83df',
        orvintaId: doctor.marketplaceId,
        fullName: doctor.name,
        holidaySchedules: [],
        id,
        name: doctor.name,
        specialityId: doctor.specialityId,
        specialityName: doctor.specialityName,
        userSchedules: [],
        username: doctor.email,
      };
    });
  },

  'GET /api/profile/doctor-url/{id}': (call) => {
    // Throws before any address is built when the account may not act for this doctor.
    const id = doctorFor(call, integer(call.params.id, 'id'));
    // The query goes on whole, and without parameters the link gets no bare question mark.
    const tracking = call.query.size ? `?${call.query}` : '';
    return { doctorUrl: `${origin(call)}/marketplace/${call.market}/doctor/${id}${tracking}` };
  },

  'GET /api/kelvora-wrapped': ({ data, account }) => {
    if (!account.wrapped) throw notFound('Year in review');
    // The review is of the year before the current one: a clock in 2031 gives 2030. The spread
    // comes last, so a year stored with the review would win.
    return { year: Number(nowIn(data).slice(0, 4)) - 1, ...account.wrapped };
  },
  'POST /api/feedback': ({ data, body }) => {
    const feedback = text(body, 'The feedback').trim();
    // Trimming comes first, so feedback of spaces alone is refused too.
    if (!feedback) throw badRequest('The feedback is empty');
    // push returns the new length, so the id is the one-based position in the list.
    return { id: data.feedback.push(feedback) };
  },

  'POST /api/voicemail/': ({ data, body }) => {
    const contacts = list(fields(body, 'contacts').contacts, 'contacts').map((entry) => {
      const { phone, name } = fields(entry, 'phone');
      // Without the fallback, String would store a missing name as the word undefined.
      return { phone: text(phone, 'phone'), name: String(name ?? '') };
    });
    // The new list replaces the old one and is not merged with it; an empty list clears the
    // exclusions.
    data.voicemailExclusions = contacts;
    return { excluded: contacts.length };
  },

  'POST /api/settings/calendarColorsByType': ({ account, body }) => {
    const { key, value } = fields(body, 'key', 'value');
    if (key !== 'calendarColorsByType' || !colorings.includes(String(value))) {
      throw badRequest('Unknown setting');
    }
    account.settings.calendarColorsByType = value;
  },
  'GET /api/settings/isPublicPractitioner': () => 'false',
  'GET /api/settingCheckin/active/app': ({ account }) => ({
    value: account.settings.checkInActive === true,
  }),

  'GET /api/unleash/features': ({ data, query }) =>
    Object.fromEntries(
      query
        .getAll('name')
        .filter((name) => name !== 'all')
        .map((name) => [name, data.features[name] ?? false]),
    ),
  'GET /api/extra-features': ({ data }) =>
    Object.values(data.extraFeatures).map((feature) => ({
      ...feature,
      helpUrl: '',
      iconUrl: '',
      configurationUrl: '',
      isPlugin: false,
      canBeDeactivated: true,
    })),
};

/*
 * Sends the store's documents and compares the requests they cause with tables of expected ones.
 * The tables differ in who signs in and in whether Apollo is asked for a query or a mutation.
 * `run` does the rest: it sends a document past the cache, takes the recorded requests, compares
 * the first with the row and looks for fields that the answer lacks. One store serves the whole
 * file and is reset before each test. The last two tests check what a row can't say: the shape in
 * which an answer reaches the app, and what stays in the cache.
 */
import type { DocumentNode } from '@apollo/client';

import * as aiNotesMutations from './aiNotes/mutations';
import * as aiNotesQueries from './aiNotes/queries';
import * as appointmentsMutations from './appointments/mutations';
import * as appointmentsQueries from './appointments/queries';
import * as clinicDoctorsQueries from './clinicDoctors/queries';
import * as colorSchemasQueries from './colorSchemas/queries';
import * as extraFeaturesQueries from './extraFeatures/queries';
import * as facilityQueries from './facility/queries';
import * as hostsQueries from './hosts/queries';
import * as insurancesQueries from './insurances/queries';
import * as notificationsMutations from './notifications/mutations';
import * as notificationsQueries from './notifications/queries';
import * as packagingQueries from './packaging/queries';
import * as patientsMutations from './patients/mutations';
import * as patientsQueries from './patients/queries';
import * as paymentsMutations from './payments/mutations';
import * as paymentsQueries from './payments/queries';
import * as provincesQueries from './provinces/queries';
import * as recordsMutations from './records/mutations';
import * as recordsQueries from './records/queries';
import * as schedulesMutations from './schedules/mutations';
import * as schedulesQueries from './schedules/queries';
import * as servicesQueries from './services/queries';
import { listMissingFields } from './testing/missingFields';
import { startStore } from './testing/startStore';
import * as userMutations from './user/mutations';
import * as userQueries from './user/queries';

/**
 * Filled in `beforeAll`, so it may be used inside tests and hooks only, not while the tables are
 * built.
 */
let store: Awaited<ReturnType<typeof startStore>>;
beforeAll(async () => {
  store = await startStore();
});
// The mutations below would otherwise leave their changes to the tests after them. The promise is
// returned, so Jest waits for the reset.
beforeEach(() => store.control('reset', {}));
afterAll(() => store.stop());

/**
 * `utmQuery` repeats these values in the order of the document's path. The comparison is one of
 * texts, so the order of the parameters counts.
 */
const utm = { utmSource: 'app', utmMedium: 'copy_link', utmCampaign: 'doctor_share_profile' };
const utmQuery = 'utm_source=app&utm_medium=copy_link&utm_campaign=doctor_share_profile';
/**
 * The plus sign of the phone goes into a body, where it stays as it is; in an address it would
 * have to be escaped.
 */
const contact = { firstName: 'Ana', lastName: 'Ruiz', phone: '+34600000000', email: 'a@b.es' };
/**
 * Holds a single contact, which is why the import test expects an answer of length one.
 */
const contacts = {
  patients: [contact],
  updateExistingPatients: true,
  uniqueId: 'u',
  facilityId: 1,
};
const period = { start: '09:00', end: '10:00', services: [21] };
/**
 * Dates go out as text and come back in the expected body unchanged, so no row depends on the time
 * zone of the machine.
 */
const exception = { exceptionDate: '2027-01-08', exceptions: [period] };
/**
 * Seven days, numbered 0 to 6, without any work periods. The array itself is the body, not a
 * record around it.
 */
const week = Array.from({ length: 7 }, (_, dayOfWeek) => ({ dayOfWeek, workPeriodItems: [] }));
const entry = { description: 'Pollen' };
/**
 * One entry serves for all three fields, so this row would not notice if two of them were
 * exchanged.
 */
const medical = { patientAllergies: entry, patientMedications: entry, patientPrecedents: entry };
/**
 * The slash in `deviceId` does no harm in a body; it must arrive unescaped.
 */
const device = { deviceId: 'a/b', pushNotificationsEnabled: true, deviceName: 'Phone' };
/**
 * The id is sent twice, in the path as 40101 and in the body, and the row for these settings
 * expects both.
 */
const settings = { id: 40_101, notifyByPush: false };
const visit = {
  patientId: 1001,
  scheduleId: 11,
  services: [{ id: 21, duration: 30, price: 90 }],
  startDateTime: '2027-02-10T10:00',
  notifyPatient: true,
};
/**
 * Creating sends this as it is; updating adds the id 6001 to the body, since the path of that
 * request has none.
 */
const episode = { patientId: 1001, date: '2026-12-23T10:00:00', customFields: [] };
const boundaries = { minHoursAppointment: 4, maxDaysAppointment: 30 };
const cancel = { reason: 0, sendAdvanceAppointment: true };
/**
 * Has no seconds and no zone. The colon is expected unescaped in the query of the attendance
 * request.
 */
const now = '2026-12-23T10:00';

/**
 * `request` is the method, a space and the path, with the query after a question mark if there is
 * one. It also serves as the test's name. A row without `body` expects that none is sent, which is
 * not the same as the empty record `{}`.
 */
type Row = [document: DocumentNode, variables: object, request: string, body?: unknown];

/**
 * These run as the default user. The rows also fix how variables become an address: `a+b &c` turns
 * into `a%2Bb%20%26c`, and `María` into `Mar%C3%ADa`. An empty text keeps its parameter, as in
 * `lastName=`, while an undefined one, such as `customFieldId`, disappears together with its name.
 * The members of `extraArgs` and `params` become parameters of their own. Some names change on the
 * way: `scheduleOwnerId` is sent as `userId`, and `id` as `healthRecordId`.
 */
const queries: Row[] = [
  [
    aiNotesQueries.GET_SUMMARY_STATUS,
    { recordId: 6001 },
    'GET /api/ZovidudEzavora/appointments/6001/status',
  ],
  [userQueries.GET_PROFILE, {}, 'GET /api/profile'],
  [userQueries.GET_QV_WRAPPED, {}, 'GET /api/kelvora-wrapped'],
  [appointmentsQueries.GET_APPOINTMENT_BY_ID, { id: 5001 }, 'GET /api/appointments/5001'],
  [
    appointmentsQueries.GET_APPOINTMENT_FOR_EDITION,
    { id: 5001 },
    'GET /api/appointments/5001/for-edition',
  ],
  [
    appointmentsQueries.GET_APPOINTMENTS_FOR_DATE_TIME,
    { start: '2026-12-23T00:00', end: '2026-12-24T00:00', scheduleId: 11, scheduleOwnerId: 101 },
    'GET /api/schedules-overlaps?start=2026-12-23T00:00&end=2026-12-24T00:00&scheduleId=11&userId=101',
  ],
  [
    appointmentsQueries.HAS_ADVANCEABLE_EVENTS,
    { appointmentId: 5001 },
    'GET /api/advanceappointment/hasadvanceableevents/5001',
  ],
  [
    patientsQueries.GET_PATIENTS_LIST,
    { pageNumber: 1, pageSize: 20, filter: 'a+b &c', orderBy: 'firstName' },
    'GET /api/patients?pageNumber=1&pageSize=20&filter=a%2Bb%20%26c&orderBy=firstName',
  ],
  [patientsQueries.GET_PATIENT_SINGLE, { id: 1001 }, 'GET /api/patients/1001'],
  [patientsQueries.GET_PATIENT_FILES, { id: 1001 }, 'GET /api/patients/1001/files'],
  [patientsQueries.GET_CHECKIN_REPORT, { id: 4001 }, 'GET /api/doctorcheckin/4001'],
  [
    patientsQueries.GET_SUGGESTED_PATIENTS,
    { firstName: 'María', lastName: '', phone: '', extraArgs: { scheduleId: 11 } },
    'GET /api/patients/search?firstName=Mar%C3%ADa&lastName=&phone=&scheduleId=11',
  ],
  [
    patientsQueries.GET_PATIENT_VISITS,
    { patientId: 1001, extraArgs: { page: 0, pageSize: 11 } },
    'GET /api/v2.0/patients/1001/events?page=0&pageSize=11',
  ],
  [
    patientsQueries.GET_PATIENT_EVENT_FUTURE,
    { id: 1001 },
    'GET /api/patients/1001/events/nextfuture',
  ],
  [
    patientsQueries.GET_PATIENT_APPOINTMENT_DETAILS_NOUTM,
    { id: 1001, eventId: 5001 },
    'GET /api/patients/1001/events/5001',
  ],
  [
    patientsQueries.CHECK_IF_PATIENT_IS_CALL_CENTER_OPERATOR,
    { patientId: 1001 },
    'GET /api/patients/1001/role/iscallcenter',
  ],
  [
    patientsQueries.GET_CAN_PATIENT_REPLY_TO_CHAT,
    { patientId: 1001 },
    'GET /api/patients/1001/communicationsettings/canreplytochat',
  ],
  [recordsQueries.GET_EHR_FIELDS, {}, 'GET /api/healthrecords/configuration/fields'],
  [
    recordsQueries.GET_EPISODE,
    { id: 6001, patientId: 1001 },
    'GET /api/v2/healthrecords?healthRecordId=6001&patientId=1001',
  ],
  [
    recordsQueries.GET_EPISODE_HISTORY,
    {
      patientId: 1001,
      params: { pageNumber: 0, pageSize: 15, customFieldId: undefined, order: 'desc' },
    },
    'GET /api/v2/patients/1001/healthrecords?pageNumber=0&pageSize=15&order=desc',
  ],
  [
    recordsQueries.GET_EPISODE_SECTIONS,
    { patientId: 1001, search: '' },
    'GET /api/v2/healthrecords/fields?patientId=1001&search=',
  ],
  [insurancesQueries.GET_ALL_INSURANCE, {}, 'GET /api/insurances'],
  [provincesQueries.GET_PROVINCES, {}, 'GET /api/provinces'],
  [patientsQueries.IMPORT_FOR, {}, 'GET /api/patients/import/for'],
  [schedulesQueries.GET_SCHEDULES, { doctorId: 101 }, 'GET /api/schedules?byType=0&doctorId=101'],
  [
    schedulesQueries.GET_SCHEDULES_LIST,
    { doctorId: 101 },
    'GET /api/schedules?byType=0&doctorId=101',
  ],
  [schedulesQueries.GET_SCHEDULE, { scheduleId: 11 }, 'GET /api/schedules/11'],
  [schedulesQueries.GET_SCHEDULES_FOR_BOOKING, {}, 'GET /api/schedules/for-booking'],
  [
    schedulesQueries.GET_ADDITIONAL_INFO_SCHEDULES,
    {},
    'GET /api/schedules/tier-pricing-parameters',
  ],
  [
    schedulesQueries.GET_SCHEDULE_EXCEPTIONS,
    { scheduleId: 11 },
    'GET /api/v2/schedules/11/exceptionsNotGrouped',
  ],
  [
    schedulesQueries.GET_TEMPLATE_WORKPERIODS,
    { scheduleId: 11 },
    'GET /api/schedules/11/templateWorkperiods',
  ],
  [schedulesQueries.GET_SCHEDULE_COLOR_SCHEMAS, {}, 'GET /api/schedules/colors'],
  [
    schedulesQueries.GET_SCHEDULE_AVAILABILITY_BOUNDARIES,
    { scheduleId: 11 },
    'GET /api/schedules/11/availability-boundaries',
  ],
  [colorSchemasQueries.GET_COLOR_SCHEMAS, {}, 'GET /api/color-schemas'],
  [servicesQueries.GET_SERVICES_LIST, {}, 'GET /api/services'],
  [
    servicesQueries.GET_SCHEDULE_SERVICES_LIST,
    { scheduleId: 11 },
    'GET /api/v2/schedules/11/serviceschedules',
  ],
  [
    servicesQueries.GET_SCHEDULE_SERVICES_FOR_EDITION,
    { scheduleId: 11, insuranceId: 1 },
    'GET /api/v3/schedules/11/services?insuranceId=1',
  ],
  [
    paymentsQueries.PAYMENT_AVAILABLE,
    { scheduleId: 11 },
    'GET /api/payments/11/is-available-for-payment',
  ],
  [paymentsQueries.PAYMENTS_PROFILE, {}, 'GET /api/payments/profile?invalidateCache=true'],
  [paymentsQueries.GET_PAYMENTS_SCHEDULES, {}, 'GET /api/payments/schedules'],
  [notificationsQueries.GET_NOTIFICATION_SETTINGS, {}, 'GET /api/notificationSettings'],
  [
    clinicDoctorsQueries.GET_PROFILE_URL,
    { id: 101, ...utm },
    `GET /api/profile/doctor-url/101?${utmQuery}`,
  ],
  [hostsQueries.GET_HOSTS, {}, 'GET /api/users/hosts'],
  [facilityQueries.GET_PLACES, {}, 'GET /api/facilities/places'],
  [
    packagingQueries.GET_FEATURES_LIST,
    { profile: 'doctor:90101:' },
    'GET /api/v2/features/doctor:90101:',
  ],
  [extraFeaturesQueries.GET_EXTRA_FEATURES, {}, 'GET /api/extra-features'],
];

/**
 * Kept apart from the other queries because these run with the clinic's account instead of the
 * default one.
 */
const clinicQueries: Row[] = [
  [clinicDoctorsQueries.GET_CLINIC_DOCTORS, {}, 'GET /api/centers/doctors'],
  [
    facilityQueries.GET_PERMISSIONS,
    { facilityId: '90900' },
    'GET /api/v3/facilities/90900/workers/permissions/me',
  ],
];

/**
 * The last item is the body as the server gets it. Where a variable `input` exists it is sent as
 * it is, without a record around it: a list stays a list, and `Good` or 1001 goes as a bare JSON
 * value. The other variables belong to the address, as with `recurrentMode`, which is sent as
 * `recurrentOperationMode`. A change without input, such as the manual confirmation, still sends
 * `{}`, and the deletions send no body. `canReplyToChat` is the exception: it has no `input`, yet
 * ends up in the body.
 */
const mutations: Row[] = [
  [
    aiNotesMutations.GET_RECORDER_TOKEN,
    { recordId: 6001, input: { recordId: 6001 } },
    'POST /api/ZovidudEzavora/recorder-token/6001',
    { recordId: 6001 },
  ],
  [appointmentsMutations.CREATE_APPOINTMENT, { input: visit }, 'POST /api/V3/appointments', visit],
  [
    appointmentsMutations.UPDATE_APPOINTMENT,
    { appointmentId: 5001, input: visit },
    'PUT /api/V3/appointments/5001',
    visit,
  ],
  [userMutations.SEND_FEEDBACK, { input: 'Good' }, 'POST /api/feedback', 'Good'],
  [
    appointmentsMutations.UPDATE_ATTENDANCE,
    { appointmentId: 5001, attendanceStatus: 2, date: now },
    `PATCH /api/appointments/5001/attendance/2?date=${now}`,
    {},
  ],
  [
    appointmentsMutations.CONFIRM_MANUALLY,
    { appointmentId: 5001 },
    'PATCH /api/appointments/5001/manuallyconfirm',
    {},
  ],
  [
    appointmentsMutations.CANCEL_APPOINTMENT,
    { appointmentId: 5001, notifyPatient: true, recurrentMode: 1, input: cancel },
    'PATCH /api/appointments/5001/cancel?notifyPatient=true&recurrentOperationMode=1',
    cancel,
  ],
  [
    patientsMutations.UPDATE_PATIENT,
    { id: 1001, input: contact },
    'PUT /api/patients/1001',
    contact,
  ],
  [patientsMutations.CREATE_PATIENT, { input: contact }, 'POST /api/patients', contact],
  [
    patientsMutations.UPDATE_PATIENT_DATA,
    { id: 1001, input: { city: 'León' } },
    'PATCH /api/patients/1001',
    { city: 'León' },
  ],
  [
    patientsMutations.PHONE_NUMBER,
    { input: { phone: '+34 600' } },
    'POST /api/phoneNumber',
    { phone: '+34 600' },
  ],
  [patientsMutations.DELETE_PATIENT, { id: 1001 }, 'DELETE /api/patients/1001'],
  [
    patientsMutations.UPDATE_MEDICAL_INFO,
    { patientId: 1001, input: medical },
    'PUT /api/patients/1001/medicalinfo',
    medical,
  ],
  [patientsMutations.BOOKING_BLOCK, { input: 1001 }, 'POST /api/patientonlinebooking/block', 1001],
  [
    patientsMutations.BOOKING_UNBLOCK,
    { input: 1001 },
    'POST /api/patientonlinebooking/unblock',
    1001,
  ],
  [
    patientsMutations.SENDING_MESSAGES_BLOCK,
    { input: {}, patientId: 1001 },
    'POST /api/chat/patients/1001/conversation/block',
    {},
  ],
  [
    patientsMutations.SENDING_MESSAGES_UNBLOCK,
    { input: {}, patientId: 1001 },
    'POST /api/chat/patients/1001/conversation/unblock',
    {},
  ],
  [
    patientsMutations.UPDATE_CAN_PATIENT_REPLY_TO_CHAT,
    { patientId: 1001, canReplyToChat: false },
    'PUT /api/patients/1001/communicationsettings/canreplytochat',
    { canReplyToChat: false },
  ],
  [
    patientsMutations.VALIDATE_IMPORT_PATIENT_CONTACT,
    { input: [contact] },
    'POST /api/patients/import/validate-mobile',
    [contact],
  ],
  [recordsMutations.CREATE_EPISODE, { input: episode }, 'POST /api/v2/healthrecords', episode],
  [
    recordsMutations.UPDATE_EPISODE,
    { input: { id: 6001, ...episode } },
    'PUT /api/v2/healthrecords',
    { id: 6001, ...episode },
  ],
  [
    recordsMutations.DELETE_EPISODE,
    { healthRecordId: 6001, patientId: 1001 },
    'DELETE /api/v2/healthrecords?healthRecordId=6001&patientId=1001',
  ],
  [
    schedulesMutations.UPDATE_SCHEDULE,
    { scheduleId: 11, input: { active: false } },
    'PUT /api/schedules/11',
    { active: false },
  ],
  [
    schedulesMutations.UPDATE_SCHEDULE_COLOR_SCHEMA,
    { scheduleId: 11, colorSchemaId: 2, input: {} },
    'PATCH /api/schedules/11/color/2',
    {},
  ],
  [
    schedulesMutations.UPDATE_WORK_PERIODS,
    { scheduleId: 11, input: week },
    'PUT /api/v2/schedules/11/workperiods',
    week,
  ],
  [
    schedulesMutations.CREATE_EXCEPTION,
    { scheduleId: 11, input: exception },
    'POST /api/v2/schedules/11/exceptions',
    exception,
  ],
  [
    schedulesMutations.UPDATE_SCHEDULE_AVAILABILITY_BOUNDARIES,
    { scheduleId: 11, input: boundaries },
    'POST /api/schedules/11/availability-boundaries',
    boundaries,
  ],
  [
    paymentsMutations.ACTIVATE_ONLINE_PAYMENT,
    { id: 11, input: {} },
    'POST /api/payments/activate-schedule/11',
    {},
  ],
  [
    paymentsMutations.DEACTIVATE_ONLINE_PAYMENT,
    { id: 11, input: {} },
    'POST /api/payments/deactivate-schedule/11',
    {},
  ],
  [
    paymentsMutations.SEND_PAYMENT_LINK,
    { appointmentId: 5001, input: {} },
    'POST /api/payments/events/5001/reminder',
    {},
  ],
  [
    notificationsMutations.UPDATE_PUSH_REGISTER,
    { input: device },
    'POST /api/v2/pushregister',
    device,
  ],
  [
    notificationsMutations.UPDATE_NOTIFICATION_SETTINGS,
    { id: 40_101, input: settings },
    'PUT /api/notificationSettings/40101',
    settings,
  ],
];

/**
 * Expects a user who is signed in already. It works for one row and throws at the first
 * difference, so a wrong address hides what is wrong with the body.
 */
async function run(isQuery: boolean, [document, variables, request, body]: Row) {
  // With `no-cache` an earlier answer can't stand in for the request, and the answer isn't written
  // to the cache either.
  const options = { variables, fetchPolicy: 'no-cache' as const };
  // Apollo has a method for each kind of operation and refuses a mutation given as a query, so the
  // caller has to say which it is.
  if (isQuery) await store.client.query({ query: document, ...options });
  else await store.client.mutate({ mutation: document, ...options });

  // Must come after the await above, when the answer is there and the request has been recorded.
  const requests = await store.takeRequests();
  // Only the first request is compared, so signing in must not leave one on the list. If nothing
  // was sent, the destructuring itself throws and the test fails.
  const [{ method, path, query, body: sentBody }] = requests as [(typeof requests)[0]];
  // An empty `query` adds nothing, not even the question mark, so a row without parameters ends
  // with its path.
  expect(`${method} ${path}${query && `?${query}`}`).toBe(request);
  // A missing body may be recorded as null, which `toEqual` tells apart from the undefined of a
  // row without one.
  expect(sentBody ?? undefined).toEqual(body);
  // Guards the other direction: the request may be right while the document asks for a field that
  // the server doesn't send.
  expect(listMissingFields(document, store.lastAnswer())).toEqual([]);
}

// `as const` keeps each pair a tuple, so that `row` has its type in the test. The first item only
// fills the `%s` of the name.
test.each(queries.map((row) => [row[2], row] as const))('%s', async (_, row) => {
  await store.signIn();
  await run(true, row);
});

test.each(clinicQueries.map((row) => [row[2], row] as const))('%s', async (_, row) => {
  // The centre's doctors and the worker's permissions are asked for by this account.
  await store.signIn('clinic@example.com');
  await run(true, row);
});

// Differs from the queries only in the flag. Each row signs in by itself, so a single one can be
// run alone.
test.each(mutations.map((row) => [row[2], row] as const))('%s', async (_, row) => {
  await store.signIn();
  await run(false, row);
});

// The server answers with a bare list, while the app reads `importedContacts` of a record. This
// test therefore compares the values themselves, not just the names of fields as the tables do.
test('an import of contacts gives the whole answer under one name', async () => {
  await store.signIn();
  const { data } = await store.client.mutate({
    mutation: patientsMutations.IMPORT_PATIENT_CONTACT,
    variables: { input: { ...contacts, updateExistingPatients: true } },
  });
  expect(data?.importedPatientContacts?.importedContacts).toEqual(store.lastAnswer());
  // Keeps the comparison above from passing on two empty lists.
  expect(store.lastAnswer()).toHaveLength(1);
});

// Works with the cache, which the tables avoid. The ids of work periods don't tell one schedule
// from another, so if the cache stored them by id, the week of schedule 12 would replace that of
// schedule 11.
test('each schedule keeps a week of its own', async () => {
  await store.signIn();
  const query = schedulesQueries.GET_SCHEDULES_WITH_CURRENT_WORKPERIOD;
  // `network-only` asks the server and stores the answer; `cache-only` sends nothing and shows
  // what was stored.
  const read = async (scheduleId: number, fetchPolicy: 'cache-only' | 'network-only') =>
    (await store.client.query({ query, variables: { scheduleId }, fetchPolicy })).data
      ?.getWorkPeriodSingle;
  const first = await read(11, 'network-only');
  // The two weeks must differ, or the next check would prove nothing.
  expect(await read(12, 'network-only')).not.toEqual(first);
  // Has to follow the request for 12, since that is the one that could have overwritten the week
  // of 11.
  expect(await read(11, 'cache-only')).toEqual(first);
  // Shows that `first` was a real week; two undefined values would also have been equal.
  expect(first).toHaveLength(7);
});

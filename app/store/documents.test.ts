import type { DocumentNode } from '@apollo/client';

import * as aiNotes from './aiNotes';
import * as appointments from './appointments';
import * as clinicDoctors from './clinicDoctors';
import * as colorSchemas from './colorSchemas';
import * as extraFeatures from './extraFeatures';
import * as facility from './facility';
import * as hosts from './hosts';
import * as insurances from './insurances';
import * as notifications from './notifications';
import * as packaging from './packaging';
import * as patients from './patients';
import * as payments from './payments';
import * as provinces from './provinces';
import * as records from './records';
import * as schedules from './schedules';
import * as services from './services';
import { listMissingFields } from './testing/missingFields';
import { startStore } from './testing/startStore';
import * as user from './user';

let store: Awaited<ReturnType<typeof startStore>>;
beforeAll(async () => {
  store = await startStore();
});
beforeEach(() => store.control('reset', {}));
afterAll(() => store.stop());

const utm = { utmSource: 'app', utmMedium: 'copy_link', utmCampaign: 'doctor_share_profile' };
const utmQuery = 'utm_source=app&utm_medium=copy_link&utm_campaign=doctor_share_profile';
const contact = { firstName: 'Ana', lastName: 'Ruiz', phone: '+34600000000', email: 'a@b.es' };
const contacts = {
  patients: [contact],
  updateExistingPatients: true,
  uniqueId: 'u',
  facilityId: 1,
};
const period = { start: '09:00', end: '10:00', services: [21] };
const exception = { exceptionDate: '2027-01-08', exceptions: [period] };
const week = Array.from({ length: 7 }, (_, dayOfWeek) => ({ dayOfWeek, workPeriodItems: [] }));
const entry = { description: 'Pollen' };
const medical = { patientAllergies: entry, patientMedications: entry, patientPrecedents: entry };
const device = { deviceId: 'a/b', pushNotificationsEnabled: true, deviceName: 'Phone' };
const settings = { id: 40_101, notifyByPush: false };
const visit = {
  patientId: 1001,
  scheduleId: 11,
  services: [{ id: 21, duration: 30, price: 90 }],
  startDateTime: '2027-02-10T10:00',
  notifyPatient: true,
};
const episode = { patientId: 1001, date: '2026-12-23T10:00:00', customFields: [] };
const boundaries = { minHoursAppointment: 4, maxDaysAppointment: 30 };
const cancel = { reason: 0, sendAdvanceAppointment: true };
const now = '2026-12-23T10:00';

type Row = [document: DocumentNode, variables: object, request: string, body?: unknown];

const queries: Row[] = [
  [
    aiNotes.queries.GET_SUMMARY_STATUS,
    { recordId: 6001 },
    'GET /api/ZovidudEzavora/appointments/6001/status',
  ],
  [user.queries.GET_PROFILE, {}, 'GET /api/profile'],
  [user.queries.GET_PROFILE_PHOTO, { id: 101 }, 'GET /api/profile/photo/101'],
  [user.queries.GET_QV_WRAPPED, {}, 'GET /api/kelvora-wrapped'],
  [appointments.queries.GET_APPOINTMENT_BY_ID, { id: 5001 }, 'GET /api/appointments/5001'],
  [
    appointments.queries.GET_APPOINTMENT_FOR_EDITION,
    { id: 5001 },
    'GET /api/appointments/5001/for-edition',
  ],
  [
    appointments.queries.GET_APPOINTMENTS_FOR_DATE_TIME,
    { start: '2026-12-23T00:00', end: '2026-12-24T00:00', scheduleId: 11, scheduleOwnerId: 101 },
    'GET /api/schedules-overlaps?start=2026-12-23T00:00&end=2026-12-24T00:00&scheduleId=11&userId=101',
  ],
  [
    appointments.queries.HAS_ADVANCEABLE_EVENTS,
    { appointmentId: 5001 },
    'GET /api/advanceappointment/hasadvanceableevents/5001',
  ],
  [
    patients.queries.GET_PATIENTS_LIST,
    { pageNumber: 1, pageSize: 20, filter: 'a+b &c', orderBy: 'firstName' },
    'GET /api/patients?pageNumber=1&pageSize=20&filter=a%2Bb%20%26c&orderBy=firstName',
  ],
  [patients.queries.GET_PATIENT_SINGLE, { id: 1001 }, 'GET /api/patients/1001'],
  [patients.queries.GET_PATIENT_FILES, { id: 1001 }, 'GET /api/patients/1001/files'],
  [patients.queries.GET_CHECKIN_REPORT, { id: 4001 }, 'GET /api/doctorcheckin/4001'],
  [
    patients.queries.GET_SUGGESTED_PATIENTS,
    { firstName: 'María', lastName: '', phone: '', extraArgs: { scheduleId: 11 } },
    'GET /api/patients/search?firstName=Mar%C3%ADa&lastName=&phone=&scheduleId=11',
  ],
  [
    patients.queries.GET_PATIENT_VISITS,
    { patientId: 1001, extraArgs: { page: 0, pageSize: 11 } },
    'GET /api/v2.0/patients/1001/events?page=0&pageSize=11',
  ],
  [
    patients.queries.GET_PATIENT_EVENT_FUTURE,
    { id: 1001 },
    'GET /api/patients/1001/events/nextfuture',
  ],
  [
    patients.queries.GET_PATIENT_APPOINTMENT_DETAILS_NOUTM,
    { id: 1001, eventId: 5001 },
    'GET /api/patients/1001/events/5001',
  ],
  [
    patients.queries.GET_PATIENT_APPOINTMENT_DETAILS,
    { id: 1001, eventId: 5001, ...utm },
    `GET /api/patients/1001/events/5001?${utmQuery}`,
  ],
  [
    patients.queries.GET_PATIENT_EVENT_HISTORY,
    { id: 1001, pageIndex: 0, pageSize: 5 },
    'GET /api/patients/1001/events/all?page=0&pageSize=5&from=',
  ],
  [
    patients.queries.GET_PATIENTS_SEARCH_FILTER,
    { filter: 'ana' },
    'GET /api/patients?pageNumber=1&pageSize=5&filter=ana',
  ],
  [
    patients.queries.GET_PATIENTS_LIST_PAGED,
    { input: { pageNumber: 1, pageSize: 5 } },
    'POST /api/patients/pagedList',
    { pageNumber: 1, pageSize: 5 },
  ],
  [
    patients.queries.CHECK_IF_PATIENT_IS_CALL_CENTER_OPERATOR,
    { patientId: 1001 },
    'GET /api/patients/1001/role/iscallcenter',
  ],
  [
    patients.queries.GET_CAN_PATIENT_REPLY_TO_CHAT,
    { patientId: 1001 },
    'GET /api/patients/1001/communicationsettings/canreplytochat',
  ],
  [records.queries.GET_EHR_FIELDS, {}, 'GET /api/healthrecords/configuration/fields'],
  [
    records.queries.GET_EPISODE,
    { id: 6001, patientId: 1001 },
    'GET /api/v2/healthrecords?healthRecordId=6001&patientId=1001',
  ],
  [
    records.queries.GET_EPISODE_HISTORY,
    {
      patientId: 1001,
      params: { pageNumber: 0, pageSize: 15, customFieldId: undefined, order: 'desc' },
    },
    'GET /api/v2/patients/1001/healthrecords?pageNumber=0&pageSize=15&order=desc',
  ],
  [
    records.queries.GET_EPISODE_SECTIONS,
    { patientId: 1001, search: '' },
    'GET /api/v2/healthrecords/fields?patientId=1001&search=',
  ],
  [insurances.queries.GET_ALL_INSURANCE, {}, 'GET /api/insurances'],
  [provinces.queries.GET_PROVINCES, {}, 'GET /api/provinces'],
  [provinces.queries.GET_CITIES_BY_PROVINCE, { provinceId: 28 }, 'GET /api/provinces/28/cities'],
  [patients.queries.IMPORT_FOR, {}, 'GET /api/patients/import/for'],
  [schedules.queries.GET_SCHEDULES, { doctorId: 101 }, 'GET /api/schedules?byType=0&doctorId=101'],
  [
    schedules.queries.GET_SCHEDULES_LIST,
    { doctorId: 101 },
    'GET /api/schedules?byType=0&doctorId=101',
  ],
  [schedules.queries.GET_SCHEDULE, { scheduleId: 11 }, 'GET /api/schedules/11'],
  [schedules.queries.GET_SCHEDULES_FOR_BOOKING, {}, 'GET /api/schedules/for-booking'],
  [
    schedules.queries.GET_ADDITIONAL_INFO_SCHEDULES,
    {},
    'GET /api/schedules/tier-pricing-parameters',
  ],
  [
    schedules.queries.GET_SCHEDULE_EXCEPTIONS,
    { scheduleId: 11 },
    'GET /api/v2/schedules/11/exceptionsNotGrouped',
  ],
  [
    schedules.queries.GET_TEMPLATE_WORKPERIODS,
    { scheduleId: 11 },
    'GET /api/schedules/11/templateWorkperiods',
  ],
  [schedules.queries.GET_SCHEDULE_COLOR_SCHEMAS, {}, 'GET /api/schedules/colors'],
  [
    schedules.queries.GET_SCHEDULE_AVAILABILITY_BOUNDARIES,
    { scheduleId: 11 },
    'GET /api/schedules/11/availability-boundaries',
  ],
  [colorSchemas.queries.GET_COLOR_SCHEMAS, {}, 'GET /api/color-schemas'],
  [services.queries.GET_SERVICES_LIST, {}, 'GET /api/services'],
  [
    services.queries.GET_SCHEDULE_SERVICES_LIST,
    { scheduleId: 11 },
    'GET /api/v2/schedules/11/serviceschedules',
  ],
  [
    services.queries.GET_SCHEDULE_SERVICES_FOR_EDITION,
    { scheduleId: 11, insuranceId: 1 },
    'GET /api/v3/schedules/11/services?insuranceId=1',
  ],
  [
    payments.queries.PAYMENT_AVAILABLE,
    { scheduleId: 11 },
    'GET /api/payments/11/is-available-for-payment',
  ],
  [payments.queries.PAYMENTS_PROFILE, {}, 'GET /api/payments/profile?invalidateCache=true'],
  [payments.queries.GET_PAYMENTS_SCHEDULES, {}, 'GET /api/payments/schedules'],
  [notifications.queries.GET_NOTIFICATION_SETTINGS, {}, 'GET /api/notificationSettings'],
  [
    clinicDoctors.queries.GET_PROFILE_URL,
    { id: 101, ...utm },
    `GET /api/profile/doctor-url/101?${utmQuery}`,
  ],
  [hosts.queries.GET_HOSTS, {}, 'GET /api/users/hosts'],
  [facility.queries.GET_PLACES, {}, 'GET /api/facilities/places'],
  [
    packaging.queries.GET_FEATURES_LIST,
    { profile: 'doctor:90101:' },
    'GET /api/v2/features/doctor:90101:',
  ],
  [extraFeatures.queries.GET_EXTRA_FEATURES, {}, 'GET /api/extra-features'],
];

const clinicQueries: Row[] = [
  [clinicDoctors.queries.GET_CLINIC_DOCTORS, {}, 'GET /api/centers/doctors'],
  [
    facility.queries.GET_PERMISSIONS,
    { facilityId: '90900' },
    'GET /api/v3/facilities/90900/workers/permissions/me',
  ],
];

const mutations: Row[] = [
  [
    aiNotes.mutations.GET_RECORDER_TOKEN,
    { recordId: 6001, input: { recordId: 6001 } },
    'POST /api/ZovidudEzavora/recorder-token/6001',
    { recordId: 6001 },
  ],
  [appointments.mutations.CREATE_APPOINTMENT, { input: visit }, 'POST /api/V3/appointments', visit],
  [
    appointments.mutations.UPDATE_APPOINTMENT,
    { appointmentId: 5001, input: visit },
    'PUT /api/V3/appointments/5001',
    visit,
  ],
  [user.mutations.SEND_FEEDBACK, { input: 'Good' }, 'POST /api/feedback', 'Good'],
  [
    appointments.mutations.UPDATE_ATTENDANCE,
    { appointmentId: 5001, attendanceStatus: 2, date: now },
    `PATCH /api/appointments/5001/attendance/2?date=${now}`,
    {},
  ],
  [
    appointments.mutations.CONFIRM_MANUALLY,
    { appointmentId: 5001 },
    'PATCH /api/appointments/5001/manuallyconfirm',
    {},
  ],
  [
    appointments.mutations.CANCEL_APPOINTMENT,
    { appointmentId: 5001, notifyPatient: true, recurrentMode: 1, input: cancel },
    'PATCH /api/appointments/5001/cancel?notifyPatient=true&recurrentOperationMode=1',
    cancel,
  ],
  [
    patients.mutations.UPDATE_PATIENT,
    { id: 1001, input: contact },
    'PUT /api/patients/1001',
    contact,
  ],
  [patients.mutations.CREATE_PATIENT, { input: contact }, 'POST /api/patients', contact],
  [
    patients.mutations.UPDATE_PATIENT_DATA,
    { id: 1001, input: { city: 'León' } },
    'PATCH /api/patients/1001',
    { city: 'León' },
  ],
  [
    patients.mutations.PHONE_NUMBER,
    { input: { phone: '+34 600' } },
    'POST /api/phoneNumber',
    { phone: '+34 600' },
  ],
  [patients.mutations.DELETE_PATIENT, { id: 1001 }, 'DELETE /api/patients/1001'],
  [
    patients.mutations.UPDATE_MEDICAL_INFO,
    { patientId: 1001, input: medical },
    'PUT /api/patients/1001/medicalinfo',
    medical,
  ],
  [patients.mutations.BOOKING_BLOCK, { input: 1001 }, 'POST /api/patientonlinebooking/block', 1001],
  [
    patients.mutations.BOOKING_UNBLOCK,
    { input: 1001 },
    'POST /api/patientonlinebooking/unblock',
    1001,
  ],
  [
    patients.mutations.SENDING_MESSAGES_BLOCK,
    { input: {}, patientId: 1001 },
    'POST /api/chat/patients/1001/conversation/block',
    {},
  ],
  [
    patients.mutations.SENDING_MESSAGES_UNBLOCK,
    { input: {}, patientId: 1001 },
    'POST /api/chat/patients/1001/conversation/unblock',
    {},
  ],
  [
    patients.mutations.UPDATE_CAN_PATIENT_REPLY_TO_CHAT,
    { patientId: 1001, canReplyToChat: false },
    'PUT /api/patients/1001/communicationsettings/canreplytochat',
    { canReplyToChat: false },
  ],
  [
    patients.mutations.VALIDATE_IMPORT_PATIENT_CONTACT,
    { input: [contact] },
    'POST /api/patients/import/validate-mobile',
    [contact],
  ],
  [records.mutations.CREATE_EPISODE, { input: episode }, 'POST /api/v2/healthrecords', episode],
  [
    records.mutations.UPDATE_EPISODE,
    { input: { id: 6001, ...episode } },
    'PUT /api/v2/healthrecords',
    { id: 6001, ...episode },
  ],
  [
    records.mutations.DELETE_EPISODE,
    { healthRecordId: 6001, patientId: 1001 },
    'DELETE /api/v2/healthrecords?healthRecordId=6001&patientId=1001',
  ],
  [
    schedules.mutations.UPDATE_SCHEDULE,
    { scheduleId: 11, input: { active: false } },
    'PUT /api/schedules/11',
    { active: false },
  ],
  [
    schedules.mutations.UPDATE_SCHEDULE_COLOR_SCHEMA,
    { scheduleId: 11, colorSchemaId: 2, input: {} },
    'PATCH /api/schedules/11/color/2',
    {},
  ],
  [
    schedules.mutations.UPDATE_WORK_PERIODS,
    { scheduleId: 11, input: week },
    'PUT /api/v2/schedules/11/workperiods',
    week,
  ],
  [
    schedules.mutations.CREATE_EXCEPTION,
    { scheduleId: 11, input: exception },
    'POST /api/v2/schedules/11/exceptions',
    exception,
  ],
  [
    schedules.mutations.UPDATE_SCHEDULE_AVAILABILITY_BOUNDARIES,
    { scheduleId: 11, input: boundaries },
    'POST /api/schedules/11/availability-boundaries',
    boundaries,
  ],
  [
    payments.mutations.ACTIVATE_ONLINE_PAYMENT,
    { id: 11, input: {} },
    'POST /api/payments/activate-schedule/11',
    {},
  ],
  [
    payments.mutations.DEACTIVATE_ONLINE_PAYMENT,
    { id: 11, input: {} },
    'POST /api/payments/deactivate-schedule/11',
    {},
  ],
  [
    payments.mutations.SEND_PAYMENT_LINK,
    { appointmentId: 5001, input: {} },
    'POST /api/payments/events/5001/reminder',
    {},
  ],
  [
    notifications.mutations.UPDATE_PUSH_REGISTER,
    { input: device },
    'POST /api/v2/pushregister',
    device,
  ],
  [
    notifications.mutations.UPDATE_NOTIFICATION_SETTINGS,
    { id: 40_101, input: settings },
    'PUT /api/notificationSettings/40101',
    settings,
  ],
];

async function run(isQuery: boolean, [document, variables, request, body]: Row) {
  const options = { variables, fetchPolicy: 'no-cache' as const };
  if (isQuery) await store.client.query({ query: document, ...options });
  else await store.client.mutate({ mutation: document, ...options });

  const requests = await store.takeRequests();
  const [{ method, path, query, body: sentBody }] = requests as [(typeof requests)[0]];
  expect(`${method} ${path}${query && `?${query}`}`).toBe(request);
  expect(sentBody ?? undefined).toEqual(body);
  expect(listMissingFields(document, store.lastAnswer())).toEqual([]);
}

test.each(queries.map((row) => [row[2], row] as const))('%s', async (_, row) => {
  await store.signIn();
  await run(true, row);
});

test.each(clinicQueries.map((row) => [row[2], row] as const))('%s', async (_, row) => {
  await store.signIn('clinic@example.com');
  await run(true, row);
});

test.each(mutations.map((row) => [row[2], row] as const))('%s', async (_, row) => {
  await store.signIn();
  await run(false, row);
});

test('an import of contacts gives the whole answer under one name', async () => {
  await store.signIn();
  const { data } = await store.client.mutate({
    mutation: patients.mutations.IMPORT_PATIENT_CONTACT,
    variables: { input: { ...contacts, updateExistingPatients: true } },
  });
  expect(data?.importedPatientContacts?.importedContacts).toEqual(store.lastAnswer());
  expect(store.lastAnswer()).toHaveLength(1);
});

test('each schedule keeps a week of its own', async () => {
  await store.signIn();
  const query = schedules.queries.GET_SCHEDULES_WITH_CURRENT_WORKPERIOD;
  const read = async (scheduleId: number, fetchPolicy: 'cache-only' | 'network-only') =>
    (await store.client.query({ query, variables: { scheduleId }, fetchPolicy })).data
      ?.getWorkPeriodSingle;
  const first = await read(11, 'network-only');
  expect(await read(12, 'network-only')).not.toEqual(first);
  expect(await read(11, 'cache-only')).toEqual(first);
  expect(first).toHaveLength(7);
});

/*
 * Checks which queries are fetched again after a mutation, with a store whose answers the test
 * controls. It first learns the address that each view's query requests, then keeps all views
 * mounted and sends each change twice, once answered and once with the answer dropped. The
 * addresses requested afterwards are turned back into view names and compared with the list beside
 * the change. A missing refetch fails the test, and so does a superfluous one.
 */
import type { DocumentNode } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { CREATE_BLOCK_BACKGROUND, DELETE_BLOCK } from '@/features/calendar/requests/blocks';
import { GET_CALENDAR_EVENTS } from '@/features/calendar/requests/queries';
import { UPDATE_CALENDAR_COLORS_TYPE } from '@/features/calendar/requests/settings';
import { MOVE_TO_FOLDER } from '@/features/chat/conversation/requests/mutations';
import { GET_CONVERSATIONS_LIST } from '@/features/chat/inbox/queries';
import { GET_UNREAD_COUNT as GET_UNREAD_MESSAGES } from '@/features/chat/queries';
import { DELETE_FILE } from '@/features/patients/page/files/requests';
import {
  GET_CHANNELS_BY_SCHEDULE_ID,
  UPDATE_CHANNELS,
} from '@/features/schedules/channels/requests';
import { ADD_TEMPLATE, GET_TEMPLATES } from '@/features/templates/requests';
import { useQuery } from '@/store';
import { DELETE_ALERTS } from '@/store/alerts/mutations';
import { GET_ALERTS, GET_UNREAD_COUNT } from '@/store/alerts/queries';
import {
  CANCEL_APPOINTMENT,
  CONFIRM_MANUALLY,
  CREATE_APPOINTMENT,
  UPDATE_ATTENDANCE,
} from '@/store/appointments/mutations';
import { GET_APPOINTMENT_BY_ID } from '@/store/appointments/queries';
import { untilUpToDate } from '@/store/freshness/changes';
import { readAddresses } from '@/store/freshness/subjects';
import { UPDATE_NOTIFICATION_SETTINGS } from '@/store/notifications/mutations';
import { GET_NOTIFICATION_SETTINGS } from '@/store/notifications/queries';
import {
  BOOKING_BLOCK,
  CREATE_PATIENT,
  UPDATE_MEDICAL_INFO,
  UPDATE_PATIENT_DATA,
} from '@/store/patients/mutations';
import { GET_PATIENT_FILES, GET_PATIENT_SINGLE, GET_PATIENTS_LIST } from '@/store/patients/queries';
import { GET_PATIENT_VISITS } from '@/store/patients/visitQueries';
import { ACTIVATE_ONLINE_PAYMENT } from '@/store/payments/mutations';
import { GET_PAYMENTS_SCHEDULES } from '@/store/payments/queries';
import { CREATE_EPISODE, DELETE_EPISODE } from '@/store/records/mutations';
import { GET_EPISODE, GET_EPISODE_HISTORY } from '@/store/records/queries';
import {
  CREATE_EXCEPTION,
  UPDATE_SCHEDULE,
  UPDATE_WORK_PERIODS,
} from '@/store/schedules/mutations';
import {
  GET_SCHEDULE,
  GET_SCHEDULE_EXCEPTIONS,
  GET_SCHEDULES,
  GET_SCHEDULES_FOR_BOOKING,
} from '@/store/schedules/queries';
import { startStore } from '@/store/testing/startStore';
import { GET_PROFILE } from '@/store/user/queries';

/**
 * Started once for the whole file; the views and the changes share its client and its record of
 * requests.
 */
let store: Awaited<ReturnType<typeof startStore>>;
beforeAll(async () => {
  store = await startStore();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});
afterAll(() => store.stop());

/**
 * The ids recur in the changes further down: patient 1001, schedule 11 and visit 5001 are the ones
 * on screen, so that a change to them concerns a mounted view.
 */
const days = { from: '2027-02-08T00:00:00', to: '2027-02-14T23:59:59' };
const range = { input: { ...days, doctorId: 101, schedules: [11] } };
const patient = { id: 1001 };
const history = { patientId: 1001, params: { pageNumber: 0, pageSize: 15, order: 'desc' } };
const visits = { patientId: 1001, extraArgs: { page: 0, pageSize: 11 } };
const patients = { pageNumber: 1, pageSize: 20, orderBy: 'firstName', filter: '' };
const schedule = { scheduleId: 11 };

/** What can be on screen, by the name of its request. */
const views: Record<string, [DocumentNode, object?]> = {
  calendar: [GET_CALENDAR_EVENTS, range],
  visit: [GET_APPOINTMENT_BY_ID, { id: 5001 }],
  'visits of a patient': [GET_PATIENT_VISITS, visits],
  patients: [GET_PATIENTS_LIST, patients],
  patient: [GET_PATIENT_SINGLE, patient],
  files: [GET_PATIENT_FILES, patient],
  episodes: [GET_EPISODE_HISTORY, history],
  episode: [GET_EPISODE, { id: 6001, patientId: 1001 }],
  conversations: [GET_CONVERSATIONS_LIST, { category: 'Main', providerNextToken: '' }],
  'unread messages': [GET_UNREAD_MESSAGES],
  schedules: [GET_SCHEDULES, { doctorId: 101 }],
  schedule: [GET_SCHEDULE, schedule],
  exceptions: [GET_SCHEDULE_EXCEPTIONS, schedule],
  channels: [GET_CHANNELS_BY_SCHEDULE_ID, { id: 13 }],
  'schedules for booking': [GET_SCHEDULES_FOR_BOOKING],
  payments: [GET_PAYMENTS_SCHEDULES],
  templates: [GET_TEMPLATES],
  alerts: [GET_ALERTS],
  'unread alerts': [GET_UNREAD_COUNT],
  notifications: [GET_NOTIFICATION_SETTINGS],
  profile: [GET_PROFILE],
};

/**
 * Serves as input of mutations and as body of an answer. As it carries no details, what is fetched
 * again can't follow from them.
 */
const none = {};
const day = { appointmentId: 5001, attendanceStatus: 1, date: '2027-02-10T10:00:00' };
/**
 * The groups hold keys of the views above and may overlap: a name that comes twice in a joined
 * list is dropped before the comparison.
 */
const ofVisits = ['calendar', 'visit', 'visits of a patient'];
const ofSchedules = [
  'calendar',
  'schedules',
  'schedule',
  'exceptions',
  'channels',
  'schedules for booking',
  'payments',
];
const ofPatients = ['calendar', 'visit', 'patients', 'patient', 'files', 'conversations'];
const ofEpisodes = ['calendar', 'visit', 'visits of a patient', 'episodes', 'episode'];

/** Each change with the views that may show what it changes. */
const changes: [string, DocumentNode, object, string[]][] = [
  ['a new visit', CREATE_APPOINTMENT, { input: none }, ofVisits],
  ['a cancelled visit', CANCEL_APPOINTMENT, { appointmentId: 5001, input: none }, ofVisits],
  ['a confirmed visit', CONFIRM_MANUALLY, { appointmentId: 5001 }, ofVisits],
  ['an attendance', UPDATE_ATTENDANCE, day, ofVisits],
  ['a block', CREATE_BLOCK_BACKGROUND, { input: none }, [...ofVisits, ...ofSchedules]],
  ['a deleted block', DELETE_BLOCK, { blockId: 1 }, [...ofVisits, ...ofSchedules]],
  ['a new patient', CREATE_PATIENT, { input: none }, ofPatients],
  ["a patient's data", UPDATE_PATIENT_DATA, { id: 1001, input: none }, ofPatients],
  ['a medical background', UPDATE_MEDICAL_INFO, { patientId: 1001, input: none }, ofPatients],
  ['a blocked patient', BOOKING_BLOCK, { input: 1001 }, [...ofPatients, 'unread messages']],
  ['a deleted file', DELETE_FILE, { fileId: 1, patientId: 1001 }, ofPatients],
  ['a new episode', CREATE_EPISODE, { input: none }, ofEpisodes],
  ['a deleted episode', DELETE_EPISODE, { healthRecordId: 7, patientId: 1001 }, ofEpisodes],
  ['hours of a week', UPDATE_WORK_PERIODS, { ...schedule, input: [] }, ofSchedules],
  ['hours of a day', CREATE_EXCEPTION, { ...schedule, input: none }, ofSchedules],
  ['online booking', UPDATE_SCHEDULE, { ...schedule, input: none }, ofSchedules],
  ['channels', UPDATE_CHANNELS, { id: 13, input: [] }, ofSchedules],
  ['online payments', ACTIVATE_ONLINE_PAYMENT, { id: 11, input: none }, ofSchedules],
  [
    'colours',
    UPDATE_CALENDAR_COLORS_TYPE,
    { input: none },
    [...ofSchedules, 'profile', 'notifications'],
  ],
  [
    'a moved conversation',
    MOVE_TO_FOLDER,
    { input: none, patientId: 1001, conversationType: 1 },
    ['conversations', 'unread messages'],
  ],
  ['a template', ADD_TEMPLATE, { input: none }, ['templates']],
  ['deleted alerts', DELETE_ALERTS, none, ['alerts', 'unread alerts']],
  [
    'push messages',
    UPDATE_NOTIFICATION_SETTINGS,
    { id: 1, input: none },
    ['notifications', 'profile'],
  ],
];

/** In ms, for a machine with other work to do. */
const LONG = 30_000;

/**
 * The names are learnt and the changes are checked in this one format, so that an address can be
 * looked up as an exact string.
 */
const takeAddresses = async () =>
  (await store.takeRequests()).map(({ method, path, query }) => `${method} ${path}?${query}`);

test('whatever shows a change is asked for anew, also when its answer was lost', async () => {
  const names = new Map<string, string>();
  for (const [name, [query, variables]] of Object.entries(views)) {
    // Empties the record, so that the first address taken below belongs to this query.
    await store.takeRequests();
    // Apollo's network-only skips the read from the cache, so a request goes out even for data
    // that an earlier view has loaded.
    await store.client.query({ query, variables, fetchPolicy: 'network-only' });
    // A view without a request is filed under its own name. Two views with the same address would
    // leave only the later name in the map.
    const [address = name] = await takeAddresses();
    names.set(address, name);
  }
  // All views live in one component until the end, so each change meets the same set of active
  // queries. Calling a hook in a loop works here because the number and order of the views are
  // fixed.
  const { result } = await renderHook(() =>
    Object.values(views).map(([query, variables]) => useQuery(query, { variables })),
  );
  // The first loads have to be over, or their requests would count as effects of the first change.
  await waitFor(() => expect(result.current.every(({ loading }) => !loading)).toBe(true), {
    timeout: LONG,
  });

  const found: [string, string, string[]][] = [];
  for (const [name, mutation, variables] of changes) {
    // After a lost answer the client can't know whether the change was made, so the same views are
    // expected as after a good one.
    for (const answer of [{ status: 200, body: none }, { drop: true }]) {
      const [address = ''] = readAddresses(mutation, variables);
      await store.control('answers', { path: address.split('?')[0], ...answer });
      // Has to come right before the mutation: what was requested until now is no effect of it.
      await store.takeRequests();
      await act(async () => {
        // The dropped answer may reject, which is no failure of the test; what counts is the
        // requests that follow.
        await store.client.mutate({ mutation, variables }).catch(() => undefined);
        await untilUpToDate();
      });
      // An address that belongs to no view vanishes through the empty array. Repeats stay, so a
      // view that is fetched twice for one change fails the comparison.
      const asked = (await takeAddresses()).flatMap((address) => names.get(address) ?? []);
      found.push([name, 'drop' in answer ? 'lost' : 'answered', asked.sort()]);
    }
  }
  // Gives two rows for each change, in the order in which the loops above push theirs. For 'a
  // block', 3 views of visits and 7 of schedules make 10 names; the Set drops the second
  // 'calendar' and leaves 9.
  const expected = changes.flatMap(([name, , , shown]) =>
    ['answered', 'lost'].map((how) => [name, how, [...new Set(shown)].sort()]),
  );
  // Compared once at the end, so that a failure shows the deviations of all changes together.
  expect(found).toEqual(expected);
});

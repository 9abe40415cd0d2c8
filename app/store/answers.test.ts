/*
 * Drives real queries and mutations through the store against a test server whose answers the
 * tests set, and checks three things: what the caller gets, which toasts appear, and what becomes
 * of the session. The tests share one store and the `toasts` array, so `beforeEach` resets the
 * server, signs in anew and clears what the last test left. A test sets the answer before the load
 * it is meant for, mostly with `network-only`, so that the cache can't reply in its place.
 */
import type { DocumentNode, FetchPolicy } from '@apollo/client';

import { setupLocale } from '@/core/localisation';
import { getIsAccessTokenExpired, setIsAccessTokenExpired } from '@/core/session/expiredFlag';
import { getStateAuthTokens } from '@/core/session/tokens';
import { onToast } from '@/core/toastChannel';
import { resetScreen } from '@/navigation';

import { GET_UNREAD_COUNT } from './alerts/queries';
import { GET_PROFILE_URL } from './clinicDoctors/queries';
import { UPDATE_PATIENT_DATA } from './patients/mutations';
import {
  GET_PATIENT_EVENT_FUTURE,
  GET_PATIENT_SINGLE,
  GET_PATIENTS_LIST,
} from './patients/queries';
import { GET_SCHEDULES } from './schedules/queries';
import { startStore } from './testing/startStore';
import { CHECK_IS_PUBLIC_PRACTITIONER, GET_PROFILE } from './user/queries';

jest.mock('@/navigation', () => ({ resetScreen: jest.fn() }));
jest.mock('@/analytics');

let store: Awaited<ReturnType<typeof startStore>>;
const toasts: unknown[] = [];
beforeAll(async () => {
  store = await startStore();
  await setupLocale();
  onToast(({ message }) => toasts.push(message));
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
});
beforeEach(async () => {
  await store.control('reset', {});
  await store.signIn();
  // This flag lives outside the store. Left set by the burst test, it would stop the requests of
  // the next one with "not sent".
  setIsAccessTokenExpired(false);
  toasts.length = 0;
  jest.mocked(resetScreen).mockClear();
});
afterAll(() => store.stop());

/**
 * The answer goes to every path unless `answer` brings a `path` of its own, which the spread puts
 * over the default.
 */
const answerWith = (answer: object) => store.control('answers', { path: '/*', ...answer });
const loadSchedules = () =>
  store.client
    .query({ query: GET_SCHEDULES, variables: { doctorId: 101 }, fetchPolicy: 'network-only' })
    .then(({ data }) => data?.schedules);

const GENERAL = 'There was an error. Please try again';
const refused = (reason: string) => ({ status: 401, headers: { 'x-authenticate-error': reason } });

// The third column is both the toast and the error's message. A `title` wins over `error`, as
// "Busy" over "x", and the `message` of the 500 gives way to the general text.
test.each([
  ['a server error', { status: 500, body: { message: 'Stack trace' } }, GENERAL],
  ['a page of a proxy', { status: 502, body: '<h1>Bad gateway</h1>' }, GENERAL],
  ['a refusal in words', { status: 409, body: { title: 'Busy', error: 'x' } }, 'Busy'],
  ['a refusal without words', { status: 400, body: {} }, GENERAL],
  ['a refusal that is no token', { ...refused('unexpected-error'), body: { error: 'No' } }, 'No'],
  ['a page in place of data', { status: 200, body: '<html>Wi-Fi login</html>' }, GENERAL],
  ['half an answer', { status: 200, body: '[{"id": 11, "na' }, GENERAL],
])('%s is told and reaches the caller', async (_, answer, text) => {
  await answerWith(answer);
  await expect(loadSchedules()).rejects.toThrow(text);
  expect(toasts).toEqual([text]);
});

test('a lost connection reaches the caller, who decides what to say', async () => {
  await answerWith({ drop: true });
  await expect(loadSchedules()).rejects.toThrow('Network request failed');
  expect(toasts).toEqual([]);
});

const load = (query: DocumentNode, variables = {}, fetchPolicy: FetchPolicy = 'network-only') =>
  store.client.query({ query, variables, fetchPolicy });

const patient = { id: 1001 };
/**
 * These come with status 200. The last two are lists, but of a number and of a record without an
 * id.
 */
const wrongForList = [
  '',
  'null',
  '{}',
  '{"id": 11}',
  '"maintenance"',
  '[1]',
  '[{"message": "No"}]',
];
/**
 * The right record inside a list is wrong too, and so is a bare number, which the unread count
 * would accept.
 */
const wrongForRecord = ['', 'null', '{}', '[]', '[{"id": 1001}]', '7', '{"message": "No"}'];
type Row = [query: DocumentNode, variables: object, body: string];
// The title shows only the row's index: 0 to 6 are the lists, 7 to 13 the records, 14 the next
// visit.
test.each<Row>([
  ...wrongForList.map((body): Row => [GET_SCHEDULES, { doctorId: 101 }, body]),
  ...wrongForRecord.map((body): Row => [GET_PATIENT_SINGLE, patient, body]),
  [GET_PATIENT_EVENT_FUTURE, patient, '"maintenance"'],
])(
  'an answer of a wrong shape fails and leaves what is known: %#',
  async (query, variables, body) => {
    // A good answer comes first and fills the cache; otherwise the last line couldn't show that
    // the bad one left it alone.
    const { data } = await load(query, variables);
    await answerWith({ status: 200, body });
    await expect(load(query, variables)).rejects.toThrow(GENERAL);
    expect(toasts).toEqual([GENERAL]);
    expect(store.client.readQuery({ query, variables })).toEqual(data);
  },
);

// Emptiness that counts as an answer: a 204 becomes an empty list for schedules but null for the
// next visit. Bare values end up in `id`, and a zero must survive as 0 rather than pass for
// nothing.
test.each([
  ['no schedules', GET_SCHEDULES, { doctorId: 101 }, 200, '[]', { schedules: [] }],
  ['no content', GET_SCHEDULES, { doctorId: 101 }, 204, '', { schedules: [] }],
  ['no next visit', GET_PATIENT_EVENT_FUTURE, patient, 200, 'null', { patientEventFuture: null }],
  ['no next visit', GET_PATIENT_EVENT_FUTURE, patient, 204, '', { patientEventFuture: null }],
  [
    'a bare text',
    CHECK_IS_PUBLIC_PRACTITIONER,
    {},
    200,
    '"true"',
    { checkIsPublicPractitioner: { id: 'true' } },
  ],
  ['a bare zero', GET_UNREAD_COUNT, {}, 200, '0', { unreadAlertCount: { id: 0 } }],
])('%s is an answer: %#', async (_, query, variables, status, body, expected) => {
  await answerWith({ status, body });
  // `no-cache` keeps these made-up answers out of the cache that the other tests share.
  expect((await load(query, variables, 'no-cache')).data).toMatchObject(expected);
});

// A query for a patient fails with an empty body, null, [] or 7. A mutation takes them, since
// status 200 already says that the change was made.
test.each(['', 'null', '[]', '"Saved"', '7'])(
  'a change is made, also with the answer %j',
  async (body) => {
    await answerWith({ status: 200, body });
    const variables = { id: 1001, input: { city: 'León' } };
    await store.client.mutate({ mutation: UPDATE_PATIENT_DATA, variables });
    expect(toasts).toEqual([]);
  },
);

test('a burst of refusals renews the session once, and holds back what comes meanwhile', async () => {
  await answerWith({ status: 401, times: 2 });
  const failures = await Promise.allSettled([loadSchedules(), load(GET_PATIENT_SINGLE, patient)]);
  expect(failures.map((failure) => 'reason' in failure && failure.reason.message)).toEqual([
    'Response not successful: Received status code 401',
    'Response not successful: Received status code 401',
  ]);
  expect(getIsAccessTokenExpired()).toBe(true);
  expect(resetScreen).toHaveBeenCalledTimes(1);
  expect(toasts).toEqual([]);

  // Empties the record of requests, so that the list below holds only what was sent after the
  // refusals.
  await store.takeRequests();
  await expect(loadSchedules()).rejects.toThrow('not sent');
  expect(await store.takeRequests()).toEqual([]);
});

test('a late refusal of the token before says nothing of the present session', async () => {
  const answerLate = await store.hold('/*', { ...refused('user-not-found'), service: 'nuvo' });
  const late = loadSchedules();
  // The second sign-in replaces the tokens while the first request is still held, so its refusal
  // belongs to a token no longer in use.
  await store.signIn();
  const tokens = getStateAuthTokens();
  await Promise.all([answerLate(), expect(late).rejects.toThrow('status code 401')]);
  expect([getStateAuthTokens(), getIsAccessTokenExpired()]).toEqual([tokens, false]);
});

test.each(['', 'null', '[]', '"x"'])('the profile outlives the answer %j', async (body) => {
  const load = () => store.client.query({ query: GET_PROFILE, fetchPolicy: 'network-only' });
  await load();
  await answerWith({ status: 200, body });
  await expect(load()).rejects.toThrow(GENERAL);
  expect(store.client.readQuery({ query: GET_PROFILE })?.getProfile?.id).toBe(101);
});

test('a profile that fails in the background is quiet, its public link is not', async () => {
  await answerWith({ status: 500, times: 2 });
  const options = { fetchPolicy: 'network-only' } as const;
  await expect(store.client.query({ query: GET_PROFILE, ...options })).rejects.toThrow(GENERAL);
  expect(toasts).toEqual([]);
  const variables = { id: 101, utmSource: '', utmMedium: '', utmCampaign: '' };
  const link = store.client.query({ query: GET_PROFILE_URL, variables, ...options });
  await expect(link).rejects.toThrow(GENERAL);
  expect(toasts).toEqual([GENERAL]);
});

test('an unknown user is told once and logged out', async () => {
  await answerWith({ ...refused('user-not-found'), body: { message: 'Who?' }, times: 2 });
  const list = store.client.query({
    query: GET_PATIENTS_LIST,
    variables: { pageNumber: 1, pageSize: 20 },
  });
  const failures = await Promise.allSettled([loadSchedules(), list]);
  // `toContain` asks this of at least one failure; the other may end differently once the first
  // has logged the user out.
  expect(failures.map((failure) => 'reason' in failure && failure.reason.message)).toContain(
    'Response not successful: Received status code 401',
  );
  expect(getStateAuthTokens().accessToken).toBeUndefined();
  expect(toasts).toEqual(['Who?']);
  expect(resetScreen).toHaveBeenCalledTimes(1);
});

import { getIsAccessTokenExpired, setIsAccessTokenExpired } from '@/auth/expiredFlag';
import { getStateAuthTokens } from '@/auth/tokens';
import { setupLocale } from '@/core/localisation';
import { onToast } from '@/design-system/toast/channel';
import { resetScreen } from '@/shell/navigation';

import { GET_PROFILE_URL } from './clinicDoctors/queries';
import { GET_PATIENT_SINGLE, GET_PATIENTS_LIST } from './patients/queries';
import { GET_SCHEDULES } from './schedules/queries';
import { startStore } from './testing/startStore';
import { GET_PROFILE } from './user/queries';

jest.mock('@/shell/navigation', () => ({ resetScreen: jest.fn() }));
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
  setIsAccessTokenExpired(false);
  toasts.length = 0;
  jest.mocked(resetScreen).mockClear();
});
afterAll(() => store.stop());

const answerWith = (answer: object) => store.control('answers', { path: '/*', ...answer });
const loadSchedules = () =>
  store.client
    .query({ query: GET_SCHEDULES, variables: { doctorId: 101 }, fetchPolicy: 'network-only' })
    .then(({ data }) => data?.schedules);

const GENERAL = 'There was an error. Please try again';
const refused = (reason: string) => ({ status: 401, headers: { 'x-authenticate-error': reason } });

test.each([
  ['a server error', { status: 500, body: { message: 'Stack trace' } }, GENERAL],
  ['a page of a proxy', { status: 502, body: '<h1>Bad gateway</h1>' }, GENERAL],
  ['a refusal in words', { status: 409, body: { title: 'Busy', error: 'x' } }, 'Busy'],
  ['a refusal without words', { status: 400, body: {} }, GENERAL],
  ['a refusal that is no token', { ...refused('unexpected-error'), body: { error: 'No' } }, 'No'],
  ['a page in place of data', { status: 200, body: '<html>Wi-Fi login</html>' }, GENERAL],
  ['half an answer', { status: 200, body: '[{"id": 11, "na' }, GENERAL],
  ['a record in place of a list', { status: 200, body: { id: 11 } }, GENERAL],
  ['a text in place of a list', { status: 200, body: '"maintenance"' }, GENERAL],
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

test('an empty answer is an empty list, and nothing is nothing', async () => {
  await answerWith({ status: 200, body: '' });
  expect(await loadSchedules()).toEqual([]);
  await answerWith({ status: 200, body: 'null' });
  expect(await loadSchedules()).toBeNull();
});

test('a burst of refusals renews the session once, and holds back what comes meanwhile', async () => {
  await answerWith({ status: 401, times: 2 });
  const patient = store.client.query({ query: GET_PATIENT_SINGLE, variables: { id: 1001 } });
  const failures = await Promise.allSettled([loadSchedules(), patient]);
  expect(failures.map((failure) => 'reason' in failure && failure.reason.message)).toEqual([
    'Response not successful: Received status code 401',
    'Response not successful: Received status code 401',
  ]);
  expect(getIsAccessTokenExpired()).toBe(true);
  expect(resetScreen).toHaveBeenCalledTimes(1);
  expect(toasts).toEqual([]);

  await store.takeRequests();
  await expect(loadSchedules()).rejects.toThrow('not sent');
  expect(await store.takeRequests()).toEqual([]);
});

test('a late refusal of the token before says nothing of the present session', async () => {
  // Long enough for the next login, however busy the machine is.
  await answerWith({ ...refused('user-not-found'), service: 'nuvo', delayMs: 1000 });
  const late = loadSchedules();
  await store.signIn();
  const tokens = getStateAuthTokens();
  await expect(late).rejects.toThrow('status code 401');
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
  expect(failures.map((failure) => 'reason' in failure && failure.reason.message)).toContain(
    'Response not successful: Received status code 401',
  );
  expect(getStateAuthTokens().accessToken).toBeUndefined();
  expect(toasts).toEqual(['Who?']);
  expect(resetScreen).toHaveBeenCalledTimes(1);
});

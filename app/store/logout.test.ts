/*
 * Runs the logout, and the other ways in which a session or an acting doctor ends, against a
 * started store and a server that the tests steer: they can hold back an answer, prescribe one, or
 * look at the requests received. One store serves all the tests; before each of them the server is
 * reset and a user signs in. The market outlives a logout, so a test that changes it sets it back
 * to 'es' at its end.
 */
import { handleRefreshToken, handleSSOToken } from '@/auth/tokenExchange';
import { storage } from '@/core/encryptedStorage';
import { renewAuthorization, renewSessionWith } from '@/core/session/renewal';
import { readStoredTokens, writeStoredTokens } from '@/core/session/storedTokens';
import { getAuthorization, getStateAuthTokens } from '@/core/session/tokens';
import { keepUnsavedOf, openUnsaved } from '@/core/unsavedTexts';
import { resetScreen } from '@/navigation';
import { emptyWebData } from '@/platform/webData';

import { cache } from './client/cache';
import { forgetAnswers } from './client/carryOver';
import { UPDATE_COUNTRY_CODE, UPDATE_HOST, UPDATE_TEST_PROPERTIES } from './general/mutations';
import { GET_ENVIRONMENT_PROPERTIES, GET_HOST } from './general/queries';
import { logoutAndResetStore } from './logout';
import { SET_DEVICE_TOKEN, UPDATE_PUSH_REGISTER } from './notifications/mutations';
import { UPDATE_PATIENT_DATA } from './patients/mutations';
import { GET_PATIENT_SINGLE, GET_PATIENTS_LIST } from './patients/queries';
import { startStore } from './testing/startStore';
import { GET_PROFILE } from './user/queries';

// The mocks stand in for what lies outside the store. Some are checked for their calls, such as
// the screen shown after a logout.
jest.mock('@/navigation', () => ({ resetScreen: jest.fn() }));
jest.mock('@/analytics');
jest.mock('@/platform/webData', () => ({ emptyWebData: jest.fn() }));
jest.mock('@/platform/localFiles', () => ({
  removeKeptFiles: jest.fn(),
  removeShownPictures: jest.fn(),
}));

let store: Awaited<ReturnType<typeof startStore>>;
beforeAll(async () => {
  store = await startStore();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
});
beforeEach(async () => {
  await store.control('reset', {});
  await store.signIn();
});
afterAll(() => store.stop());

const list = { query: GET_PATIENTS_LIST, variables: { pageNumber: 1, pageSize: 20 } };
const patient = { query: GET_PATIENT_SINGLE, variables: { id: 1001 } };
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
/**
 * Joins the cache in memory with its persisted text, because data left in either of them would
 * still be on the device after a logout.
 */
const everythingKept = () =>
  JSON.stringify(cache.extract()) + storage.getText('apollo-cache-persist');

test('a logout leaves the market, and nothing of the account', async () => {
  const { client } = store;
  const place = { isCandidate: true, isTestVorta: true, testVortaName: 'blue' };
  await client.query(list);
  await client.mutate({
    mutation: UPDATE_HOST,
    variables: { kelvoraDoctorId: '90101', userType: 1 },
  });
  await client.mutate({ mutation: UPDATE_TEST_PROPERTIES, variables: place });
  await client.mutate({ mutation: UPDATE_COUNTRY_CODE, variables: { countryCode: 'pl' } });
  // Shows that the name was there beforehand; without this, the check after the logout would also
  // pass for a list that had not been kept at all.
  expect(everythingKept()).toContain('Reyes Esteban');

  await logoutAndResetStore();
  expect(everythingKept()).not.toContain('Reyes Esteban');
  expect(client.readQuery({ query: GET_ENVIRONMENT_PROPERTIES })).toEqual({
    countryCode: 'pl',
    isCandidate: false,
    isTestVorta: false,
    testVortaName: '',
  });
  expect(client.readQuery({ query: GET_HOST })).toEqual({ kelvoraDoctorId: '', userType: 0 });
  expect([readStoredTokens(), getStateAuthTokens().accessToken]).toEqual([{}, undefined]);
  expect(jest.requireMock('@/platform/localFiles').removeKeptFiles).toHaveBeenCalled();
  expect(emptyWebData).toHaveBeenCalled();
  await client.mutate({ mutation: UPDATE_COUNTRY_CODE, variables: { countryCode: 'es' } });
});

test('a reset of the client keeps the market and starts the rest anew', async () => {
  const { client } = store;
  await client.mutate({ mutation: UPDATE_COUNTRY_CODE, variables: { countryCode: 'pl' } });
  await client.mutate({ mutation: UPDATE_HOST, variables: { kelvoraDoctorId: '1', userType: 1 } });
  // This goes through the client's own reset and not through the logout: the country stays 'pl',
  // while the user type falls from 1 back to 0.
  await client.resetStore();
  const { countryCode } = client.readQuery({ query: GET_ENVIRONMENT_PROPERTIES }) ?? {};
  expect([countryCode, client.readQuery({ query: GET_HOST })?.userType]).toEqual(['pl', 0]);
  await client.mutate({ mutation: UPDATE_COUNTRY_CODE, variables: { countryCode: 'es' } });
});

test('only a logout by the user withdraws the device', async () => {
  const input = { deviceId: 'push', deviceName: 'Phone', pushNotificationsEnabled: true };
  const register = async () => {
    await store.client.mutate({ mutation: UPDATE_PUSH_REGISTER, variables: { input } });
    await store.client.mutate({ mutation: SET_DEVICE_TOKEN, variables: { deviceToken: 'push' } });
    // Takes the requests made so far off the record, so that the next look shows just what the
    // logout sends.
    await store.takeRequests();
  };
  await register();
  await logoutAndResetStore({ skipTokenDelete: true });
  expect(await store.takeRequests()).toEqual([]);
  await store.signIn();
  // The logout before has emptied the cache and the device token with it. Without a known token
  // the next logout would have nothing to withdraw and would send no request.
  await register();
  await logoutAndResetStore();
  expect(await store.takeRequests()).toMatchObject([
    { method: 'DELETE', path: '/api/v2/pushregister/push', status: 200 },
  ]);
});

test('what a user has not saved outlives an ended session, but no logout and no other user', async () => {
  const write = () => openUnsaved('episode').write('Cough');
  const read = () => openUnsaved('episode').read();
  keepUnsavedOf(1);
  write();
  // With `skipTokenDelete` the logout leaves out forgetUser, so the text of user 1 is still there
  // when the same user comes back. User 2 does not get to see it, and the full logout further down
  // removes what user 2 wrote.
  await logoutAndResetStore({ skipTokenDelete: true });
  keepUnsavedOf(1);
  expect(read()).toBe('Cough');
  keepUnsavedOf(2);
  expect(read()).toBeUndefined();
  write();
  await logoutAndResetStore();
  expect(read()).toBeUndefined();
});

test('an answer that comes after the logout reaches nobody, and a change still the server', async () => {
  await store.hold('/api/patients/1001');
  const answerLate = await store.hold('/api/profile');
  const reading = store.client.query({ query: GET_PROFILE });
  const saving = store.client.mutate({
    mutation: UPDATE_PATIENT_DATA,
    variables: { id: 1001, input: { city: 'Soria' } },
  });
  // Handles both promises before the logout makes them fail; otherwise their rejections would go
  // unhandled in the meantime.
  const results = Promise.allSettled([reading, saving]);
  // Both requests have to be with the server before the logout begins. A change that had not been
  // sent yet could not show up there at the end.
  await store.receive('/api/patients/1001');
  await store.receive('/api/profile');
  await logoutAndResetStore();
  await store.signIn('secretary@example.com');
  // The same request again: it must not be joined to the one of the user before.
  const { data } = await store.client.query({ query: GET_PROFILE });
  expect(data?.getProfile?.loginUsername).toBe('secretary@example.com');

  // The change is rejected for its caller although the server carries it out: a rejection here
  // means that nobody waits for the answer any more, not that nothing was saved.
  expect((await results).map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  // The first user's profile is let go after the second user's is in the cache, the moment at
  // which a late answer could overwrite it.
  await answerLate();
  await store.settle();
  expect(everythingKept()).not.toContain('"loginUsername":"doctor@');
  expect((await store.control('state')).patients[1001].city).toBe('Soria');
});

test('a list that was on its way for one doctor comes for the next', async () => {
  const actFor = (kelvoraDoctorId: string) =>
    store.client.mutate({ mutation: UPDATE_HOST, variables: { kelvoraDoctorId, userType: 1 } });
  await store.signIn('secretary@example.com');
  await actFor('90101');
  await store.takeRequests();
  const answerLate = await store.hold('/api/patients');
  const waiting = store.client.query(list);
  await store.receive('/api/patients');
  await actFor('90102');
  forgetAnswers(store.client);
  // The first answer is still held back here, so this page can come only from a second request.
  // The doctor headers below confirm it: one request for 90101, then one for 90102.
  expect((await waiting).data?.getPatientsList?.page).not.toEqual([]);
  await answerLate();
  await store.settle();
  const doctors = (await store.takeRequests()).map(({ headers }) => headers.kelvoradoctor);
  expect(doctors).toEqual(['90101', '90102']);
});

test('a change of doctor leaves a renewal of the session alone', async () => {
  const send = globalThis.fetch;
  const answered = new Promise((resolve) => {
    // Delays the answer by 50 ms after it has arrived but before the renewal gets it, so that
    // forgetAnswers runs in the middle of the renewal.
    globalThis.fetch = async (...request) => {
      const answer = await send(...request);
      resolve(answer);
      await wait(50);
      return answer;
    };
  });
  const renewal = handleRefreshToken();
  await answered;
  forgetAnswers(store.client);
  // The real fetch comes back even if the renewal fails, since the tests after this one use it
  // too.
  await renewal.finally(() => {
    globalThis.fetch = send;
  });
  expect(getStateAuthTokens().accessToken).toBeDefined();
});

test('a refresh token that is no longer good logs out, and the next user can work', async () => {
  await store.client.query(patient);
  // Takes the tokens from the server, so that it refuses the refresh token with status 400.
  await store.control('state', { sso: { accessTokens: null, refreshTokens: null } }, 'PATCH');
  const renewal = handleSSOToken({ codeType: 'refreshToken', code: 'old' });
  await expect(renewal).rejects.toThrow('Response not successful: Received status code 400');
  // The mock keeps its calls from earlier tests, so the last call is the one that counts.
  expect(resetScreen).toHaveBeenLastCalledWith('LoggedOut');
  expect(getStateAuthTokens().accessToken).toBeUndefined();

  await store.signIn();
  const { data } = await store.client.query(patient);
  expect(data?.patient?.id).toBe(1001);
});

// The last column tells whether the access token stays. A 400 or 401 ends the session whatever the
// body says; an HTML page with 403, or a 503, is no verdict on the token, so a later renewal may
// still work.
test.each([
  ['in other words', { status: 400, body: { error: 'Revoked' } }, false],
  ['without words', { status: 401, body: '' }, false],
  ['by a firewall', { status: 403, headers: { 'content-type': 'text/html' }, body: '<p>' }, true],
  ['by a server in trouble', { status: 503, body: {} }, true],
])(
  'a renewal refused %s: the session stays only where it may be renewed later',
  async (_, answer, stays) => {
    await store.control('state', { sso: { accessTokens: null } }, 'PATCH');
    await store.control('answers', { path: '/oauth/v2/token', ...answer });
    await expect(handleSSOToken({ codeType: 'refreshToken', code: 'old' })).rejects.toThrow();
    expect(Boolean(getStateAuthTokens().accessToken)).toBe(stays);
  },
);

test('what is refused while a logout runs does not renew the session', async () => {
  writeStoredTokens(getStateAuthTokens());
  const end = renewSessionWith(handleRefreshToken);
  // The cache reset is a point in the middle of the logout: the stored tokens are gone by then,
  // but those in the state are not yet. A renewal let through here could write new tokens after
  // the step that removes them.
  jest.spyOn(cache, 'reset').mockImplementationOnce(async () => {
    expect(await renewAuthorization(getAuthorization())).toBeUndefined();
  });
  await logoutAndResetStore();
  end();
  expect([readStoredTokens(), getStateAuthTokens().accessToken]).toEqual([{}, undefined]);
});

import { setStateAuthTokens } from '@/core/session/tokens';
import { httpFetch } from '@/platform/http';
import { push } from '@/platform/push';
import { getStoreClient } from '@/store';
import { SET_DEVICE_TOKEN } from '@/store/notifications/mutations';
import { GET_DEVICE_TOKEN } from '@/store/notifications/queries';

import { deleteRegistration, handleTokenRefresh, registerDevice } from './deviceRegistration';

jest.mock('@/platform/http');
jest.mock('@/platform/push', () => ({
  push: { getToken: jest.fn(async () => 'phone'), hasPermission: async () => true },
}));
jest.mock('@/platform/encryptedStore', () => ({
  openEncryptedStore: () => ({ getText: () => undefined, set: () => {}, clearAll: () => {} }),
}));

// The store client looks for a browser's developer tools.
Object.assign(window, { navigator: { userAgent: '' } });

let isServerUp = true;
const sent: string[] = [];

jest.mocked(httpFetch).mockImplementation(async (address, { method, body } = {}) => {
  // A POST names the device in its body, a DELETE in the last part of its address: ".../phone"
  // gives "phone".
  const deviceId = body ? JSON.parse(String(body)).deviceId : String(address).split('/').pop();
  sent.push(`${method} ${deviceId}`);
  return new Response('{}', { status: isServerUp ? 200 : 500 });
});

const readToken = async () =>
  (await getStoreClient()).readQuery({ query: GET_DEVICE_TOKEN })?.deviceToken;

async function startWith(deviceToken: string) {
  const client = await getStoreClient();
  await client.mutate({ mutation: SET_DEVICE_TOKEN, variables: { deviceToken } });
  setStateAuthTokens({ refreshToken: 'refresh' });
  isServerUp = true;
  sent.length = 0;
}

test('two calls at once register the device once; nobody logged in, not at all', async () => {
  await startWith('');
  // The second call finds the first one under way and returns undefined without waiting for it.
  expect(await Promise.all([registerDevice(), registerDevice()])).toEqual(['phone', undefined]);
  setStateAuthTokens({});
  await registerDevice();
  expect(sent).toEqual(['POST phone']);
  expect(await readToken()).toBe('phone');
});

test('a refused registration keeps the known token and lets the next one through', async () => {
  await startWith('before');
  isServerUp = false;
  expect(await registerDevice()).toBeUndefined();
  expect(await readToken()).toBe('before');
  isServerUp = true;
  expect(await registerDevice()).toBe('phone');
});

test('a logout withdraws the registration that is still on its way', async () => {
  await startWith('');
  registerDevice();
  // Waits for the running registration, whose token it then reads and withdraws. The call after it
  // finds an empty token and sends nothing.
  await deleteRegistration();
  await deleteRegistration();
  expect(sent).toEqual(['POST phone', 'DELETE phone']);
  expect(await readToken()).toBe('');
});

test('a change of doctor that stops waiting for a slow token leaves the device registered', async () => {
  await startWith('');
  let giveToken = (_token: string) => {};
  jest.mocked(push.getToken).mockReturnValueOnce(
    new Promise((resolve) => {
      giveToken = resolve;
    }),
  );
  registerDevice();
  // Also clears the pending registration, so the next call starts its own, which waits for this
  // withdrawal. Once the token comes, the three run in turn.
  deleteRegistration();
  const next = registerDevice();
  giveToken('phone');
  expect(await next).toBe('phone');
  expect(sent).toEqual(['POST phone', 'DELETE phone', 'POST phone']);
  expect(await readToken()).toBe('phone');
});

// A token that is already known causes no request. An empty one has nothing to withdraw, so the
// POST comes first; 'before' is withdrawn ahead of it.
test.each([
  ['new', ['DELETE new']],
  ['', ['POST new', 'DELETE new']],
  ['before', ['DELETE before', 'POST new', 'DELETE new']],
])('a new token after %p, then a logout: %j', async (known, expected) => {
  await startWith(known);
  await handleTokenRefresh('new');
  await deleteRegistration();
  expect(sent).toEqual(expected);
});

test('a phone that tells its token because it was asked for it is registered once', async () => {
  await startWith('');
  registerDevice();
  // Waits for the running registration, then finds 'phone' already kept and stops there.
  await handleTokenRefresh('phone');
  expect(sent).toEqual(['POST phone']);
});

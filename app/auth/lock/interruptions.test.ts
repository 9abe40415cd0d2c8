/*
 * Checks that switching the app lock on or off keeps the session's tokens reachable wherever the
 * app is cut off. The storage modules are replaced by one in-memory device with a budget of
 * writes; a test runs an action under that budget, then launches afresh and looks at what can
 * still be read. The device's map outlives the module resets and so plays the disk, while module
 * state is lost as in a restart.
 */
import type * as Flags from '@/core/session/lockFlags';
import type * as Removal from '@/core/session/removeSecurity';
import type * as Stored from '@/core/session/storedTokens';
import type * as Tokens from '@/core/session/tokens';

import type * as Restorers from './restoreTokens';
import type * as Security from './securityOnDevice';

/** What the device keeps; after `writesLeft` writes the app is gone and nothing more gets there. */
const mockDevice = { entries: new Map<string, string>(), writesLeft: Number.POSITIVE_INFINITY };

function mockWrite(key: string, value?: string) {
  if (mockDevice.writesLeft <= 0) return false;
  mockDevice.writesLeft--;
  if (value === undefined) mockDevice.entries.delete(key);
  else mockDevice.entries.set(key, value);
  return true;
}
/**
 * Past the budget the promise never settles. A rejection would run catch blocks, which an app that
 * is gone doesn't do.
 */
const mockWriteLater = (key: string, value?: string) =>
  mockWrite(key, value) ? Promise.resolve() : new Promise<void>(() => undefined);

jest.mock('@/platform/keyValue', () => ({
  keyValue: {
    getItem: async (key: string) => mockDevice.entries.get(key) ?? null,
    setItem: mockWriteLater,
  },
}));
jest.mock('@/platform/encryptedStore', () => ({
  // This store is synchronous: past the budget a write returns false and the code runs on until it
  // awaits a write that hangs.
  openEncryptedStore: () => ({
    getText: (key: string) => mockDevice.entries.get(key),
    set: mockWrite,
  }),
}));
jest.mock('@/platform/secureStorage', () => ({
  secureStorage: {
    setSecrets: (key: string, secrets: object) =>
      mockWriteLater(`secure/${key}`, JSON.stringify(secrets)),
    getSecrets: async (key: string) =>
      JSON.parse(mockDevice.entries.get(`secure/${key}`) ?? 'null') ?? undefined,
    hasSecrets: async (key: string) => mockDevice.entries.has(`secure/${key}`),
    deleteSecrets: (key: string) => mockWriteLater(`secure/${key}`),
  },
}));

const tokens = { accessToken: 'access', tokenType: 'Bearer', refreshToken: 'refresh' };

function startApp() {
  jest.resetModules();
  // The default store sits on the global object, which resetting the modules doesn't clear.
  Reflect.deleteProperty(globalThis, '__JOTAI_DEFAULT_STORE__');
  mockDevice.writesLeft = Number.POSITIVE_INFINITY;
  return {
    ...(require('@/core/session/tokens') as typeof Tokens),
    ...(require('@/core/session/storedTokens') as typeof Stored),
    ...(require('@/core/session/lockFlags') as typeof Flags),
    ...(require('@/core/session/removeSecurity') as typeof Removal),
    ...(require('./restoreTokens') as typeof Restorers),
    ...(require('./securityOnDevice') as typeof Security),
  };
}

/** Runs until the app is gone, or to the end. */
async function runUntilGone(action: Promise<unknown>) {
  // The timer ends the wait when an action hangs. A finished action waits for it too, which gives
  // writes that nobody awaited time to land.
  const wait = new Promise((resolve) => setTimeout(resolve, 20));
  await Promise.race([action.then(() => wait), wait]);
  // A budget used up exactly counts as cut off: an action of 3 writes started with 3 leaves 0 and
  // gets another round, and with 4 it leaves 1 and is done.
  return mockDevice.writesLeft > 0;
}

async function launch() {
  const app = startApp();
  const isLocked = await app.getIsSecurityEnabled();
  if (isLocked) await app.sealStoredTokens();
  return {
    isLocked,
    outside: app.readStoredTokens(),
    behindPin: await app.restoreTokensInStatePinCode(),
    behindBiometrics: (await app.getIsBiometricsEnabled())
      ? await app.restoreTokensInStateBiometric()
      : undefined,
    hasPin: mockDevice.entries.has('secure/PIN_CODE'),
  };
}

type App = ReturnType<typeof startApp>;

async function lock(app: App) {
  // Goes straight into the map, outside the budget, as the PIN is stored before the lock is
  // switched on.
  mockDevice.entries.set('secure/PIN_CODE', '{"pin":"0042"}');
  await app.setSecurityOnDevice();
  await app.setBiometricAuthOnDevice();
}

test.each([
  ['switching the lock on', async () => undefined, lock],
  ['switching the lock off', lock, (app: App) => app.removeSecurityOnDevice()],
])('%s can be cut off anywhere and keeps the session', async (_, prepare, action) => {
  for (let writes = 0, isDone = false; !isDone; writes++) {
    mockDevice.entries.clear();
    const app = startApp();
    app.setStateAuthTokens(tokens);
    app.writeStoredTokens(tokens);
    await prepare(app);

    mockDevice.writesLeft = writes;
    isDone = await runUntilGone(action(app));

    // An undefined result, as with biometrics off, falls back to the expected tokens and passes.
    const { isLocked, outside, behindPin, behindBiometrics = tokens, hasPin } = await launch();
    const reached = isLocked ? behindPin : outside;
    expect({ writes, reached, behindBiometrics }).toEqual({
      writes,
      reached: tokens,
      behindBiometrics: tokens,
    });
    if (isLocked)
      expect({ writes, outside, hasPin }).toEqual({ writes, outside: {}, hasPin: true });
    // Stops the loop if the action never completes.
    expect(writes).toBeLessThan(20);
  }
});

test('with the lock on, renewed tokens go behind it, and a logout leaves none', async () => {
  const app = startApp();
  app.setStateAuthTokens(tokens);
  await lock(app);
  const renewed = { ...tokens, refreshToken: 'renewed' };
  await app.setLocalStorageTokens(renewed);
  expect(await launch()).toMatchObject({
    outside: {},
    behindPin: renewed,
    behindBiometrics: renewed,
  });

  await startApp().removeSecurityOnDevice(false);
  // Searches the values under every key, so a leftover token or PIN fails wherever it lies.
  expect([...mockDevice.entries.values()].join()).not.toMatch(/refresh|renewed|0042/);
  expect(await launch()).toMatchObject({ isLocked: false, outside: {} });
});

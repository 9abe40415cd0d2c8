// Checks the start of the store on a device with no copy, with one of the current layout and with
// one of an older layout. `start` loads the modules afresh, prepares the device, creates the
// client and reports the root fields, whether the copy is still there and the version.
Object.assign(globalThis, { navigator: { userAgent: '' } });

// Each start is a new app, which Jotai takes for a mistake.
jest.spyOn(console, 'warn').mockImplementation(() => undefined);

/**
 * The country and `hasJustLoggedIn` differ from the defaults `es` and true, so a test can tell a
 * restored value from a default.
 */
const snapshot = {
  ROOT_QUERY: {
    __typename: 'Query',
    countryCode: 'pl',
    doctorId: '101',
    isCandidate: true,
    hasJustLoggedIn: false,
    getProfile: { __ref: 'UserProfile:101' },
  },
  'UserProfile:101': { __typename: 'UserProfile', id: 101 },
};

/** Starts the store on a device that has this version's snapshot. */
async function start(version?: string) {
  // The client, the cache and `creation` live in modules. What is required from here on is new,
  // and shares one `storage` with the store under test.
  jest.resetModules();
  const { keyValue } = require('@/platform/keyValue') as typeof import('@/platform/keyValue');
  const { storage } =
    require('@/core/encryptedStorage') as typeof import('@/core/encryptedStorage');
  await keyValue.removeItem('apollo-schema-version');
  if (version) {
    await keyValue.setItem('apollo-schema-version', version);
    storage.set('apollo-cache-persist', JSON.stringify(snapshot));
  }
  const { getStoreClient } = require('./getStoreClient') as typeof import('./getStoreClient');
  // Both calls are made before the first is done, so they must share one creation.
  const [client, same] = await Promise.all([getStoreClient(), getStoreClient()]);
  expect(same).toBe(client);
  const { ROOT_QUERY } = client.extract() as typeof snapshot;
  return {
    local: ROOT_QUERY,
    isSnapshotKept: storage.getText('apollo-cache-persist') !== undefined,
    version: await keyValue.getItem('apollo-schema-version'),
  };
}

test('the first start has the defaults', async () => {
  const { local, version } = await start();
  expect(local).toMatchObject({ countryCode: 'es', hasJustLoggedIn: true });
  expect([Boolean(local.isCandidate), version]).toEqual([false, '18']);
});

test('a start with the same layout shows the last data', async () => {
  const { local, isSnapshotKept } = await start('18');
  expect(local).toMatchObject(snapshot.ROOT_QUERY);
  expect(isSnapshotKept).toBe(true);
});

test('a new layout drops the stored answers and keeps what the user chose', async () => {
  const { local, isSnapshotKept, version } = await start('17');
  expect(local).toMatchObject({ countryCode: 'pl', doctorId: '101', isCandidate: true });
  expect(local).not.toHaveProperty('getProfile');
  // The purge has removed the copy, and the next write still waits for its quiet time, so none is
  // there yet.
  expect([isSnapshotKept, version]).toEqual([false, '18']);
});

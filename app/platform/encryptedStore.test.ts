/*
 * Checks that the encrypted store loses nothing while it moves texts from the shared key to the
 * device's own, and that a locked or foreign keychain is met rightly. The mocks keep files and
 * keys in maps that outlive `jest.resetModules`, so each `startApp` is a new run of the app on the
 * same phone. Changes to files and keychain pass through `mockWrite`, which can end the app before
 * a chosen one.
 */
import type { Configuration } from 'react-native-mmkv';

import type * as Stores from './encryptedStore';

/** What the phone keeps: each file with the key that alone reads it, and its keychain. */
const mockFiles = new Map<string, { key: string; texts: Map<string, string> }>();
/**
 * These names start with "mock" because Jest lifts the factories below above the other code and
 * refuses them most outer variables named otherwise.
 */
const mockKeychain = new Map<string, string>();
let mockIsLocked = false;
let mockWritesLeft = Number.POSITIVE_INFINITY;

const mockWrite = (write: () => unknown) => {
  // With 2 left, two writes succeed and the third throws before it changes anything.
  if (mockWritesLeft-- <= 0) throw new Error('The app has ended');
  write();
};

// Keys must differ from call to call, or a file opened with a new key would pass the check for its
// own.
jest.mock('./crypto', () => ({ randomHex: () => Math.random().toString(16).slice(2) }));
jest.mock('expo-secure-store', () => ({
  getItem(key: string) {
    if (mockIsLocked) throw new Error('The device was not unlocked yet');
    return mockKeychain.get(key) ?? null;
  },
  setItem: (key: string, text: string) => mockWrite(() => mockKeychain.set(key, text)),
}));
jest.mock('react-native-mmkv', () => ({
  existsMMKV: (id: string) => mockFiles.has(id),
  deleteMMKV: (id: string) => mockWrite(() => mockFiles.delete(id)),
  createMMKV({ id, encryptionKey, encryptionType }: Configuration) {
    const key = `${encryptionType} ${encryptionKey}`;
    const file = mockFiles.get(id) ?? { key, texts: new Map() };
    if (file.key !== key) throw new Error('Not the key of this file');
    mockFiles.set(id, file);
    return {
      getString: (name: string) => file.texts.get(name),
      getAllKeys: () => [...file.texts.keys()],
      contains: (name: string) => file.texts.has(name),
      set: (name: string, text: string) => mockWrite(() => file.texts.set(name, text)),
      clearAll: () => mockWrite(() => file.texts.clear()),
    };
  },
}));

function startApp() {
  jest.resetModules();
  const { openEncryptedStore } = require('./encryptedStore') as typeof Stores;
  return openEncryptedStore({ id: 'store', formerKey: 'the-key-that-all-share' });
}

beforeEach(() => {
  mockFiles.clear();
  mockKeychain.clear();
  mockWritesLeft = Number.POSITIVE_INFINITY;
});

const filesWith = (text: string) =>
  [...mockFiles.values()].filter(({ texts }) => [...texts.values()].includes(text));

test('what was stored under the shared key moves, wherever the app ends on the way', () => {
  // Each round allows one write more. A full move takes five: delete, keep the key, copy the text,
  // mark as moved, clear the former file. So rounds 0 to 4 break off and round 5 ends the loop.
  for (let writes = 0, isDone = false; !isDone; writes++) {
    mockKeychain.clear();
    mockFiles.clear();
    // The file's key holds the first 16 characters of the one given to `startApp`, as `openFormer`
    // cuts it.
    mockFiles.set('store', {
      key: 'AES-128 the-key-that-all',
      texts: new Map([['tokens', 'secret']]),
    });
    mockWritesLeft = writes;
    try {
      startApp().getText('tokens');
      isDone = true;
    } catch {
      // The next start goes on.
    }
    mockWritesLeft = Number.POSITIVE_INFINITY;
    expect([writes, startApp().getText('tokens')]).toEqual([writes, 'secret']);
    // The start that completes a move only empties the former file; a later one finds the mark and
    // deletes it.
    startApp().getText('tokens');
    const ownKeys = [...mockKeychain.values()].map((key) => `AES-256 ${key}`);
    // Equal lists mean that the secret is in exactly one file, under the one key in the keychain.
    expect(filesWith('secret').map(({ key }) => key)).toEqual(ownKeys);
    expect(mockFiles.has('store')).toBe(false);
  }
});

test('a device that cannot give the key now keeps everything, and is asked again', () => {
  startApp().set('tokens', 'secret');
  const store = startApp();
  mockIsLocked = true;
  // Opening is lazy, so the lock is met here and not in `startApp`; nothing was opened, so the
  // next call tries again.
  expect(() => store.getText('tokens')).toThrow();
  mockIsLocked = false;
  expect(store.getText('tokens')).toBe('secret');
});

test("a store from another phone's backup is dropped, since its key stayed there", () => {
  startApp().set('tokens', 'secret');
  // Files stay while their keys go, as after a backup is restored on another phone.
  mockKeychain.clear();
  expect(startApp().getText('tokens')).toBeUndefined();
  expect(filesWith('secret')).toEqual([]);
});

import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';
import { createMMKV, deleteMMKV, existsMMKV } from 'react-native-mmkv';

import { randomHex } from './crypto';

export type EncryptedStore = {
  getKeys(): string[];
  getText(key: string): string | undefined;
  /** Tells whether it outlives the app's end. */
  set(key: string, text: string): boolean;
  clearAll(): void;
};

interface StoreOptions {
  id: string;
  /** The key that all installations shared once, for what they still keep under it. */
  formerKey: string;
}

/** The key stays on this device, so that nobody can read the store from a backup. */
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const IS_MOVED = 'is-moved';

const open = (id: string, encryptionKey: string) =>
  createMMKV({ id, encryptionKey, encryptionType: 'AES-256' });

/** Of the shared key, the cipher of that time took only the beginning. */
const openFormer = (id: string, key: string) =>
  createMMKV({ id, encryptionKey: key.slice(0, 16), encryptionType: 'AES-128' });

/** Fails where the device can't give the key now: with a new one, all that is stored would be lost. */
function getKey(id: string) {
  const entry = `key.${id}`;
  const stored = getItem(entry, options);
  if (stored) return stored;
  const key = randomHex(16);
  // Another phone's backup may have brought a store, whose key stayed there.
  deleteMMKV(id);
  setItem(entry, key, options);
  return key;
}

/** An app that ends on the way moves everything again at its next start. */
function openOwn({ id, formerKey }: StoreOptions) {
  const ownId = `${id}.own`;
  const store = open(ownId, getKey(ownId));
  if (store.contains(IS_MOVED)) {
    if (existsMMKV(id)) deleteMMKV(id);
    return store;
  }
  const former = openFormer(id, formerKey);
  for (const key of former.getAllKeys()) store.set(key, former.getString(key) ?? '');
  store.set(IS_MOVED, true);
  // The file itself can only go while nobody has it open: at the next start.
  former.clearAll();
  return store;
}

/** Opens on first use, and tries again on the next one where that has failed. */
export function openEncryptedStore(storeOptions: StoreOptions): EncryptedStore {
  let opened: ReturnType<typeof openOwn> | undefined;
  const store = () => {
    opened ??= openOwn(storeOptions);
    return opened;
  };
  return {
    getKeys: () => store().getAllKeys(),
    getText: (key) => store().getString(key),
    set(key, text) {
      store().set(key, text);
      return true;
    },
    clearAll() {
      store().clearAll();
      store().set(IS_MOVED, true);
    },
  };
}

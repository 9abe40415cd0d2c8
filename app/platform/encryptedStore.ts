import { createMMKV } from 'react-native-mmkv';

export type EncryptedStore = {
  getText(key: string): string | undefined;
  set(key: string, text: string): void;
  clearAll(): void;
};

export function openEncryptedStore(options: { id: string; encryptionKey: string }): EncryptedStore {
  // The default cipher refuses keys of more than 16 characters.
  const store = createMMKV({ ...options, encryptionType: 'AES-256' });
  return {
    getText: (key) => store.getString(key),
    set: (key, text) => store.set(key, text),
    clearAll: () => store.clearAll(),
  };
}

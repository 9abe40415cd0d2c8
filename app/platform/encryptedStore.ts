import { createMMKV } from 'react-native-mmkv';

export type EncryptedStore = {
  getText(key: string): string | undefined;
  set(key: string, text: string): void;
  clearAll(): void;
};

export function openEncryptedStore(options: { id: string; encryptionKey: string }): EncryptedStore {
  const store = createMMKV(options);
  return {
    getText: (key) => store.getString(key),
    set: (key, text) => store.set(key, text),
    clearAll: () => store.clearAll(),
  };
}

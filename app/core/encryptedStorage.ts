import { openEncryptedStore } from '@/platform/encryptedStore';
import { settings } from '@/platform/settings';

const { storeEncryptionKey: formerKey } = settings;

/** Holds the persisted query cache. */
export const storage = openEncryptedStore({ id: 'store-mmkv-apollo-storage', formerKey });

export const AUTH_STORAGE_ID = 'store-mmkv-storage';
/** Holds the token set while the app lock is off. */
export const mmkvAuthStorage = openEncryptedStore({ id: AUTH_STORAGE_ID, formerKey });

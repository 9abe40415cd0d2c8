import type { EncryptedStore } from '@/platform/encryptedStore';

import type { StoreCache } from './cache';

const SNAPSHOT_KEY = 'apollo-cache-persist';
/** Long enough to gather a burst of answers into one write. */
const WRITE_DELAY = 1000;

/** Keeps a copy of the query cache on the device, so that the next start shows the last data. */
export function createPersistor(cache: StoreCache, store: EncryptedStore) {
  let timer: ReturnType<typeof setTimeout> | undefined;

  const cancel = () => {
    clearTimeout(timer);
    timer = undefined;
  };

  const flush = () => {
    if (timer === undefined) return;
    cancel();
    store.set(SNAPSHOT_KEY, JSON.stringify(cache.extract()));
  };

  cache.onChange = () => {
    timer ??= setTimeout(flush, WRITE_DELAY);
  };

  return {
    /** Writes what is still waiting: called when the app leaves the foreground. */
    flush,
    restore() {
      const snapshot = store.getText(SNAPSHOT_KEY);
      const data = snapshot && JSON.parse(snapshot);
      if (data && typeof data === 'object' && data.ROOT_QUERY) cache.restore(data);
    },
    purge() {
      cancel();
      store.clearAll();
    },
  };
}

export type Persistor = ReturnType<typeof createPersistor>;

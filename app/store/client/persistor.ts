import type { EncryptedStore } from '@/platform/encryptedStore';

import type { StoreCache } from './cache';

const SNAPSHOT_KEY = 'apollo-cache-persist';
/** A burst of answers is one write, after the screen that asked for them has been drawn. */
const QUIET_TIME = 1500;

type Snapshot = ReturnType<StoreCache['extract']>;

/** Only records make a snapshot: anything else would break the first read of the cache. */
function parseSnapshot(text: string | undefined): Snapshot | undefined {
  const data = text && JSON.parse(text);
  if (!data || typeof data !== 'object') return undefined;
  const isSound = Object.values(data).every((entry) => entry && typeof entry === 'object');
  return isSound && data.ROOT_QUERY ? data : undefined;
}

/** Keeps a copy of the query cache on the device, so that the next start shows the last data. */
export function createPersistor(cache: StoreCache, store: EncryptedStore) {
  let timer: ReturnType<typeof setTimeout> | undefined;

  const cancel = () => {
    clearTimeout(timer);
    timer = undefined;
  };

  function write() {
    cancel();
    try {
      store.set(SNAPSHOT_KEY, JSON.stringify(cache.extract()));
    } catch {
      // A full device costs the next start its speed, not this one its work.
    }
  }

  cache.onChange = () => {
    cancel();
    timer = setTimeout(write, QUIET_TIME);
  };

  return {
    write,
    /** Writes what is still waiting. */
    flush: () => timer !== undefined && write(),
    /** What the snapshot lacks keeps the value that the cache has. */
    restore() {
      const snapshot = parseSnapshot(store.getText(SNAPSHOT_KEY));
      if (!snapshot) return;
      const { ROOT_QUERY } = cache.extract();
      cache.restore({
        ...snapshot,
        ROOT_QUERY: { __typename: 'Query', ...ROOT_QUERY, ...snapshot.ROOT_QUERY },
      });
    },
    purge() {
      cancel();
      store.clearAll();
    },
  };
}

export type Persistor = ReturnType<typeof createPersistor>;

import type { EncryptedStore } from '@/platform/encryptedStore';

import type { StoreCache } from './cache';

const SNAPSHOT_KEY = 'apollo-cache-persist';
/** A burst of answers is one write, after the screen that asked for them has been drawn. */
const QUIET_TIME = 1500;

/** In characters. Beyond it a browser keeps nothing at all, and a phone's start takes too long. */
const LARGEST_SNAPSHOT = 4_000_000;

type Snapshot = ReturnType<StoreCache['extract']>;

/**
 * What the device kept, if it is sound. Only records make a snapshot: anything else would break the first
 * read of the cache.
 */
export function readSnapshot(store: EncryptedStore): Snapshot | undefined {
  const data = parse(store.getText(SNAPSHOT_KEY));
  if (!data || typeof data !== 'object') return undefined;
  const isSound = Object.values(data).every((entry) => entry && typeof entry === 'object');
  return isSound && data.ROOT_QUERY ? data : undefined;
}

function parse(text: string | undefined) {
  try {
    return text && JSON.parse(text);
  } catch {
    return undefined;
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** The client-only fields: the server's answers are records or lists of them. */
function withoutAnswers({ ROOT_QUERY = {} }: Snapshot) {
  const own = Object.entries(ROOT_QUERY).filter(([, value]) =>
    Array.isArray(value) ? !value.some(isRecord) : !isRecord(value),
  );
  return { ROOT_QUERY: Object.fromEntries(own) };
}

function serialize(snapshot: Snapshot) {
  const text = JSON.stringify(snapshot);
  return text.length <= LARGEST_SNAPSHOT ? text : JSON.stringify(withoutAnswers(snapshot));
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
      store.set(SNAPSHOT_KEY, serialize(cache.extract()));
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
    /** Gives up what is still waiting. */
    cancel,
    /** Writes what is still waiting. */
    flush: () => timer !== undefined && write(),
    /** What the snapshot lacks keeps the value that the cache has. */
    restore() {
      const snapshot = readSnapshot(store);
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

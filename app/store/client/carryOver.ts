import type { ApolloCache, ApolloClient } from '@apollo/client';

import { defaultLocalState, type LocalState, localStateQuery } from '@/core/localState/index';
import { getLocalCountry } from '@/core/markets';
import type { EncryptedStore } from '@/platform/encryptedStore';
import { keyValue } from '@/platform/keyValue';

import { GET_COUNTRY_CODE, GET_LATEST_APP_RATE_DATE } from '../general/queries';
import { restartOpenQueries } from '../link/openOperations';
import { cache } from './cache';
import type { Persistor } from './persistor';

/** Writes the client-only fields' defaults, with the market that the user works in. */
export function resetStore() {
  cache.writeQuery({
    query: localStateQuery,
    data: { ...defaultLocalState, countryCode: getLocalCountry().id },
  });
}

/** What survives a logout: the market, and when the user was last asked to rate the app. */
export const getValuesToPersist = (client: ApolloClient): Partial<LocalState> => ({
  ...client.readQuery({ query: GET_LATEST_APP_RATE_DATE }),
  ...client.readQuery({ query: GET_COUNTRY_CODE }),
});

export function setValuesToPersist(client: ApolloClient, valuesToPersist: Partial<LocalState>) {
  client.writeQuery({
    query: localStateQuery,
    data: { ...defaultLocalState, ...valuesToPersist },
  });
}

/**
 * Drops what the server has answered, since the same request means something else for another
 * doctor. The client-only fields stay.
 */
export function forgetAnswers({ cache: source }: ApolloClient) {
  const { ROOT_QUERY = {} } = source.extract() as { ROOT_QUERY?: Record<string, unknown> };
  const kept = ['__typename', ...Object.keys(defaultLocalState)];
  const fields = new Set(Object.keys(ROOT_QUERY).map((entry) => entry.split(/[({:]/, 1)[0] ?? ''));
  for (const fieldName of fields) {
    if (!kept.includes(fieldName)) source.evict({ id: 'ROOT_QUERY', fieldName, broadcast: false });
  }
  source.gc();
  restartOpenQueries();
}

/** The stored value where there is one, else the default, else the empty text. */
function readCarriedState(source: ApolloCache) {
  const root = (source.extract() as { ROOT_QUERY?: Record<string, unknown> }).ROOT_QUERY;
  if (!root) return {};
  return Object.fromEntries(
    Object.entries(defaultLocalState).map(([field, initial]) => [
      field,
      root[field] || initial || '',
    ]),
  );
}

/** Drops the persisted answers of an older layout; the client-only fields stay. */
export async function toPurgeAndPersist(
  persistor: Persistor,
  SCHEMA_VERSION_KEY: string,
  SCHEMA_VERSION: string,
  source: ApolloCache,
  storage: EncryptedStore,
) {
  storage.clearAll();
  const carried = readCarriedState(source);
  source.restore({});
  persistor.purge();
  await keyValue.setItem(SCHEMA_VERSION_KEY, SCHEMA_VERSION);
  source.writeQuery({ query: localStateQuery, data: carried });
}

/*
 * Builds the app's Apollo client once and hands the same one to later callers. Before the client
 * exists, the cache gets the defaults, then the device's copy on top, and is purged if the copy
 * has another layout. Operations then pass through the links in their order, while client-only
 * mutations go to the resolvers gathered from the store's folders. The client is kept in
 * `clientInstance`, and a creation under way in `creation`.
 */
import { ApolloClient, ApolloLink, HttpLink } from '@apollo/client';
import { LocalState } from '@apollo/client/local-state';

import { clientInstance } from '@/core/clientInstance';
import { storage } from '@/core/encryptedStorage';
import { SCHEMA_VERSION } from '@/core/localState/index';
import { keyValue } from '@/platform/keyValue';

import { mutationResolvers as authResolvers } from '../auth/resolvers';
import { defaultEndpointUri, defaultMarketplaceGraphQLEndpointUri } from '../environment';
import { createFreshnessLink } from '../freshness/link';
import { mutationResolvers as generalResolvers } from '../general/resolvers';
import { getAuthRestLink } from '../link/authLink';
import { bodySerializers } from '../link/bodySerializers';
import { getCustomFetch } from '../link/customFetch';
import { RestEndpointMap } from '../link/endpoints';
import { createOpenOperationsLink, NoAnswerError } from '../link/openOperations';
import { RestLink } from '../link/restLink';
import { mutationResolvers as notificationsResolvers } from '../notifications/resolvers';
import { mutationResolvers as patientsResolvers } from '../patients/resolvers';
import { typePatchers } from '../payments/typePatchers';
import { handleUnreadableAnswer } from '../response/unreadableAnswer';
import { mutationResolvers as schedulesResolvers } from '../schedules/resolvers';
import { mutationResolvers as userResolvers } from '../user/resolvers';
import { cache } from './cache';
import { resetStore, toPurgeAndPersist } from './carryOver';
import { persistor } from './persistence';

const SCHEMA_VERSION_KEY = 'apollo-schema-version';

/** The last data shows at once; a damaged or outdated copy must never keep the app from starting. */
async function handleCache() {
  try {
    const storedVersion = await keyValue.getItem(SCHEMA_VERSION_KEY);
    // The defaults go in first, because `restore` lays the snapshot over what the cache already
    // has; the other way round they would overwrite the stored values.
    resetStore();
    persistor.restore();
    // A first start has no stored version, so it comes here too: the defaults are carried over and
    // the version is written.
    if (storedVersion !== SCHEMA_VERSION) {
      await toPurgeAndPersist(persistor, SCHEMA_VERSION_KEY, SCHEMA_VERSION, cache, storage);
    }
  } catch {
    // Whatever the cache holds by now is good enough to start from.
  }
}

const graphQLFetch: typeof fetch = async (address, options) => {
  const response = await getCustomFetch(String(address), options);
  // HttpLink reads a response in any case, so a missing one has to become an error here.
  if (!response) throw new NoAnswerError();
  return response;
};

function initializeStoreClient() {
  // HttpLink passes nothing on, so it must stay last.
  const client = new ApolloClient({
    cache,
    link: ApolloLink.from([
      createOpenOperationsLink(),
      createFreshnessLink(),
      getAuthRestLink(),
      new RestLink({
        uri: defaultEndpointUri,
        fetch: getCustomFetch,
        endpoints: RestEndpointMap,
        bodySerializers,
        typePatchers,
        onUnreadable: handleUnreadableAnswer,
      }),
      new HttpLink({
        uri: defaultMarketplaceGraphQLEndpointUri,
        fetch: graphQLFetch,
        credentials: 'include',
      }),
    ]),
    localState: new LocalState({
      resolvers: {
        Mutation: {
          ...generalResolvers,
          ...notificationsResolvers,
          ...schedulesResolvers,
          ...patientsResolvers,
          ...userResolvers,
          ...authResolvers,
        },
      },
    }),
  });
  // Apollo waits for this before it refetches the open queries, so they already find the defaults.
  client.onResetStore(async () => resetStore());
  return client;
}

let creation: Promise<ApolloClient> | undefined;

/** The one client of the app, created on the first call; callers meanwhile share the creation. */
export async function getStoreClient(): Promise<ApolloClient> {
  if (clientInstance.instance) return clientInstance.instance;
  // Two calls at once get one promise, hence one client and one restoring of the cache.
  creation ??= handleCache()
    .then(() => {
      clientInstance.instance = initializeStoreClient();
      return clientInstance.instance;
    })
    .finally(() => {
      // By now the instance answers later calls. If building the client failed, the next call
      // tries again instead of getting the old error.
      creation = undefined;
    });
  return creation;
}

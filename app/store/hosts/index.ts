/*
 * Bundles the host queries, reached as `hostsStore.queries`.
 */
import * as queries from './queries';

export const hostsStore = { queries };

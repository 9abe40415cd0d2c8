/*
 * Picks Apollo's fetch policy by a document's kind and the age of its answer.
 */
import type { DocumentNode, OperationVariables, WatchQueryFetchPolicy } from '@apollo/client';

import { isOld } from './answers';
import { type Kind, kindOf } from './kinds';

const POLICIES = {
  live: 'cache-and-network',
  reference: 'cache-first',
  uncached: 'no-cache',
  local: 'cache-only',
} satisfies Record<Kind, WatchQueryFetchPolicy>;

export function getFetchPolicy(document: DocumentNode, variables?: OperationVariables) {
  const kind = kindOf(document);
  // Old reference data counts as live: the cache shows while the network is asked.
  return POLICIES[kind === 'reference' && isOld({ document, variables }) ? 'live' : kind];
}

import type { DocumentNode, OperationVariables, WatchQueryFetchPolicy } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities/internal';
import type { FieldNode, OperationDefinitionNode } from 'graphql';

import { directive, textArgument } from '../link/shape';
import { isOld } from './answers';

/** How fresh an answer must be, as the `kind` of its document's REST directive says. */
const POLICIES = {
  /** Medical and calendar data: the last answer shows while the server is asked, each time. */
  live: 'cache-and-network',
  /** What seldom changes: asked once, and again after a return to the app or a change of its subject. */
  reference: 'cache-first',
  /** What must never be kept. */
  uncached: 'no-cache',
  /** The client-only fields. */
  local: 'cache-only',
} satisfies Record<string, WatchQueryFetchPolicy>;

type Kind = keyof typeof POLICIES;

function kindOf(document: DocumentNode): Kind {
  const { selectionSet } = getMainDefinition(document) as OperationDefinitionNode;
  const [field] = selectionSet.selections as FieldNode[];
  if (!field || directive(field, 'client')) return 'local';
  const rest = directive(field, 'rest');
  // The marketplace's own documents are all about the account.
  const kind = rest ? (textArgument(rest, 'kind') ?? 'live') : 'reference';
  if (!(kind in POLICIES)) throw new Error(`No kind of data is called "${kind}"`);
  return kind as Kind;
}

export const isReference = (document: DocumentNode) => kindOf(document) === 'reference';

export const isLocal = (document: DocumentNode) => kindOf(document) === 'local';

export function getFetchPolicy(document: DocumentNode, variables?: OperationVariables) {
  const kind = kindOf(document);
  return POLICIES[kind === 'reference' && isOld(document, variables) ? 'live' : kind];
}

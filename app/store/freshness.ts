import {
  ApolloLink,
  type DocumentNode,
  type OperationVariables,
  type WatchQueryFetchPolicy,
} from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities/internal';
import type { FieldNode, OperationDefinitionNode } from 'graphql';
import { tap } from 'rxjs';

import { clientInstance } from '@/core/clientInstance';

import { restartOpenQueries } from './link/openOperations';
import { directive, textArgument } from './link/shape';

/** How fresh an answer must be, as the `kind` of its document's REST directive says. */
const POLICIES = {
  /** Medical and calendar data: the last answer shows while the server is asked, each time. */
  live: 'cache-and-network',
  /** What seldom changes: asked once, and again after a return to the app or a change of its kind. */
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

const toQuestion = (document: DocumentNode, variables: OperationVariables = {}) => {
  const { name } = getMainDefinition(document) as OperationDefinitionNode;
  return `${name?.value} ${JSON.stringify(variables)}`;
};

/** The reference data that the server has given since the start or the last refresh. */
const answered = new Set<string>();

export function getFetchPolicy(document: DocumentNode, variables?: OperationVariables) {
  const kind = kindOf(document);
  const isOld = kind === 'reference' && !answered.has(toQuestion(document, variables));
  return POLICIES[isOld ? 'live' : kind];
}

/** Asks anew for the reference data on screen, and for what has failed; for the rest when it is needed. */
export async function refreshReferenceData() {
  answered.clear();
  const queries = clientInstance.instance?.getObservableQueries('active') ?? [];
  const old = [...queries].filter(
    (query) => isReference(query.options.query) || query.getCurrentResult().error,
  );
  // What is still on its way may have been answered before the change.
  for (const name of new Set(old.map(({ queryName }) => queryName))) {
    if (name) restartOpenQueries(name);
  }
  await Promise.allSettled(old.map((query) => query.refetch()));
}

/** Notes which reference data is fresh, and which changes make it old. */
export const createFreshnessLink = () =>
  new ApolloLink((operation, forward) => {
    const { query, variables, operationType } = operation;
    if (!isReference(query)) return forward(operation);
    return forward(operation).pipe(
      tap(() => {
        if (operationType === 'query') answered.add(toQuestion(query, variables));
        else refreshReferenceData();
      }),
    );
  });

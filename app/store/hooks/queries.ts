import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import {
  useLazyQuery as useClientLazyQuery,
  useMutation as useClientMutation,
  useQuery as useClientQuery,
} from '@apollo/client/react';

import { clientInstance } from '@/core/clientInstance';

import { getFetchPolicy, isReference } from '../freshness';

/** What reads the store only shows once there is one, so no provider has to stand around it. */
const client = () => ({ client: clientInstance.instance ?? undefined });

/** How fresh an answer must be is said by its document, not by each screen. */
type Given<Options> = Options & { fetchPolicy?: never; nextFetchPolicy?: never };

type Document<Data, Variables extends OperationVariables> =
  DocumentNode | TypedDocumentNode<Data, Variables>;

/** Answers come whole or not at all: no caller asks for partial data. */
type Answer<Data, Variables extends OperationVariables> = useClientQuery.Result<
  Data,
  Variables,
  'complete' | 'empty'
>;

export function useQuery<Data = unknown, Variables extends OperationVariables = OperationVariables>(
  query: Document<Data, Variables>,
  options?: Given<useClientQuery.Options<NoInfer<Data>, NoInfer<Variables>>>,
): Answer<Data, Variables> {
  const result = useClientQuery<Data, Variables>(query, {
    ...client(),
    ...options,
    fetchPolicy: getFetchPolicy(query, options?.variables),
  } as never) as Answer<Data, Variables>;
  // Nothing waits for reference data that is only being refreshed.
  const isKnown = isReference(query) && result.data !== undefined;
  return isKnown ? { ...result, loading: false } : result;
}

export function useLazyQuery<
  Data = unknown,
  Variables extends OperationVariables = OperationVariables,
>(
  query: Document<Data, Variables>,
  options?: Given<useClientLazyQuery.Options<NoInfer<Data>, NoInfer<Variables>>>,
) {
  return useClientLazyQuery<Data, Variables>(query, {
    ...client(),
    ...options,
    fetchPolicy: getFetchPolicy(query),
  });
}

export function useMutation<
  Data = unknown,
  Variables extends OperationVariables = OperationVariables,
>(
  mutation: Document<Data, Variables>,
  options?: useClientMutation.Options<NoInfer<Data>, NoInfer<Variables>>,
) {
  const [action, result] = useClientMutation<Data, Variables>(mutation, {
    ...client(),
    ...options,
  } as never);
  return { ...result, isSuccessful: Boolean(result.data), action };
}

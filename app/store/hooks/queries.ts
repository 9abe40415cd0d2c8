import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import {
  useLazyQuery as useClientLazyQuery,
  useMutation as useClientMutation,
  useQuery as useClientQuery,
} from '@apollo/client/react';

import { clientInstance } from '@/core/clientInstance';

/** What reads the store only shows once there is one, so no provider has to stand around it. */
const client = () => ({ client: clientInstance.instance ?? undefined });

/** The cached answer shows at once, and the network's replaces it. */
const defaults = () => ({ ...client(), fetchPolicy: 'cache-and-network' }) as const;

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
  options?: useClientQuery.Options<NoInfer<Data>, NoInfer<Variables>>,
) {
  return useClientQuery<Data, Variables>(query, { ...defaults(), ...options } as never) as Answer<
    Data,
    Variables
  >;
}

export function useLazyQuery<
  Data = unknown,
  Variables extends OperationVariables = OperationVariables,
>(
  query: Document<Data, Variables>,
  options?: useClientLazyQuery.Options<NoInfer<Data>, NoInfer<Variables>>,
) {
  return useClientLazyQuery<Data, Variables>(query, { ...defaults(), ...options });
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

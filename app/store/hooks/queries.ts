import {
  type DocumentNode,
  NetworkStatus,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import {
  useLazyQuery as useClientLazyQuery,
  useMutation as useClientMutation,
  useQuery as useClientQuery,
} from '@apollo/client/react';
import { useId, useState } from 'react';

import { clientInstance } from '@/core/clientInstance';

import { isReference } from '../freshness/kinds';
import { getFetchPolicy } from '../freshness/policies';
import { useAskingAnew } from '../freshness/useAskingAnew';

/** What reads the store only shows once there is one, so no provider has to stand around it. */
const client = () => ({ client: clientInstance.instance ?? undefined });

/** How fresh an answer must be is said by its document, not by each screen. */
type Given<Options> = Options & { fetchPolicy?: never; nextFetchPolicy?: never };

/** What is on screen stays until the next answer, a failure too: it is asked for anew without a flicker. */
const notifyOnNetworkStatusChange = false;

type Document<Data, Variables extends OperationVariables> =
  DocumentNode | TypedDocumentNode<Data, Variables>;

type QueryOptions<Data, Variables extends OperationVariables> = Given<
  useClientQuery.Options<Data, Variables>
> & {
  /** How a list asks anew for what may have changed; by default the request is repeated. */
  askAnew?: (repeat: () => Promise<unknown>) => unknown;
};

/** Answers come whole or not at all: no caller asks for partial data. */
type Answer<Data, Variables extends OperationVariables> = useClientQuery.Result<
  Data,
  Variables,
  'complete' | 'empty'
>;

export function useQuery<Data = unknown, Variables extends OperationVariables = OperationVariables>(
  query: Document<Data, Variables>,
  given?: QueryOptions<NoInfer<Data>, NoInfer<Variables>>,
): Answer<Data, Variables> {
  const { askAnew, ...options } = given ?? ({} as NonNullable<typeof given>);
  const asker = useId();
  /** The client reads it at each request. */
  const [context] = useState({ asker, isQuiet: false });
  const result = useClientQuery<Data, Variables>(query, {
    ...client(),
    ...options,
    notifyOnNetworkStatusChange,
    context,
    fetchPolicy: getFetchPolicy(query, options.variables),
  } as never) as Answer<Data, Variables>;

  /** Nobody has asked for it: told, a failure would seem to speak of what the user has just done. */
  async function repeat() {
    context.isQuiet = true;
    await result.refetch().catch(() => undefined);
    context.isQuiet = false;
  }

  useAskingAnew({
    document: query,
    variables: options.variables,
    asker,
    skip: options.skip,
    isLoading: () => result.observable.getCurrentResult().loading,
    ask: () => (askAnew ? askAnew(repeat) : repeat()),
  });

  // Nothing waits for what is only being refreshed.
  const isRefreshed = isReference(query) || result.networkStatus === NetworkStatus.refetch;
  return isRefreshed && result.data !== undefined ? { ...result, loading: false } : result;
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

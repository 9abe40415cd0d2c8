import type { OperationVariables, TypedDocumentNode } from '@apollo/client';

import { useQuery } from '@/store';

import { type Outcome, useOutcome } from './useOutcome';

export interface FetchOptions<Variables> {
  variables?: Variables;
  /** While something that the request needs is still missing. */
  skip?: boolean;
  /** The request that brings it, as `useGetDoctor()`: its failure is this one's as well. */
  needs?: Omit<Outcome<unknown>, 'data'>;
  /** What to do when the answer is old; by default the request is repeated. */
  askAnew?: (repeat: () => Promise<unknown>) => unknown;
}

/** For `useOutcome`: the request itself, or while it is skipped what it waits for. */
export function useRequest<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  { variables, skip = false, needs, askAnew }: FetchOptions<Variables>,
) {
  const query = useQuery(document, { variables, skip, askAnew } as never);
  const waiting = needs ?? { loading: true, refetch: async () => undefined };
  const outcome: Outcome<Data> = skip
    ? { loading: waiting.loading, error: waiting.error, refetch: waiting.refetch }
    : { data: query.data, loading: query.loading, error: query.error, refetch: query.refetch };
  return { outcome, query };
}

interface FetchedOptions<Data, Variables, Selected> extends FetchOptions<Variables> {
  /** The part to show. Null says that there is nothing, undefined that the answer can't be used. */
  select: (data: Data) => Selected | null | undefined;
  /** By default of a list without rows. */
  isEmpty?: (selected: Selected) => boolean;
}

/** A request as `FetchedView` draws it. */
export function useFetched<Data, Variables extends OperationVariables, Selected>(
  document: TypedDocumentNode<Data, Variables>,
  { select, isEmpty, ...options }: FetchedOptions<Data, NoInfer<Variables>, Selected>,
) {
  const { outcome } = useRequest(document, options);
  return useOutcome(outcome, { question: options.variables ?? {}, select, isEmpty });
}

import type { OperationVariables, TypedDocumentNode } from '@apollo/client';

import { isNetworkError, messageOf } from '@/core/logger';

import { type FetchOptions, useRequest } from './useFetched';
import { useOutcome } from './useOutcome';

interface FreshAnswerOptions<Data, Variables, Selected>
  extends Pick<FetchOptions<Variables>, 'variables' | 'skip'> {
  select: (data: Data) => Selected | null | undefined;
  /** Without a connection the device's copy will do: the save compares it with the server's. */
  isKeptEnough?: boolean;
}

/** For forms: what the device has kept may be old, and saving it would undo what others have changed. */
export function useFreshAnswer<Data, Variables extends OperationVariables, Selected>(
  document: TypedDocumentNode<Data, Variables>,
  {
    select,
    isKeptEnough = false,
    ...options
  }: FreshAnswerOptions<Data, NoInfer<Variables>, Selected>,
) {
  const { outcome, query } = useRequest(document, options);
  const { loading, error } = outcome;
  const isUsable = !error || (isKeptEnough && isNetworkError(messageOf(error)));
  const data = !loading && isUsable ? (outcome.data ?? (query.previousData as Data)) : undefined;
  return useOutcome({ ...outcome, data }, { question: options.variables ?? {}, select });
}

import type { OperationVariables, TypedDocumentNode } from '@apollo/client';

import { useRequest } from './useFetched';
import { useOutcome } from './useOutcome';

interface FreshAnswerOptions<Data, Variables, Selected> {
  variables: Variables;
  select: (data: Data) => Selected | null | undefined;
}

/** For forms: what the device has kept may be old, and saving it would undo what others have changed. */
export function useFreshAnswer<Data, Variables extends OperationVariables, Selected>(
  document: TypedDocumentNode<Data, Variables>,
  { variables, select }: FreshAnswerOptions<Data, NoInfer<Variables>, Selected>,
) {
  const { outcome } = useRequest(document, { variables });
  const isFresh = !outcome.loading && !outcome.error;
  const data = isFresh ? outcome.data : undefined;
  return useOutcome({ ...outcome, data }, { question: variables, select });
}

import { useState } from 'react';

import { tellNetworkFailure } from '@/core/logger/networkFailure';

import type { Fetched } from './fetched';

const UNUSABLE = new Error('The server gave nothing to show');

/** What `useQuery`, `usePromise` and the hooks of the store tell of a request. */
export interface Outcome<Answer> {
  data?: Answer | null;
  loading: boolean;
  error?: unknown;
  refetch: () => Promise<unknown>;
}

interface Reading<Answer, Data> {
  /** What was asked: an earlier answer stays on screen only while this is the same. */
  question: unknown;
  /** The part to show. Null says that there is nothing, undefined that the answer can't be used. */
  select: (answer: Answer) => Data | null | undefined;
  isEmpty?: (data: Data) => boolean;
}

const isEmptyList = (data: unknown) => Array.isArray(data) && data.length === 0;

/** The last answer for the same question that can be shown. */
function useLastAnswer<Answer>(question: string, answer: Answer | undefined) {
  const [last, setLast] = useState({ question, answer });
  if (answer && last.answer !== answer) setLast({ question, answer });
  return answer ?? (last.question === question ? last.answer : undefined);
}

/** Makes of any request what `FetchedView` draws; for a document there is `useFetched`. */
export function useOutcome<Answer, Data>(
  { data: answer, loading, error, refetch }: Outcome<Answer>,
  { question, select, isEmpty = isEmptyList }: Reading<Answer, Data>,
): Fetched<Data> {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const isUsable = answer && select(answer) !== undefined;
  const shown = useLastAnswer(JSON.stringify(question), isUsable ? answer : undefined);
  const data = shown && select(shown);

  async function refresh() {
    setIsRefreshing(true);
    try {
      await refetch();
    } catch (failure) {
      // A page without any content says so itself.
      if (shown) tellNetworkFailure(failure);
    } finally {
      setIsRefreshing(false);
    }
  }

  const refreshing = { refresh, isRefreshing };
  if (data === null) return { status: 'empty', ...refreshing };
  if (data !== undefined) {
    return { status: isEmpty(data) ? 'empty' : 'ready', data, ...refreshing };
  }
  if (loading || isRefreshing) return { status: 'loading', ...refreshing };
  return { status: 'failed', failure: error ?? UNUSABLE, ...refreshing };
}

import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { isNetworkError, error as logError, messageOf } from '@/core/logger';
import { useTryingAgain } from '@/store/freshness/useTryingAgain';

import type { Outcome } from './useOutcome';

type State<Answer> = Omit<Outcome<Answer>, 'refetch'> & { key?: string };

/**
 * For what takes several requests: runs when the question is another one, once more by `refetch`, and by itself
 * until the server is reached.
 */
export function usePromise<Answer>(
  load: () => Promise<Answer> | undefined,
  question?: unknown,
): Outcome<Answer> {
  const key = JSON.stringify(question);
  const [state, setState] = useState<State<Answer>>({ key, loading: true });
  const { data, loading, error } = state.key === key ? state : { loading: true };
  const running = useRef<{ key?: string; work: Promise<void> }>(undefined);

  async function ask() {
    // An answer to an earlier question comes too late.
    const settle = (change: (now: State<Answer>) => Partial<State<Answer>>) =>
      setState((now) => (now.key === key ? { ...now, ...change(now), loading: false } : now));
    try {
      const answer = await load();
      settle(() => ({ data: answer, error: undefined }));
    } catch (failure) {
      logError({ message: messageOf(failure) });
      // One that stays is no news.
      settle((now) => ({ error: now.error ?? failure }));
    }
  }

  /** Joins what is on its way: the work may change something on the server, which twice would be too much. */
  function run() {
    const earlier = running.current;
    if (earlier && earlier.key === key) return earlier.work;
    const work = ask().finally(() => {
      if (running.current?.work === work) running.current = undefined;
    });
    running.current = { key, work };
    return work;
  }

  async function refetch() {
    setState((now) => ({ key, data: now.key === key ? now.data : undefined, loading: true }));
    await run();
  }

  const begin = useEffectEvent(refetch);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for the question
  useEffect(() => {
    begin();
  }, [key]);

  useTryingAgain(Boolean(error) && isNetworkError(messageOf(error)), run);

  return { data, loading, error, refetch };
}

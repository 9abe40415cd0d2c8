import { useEffect, useEffectEvent, useState } from 'react';

import { error as logError, messageOf } from '@/core/logger';

import type { Outcome } from './useOutcome';

type State<Answer> = Omit<Outcome<Answer>, 'refetch'> & { key?: string };

/** For what takes several requests: runs when the question is another one, and once more by `refetch`. */
export function usePromise<Answer>(
  load: () => Promise<Answer> | undefined,
  question?: unknown,
): Outcome<Answer> {
  const key = JSON.stringify(question);
  const [state, setState] = useState<State<Answer>>({ key, loading: true });
  const { data, loading, error } = state.key === key ? state : { loading: true };

  async function refetch() {
    // An answer to an earlier question comes too late.
    const settle = (next: Partial<State<Answer>>) =>
      setState((now) => (now.key === key ? { ...now, ...next, loading: false } : now));

    setState((now) => ({ key, data: now.key === key ? now.data : undefined, loading: true }));
    try {
      settle({ data: await load() });
    } catch (failure) {
      logError({ message: messageOf(failure) });
      settle({ error: failure });
    }
  }

  const begin = useEffectEvent(refetch);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for the question
  useEffect(() => {
    begin();
  }, [key]);

  return { data, loading, error, refetch };
}

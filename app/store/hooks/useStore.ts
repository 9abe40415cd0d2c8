/*
 * Keeps the loading, error and data state of one value that a loader makes with the store client.
 * An effect calls `refetch` on mounting and whenever the dependencies change in content; `refetch`
 * awaits client and loader and reports each step to the reducer. Callers get the same `refetch` to
 * reload by hand.
 */
import type { ApolloClient } from '@apollo/client';
import { equal } from '@wry/equality';
import { useEffect, useReducer, useRef } from 'react';

import { error as logError, messageOf } from '@/core/logger';

import { getStoreClient } from '../client/getStoreClient';

const actions = {
  SET_LOADING: 'SET_LOADING',
  SET_DATA: 'SET_DATA',
  SET_ERROR: 'SET_ERROR',
} as const;

export interface StoreState<Data> {
  loading: boolean;
  error: unknown;
  /**
   * Null until the first success; after a later failure it still holds the last value, beside
   * `error`.
   */
  data: Data | null;
}

type Action<Data> =
  | { type: 'SET_LOADING'; value: boolean }
  | { type: 'SET_DATA'; value: Data }
  | { type: 'SET_ERROR'; value: unknown };

/**
 * Success clears the error, but loading and failure keep the old data, so a reload doesn't empty
 * the screen.
 */
function storeReducer<Data>(state: StoreState<Data>, action: Action<Data>) {
  switch (action.type) {
    case actions.SET_LOADING:
      return { ...state, loading: action.value };
    case actions.SET_DATA:
      return { loading: false, data: action.value, error: null };
    case actions.SET_ERROR:
      return { ...state, loading: false, error: action.value };
    default:
      return state;
  }
}

/** The same list as long as its content is the same, so that an equal new record reloads nothing. */
function useStableDependencies(dependencies: readonly unknown[]) {
  const stable = useRef(dependencies);
  // Compares deeply: `[{ id: 1 }]` built anew on each drawing keeps the first array, and the
  // effect sees no change.
  if (!equal(stable.current, dependencies)) stable.current = dependencies;
  return stable.current;
}

/** For a screen that needs several calls on the client to make one value. */
export function useStore<Data>(
  loader: (store: { client: ApolloClient }) => Data | Promise<Data>,
  dependencies: readonly unknown[] = [],
) {
  const [state, dispatch] = useReducer(storeReducer<Data>, {
    loading: true,
    error: null,
    data: null,
  });

  // Passing `false` reloads without showing `loading`.
  const refetch = async (showLoading: unknown = true) => {
    dispatch({ type: actions.SET_LOADING, value: Boolean(showLoading) });
    try {
      // Awaited inside the `try`, so a client that can't start ends in `error` like a failed
      // loader.
      const client = await getStoreClient();
      dispatch({ type: actions.SET_DATA, value: await loader({ client }) });
    } catch (failure) {
      logError({ message: messageOf(failure) });
      dispatch({ type: actions.SET_ERROR, value: failure });
    }
  };

  const stable = useStableDependencies(dependencies);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the loader is new on every drawing
  useEffect(() => {
    refetch();
  }, [stable]);

  return { ...state, refetch };
}

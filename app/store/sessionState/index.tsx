/*
 * Keeps named slices of state in one jotai atom and hands them to components through a React
 * context. Reads go from the atom through `SessionProvider` to `useSessionReducer`, while writes
 * go straight to the atom in jotai's default store. The two meet only if no jotai `Provider` with
 * another store stands above `SessionProvider`.
 */
import { atom, getDefaultStore, useAtomValue } from 'jotai';
import { createContext, type ReactNode, useContext } from 'react';

import { rating } from './rating';

/**
 * A new slice needs an entry under the same key here and in `reducers`.
 */
const initialState = { [rating.namespace]: rating.initialState };
const reducers = { [rating.namespace]: rating.reducer };

type SessionState = typeof initialState;
type Namespace = keyof SessionState;

const sessionAtom = atom<SessionState>(initialState);

/** What the app remembers until it ends or the user logs out, in named slices. */
export const SessionContext = createContext<SessionState>(initialState);

export const SessionProvider = ({ children }: { children: ReactNode }) => (
  <SessionContext value={useAtomValue(sessionAtom)}>{children}</SessionContext>
);

/** `const [dispatch, { shownAlreadyInThisSession }] = useSessionReducer('rating')`. */
export function useSessionReducer<Name extends Namespace>(namespace: Name) {
  // Outside `SessionProvider` this stays at the initial state, although `dispatch` still changes
  // the atom.
  const state = useContext(SessionContext)[namespace];
  const dispatch = (action: keyof (typeof reducers)[Name], value: boolean) => {
    const reduce = reducers[namespace][action] as (
      whole: SessionState,
      given: boolean,
    ) => SessionState;
    // The updater form hands each action the latest state, so two dispatches in a row build on
    // each other.
    getDefaultStore().set(sessionAtom, (whole) => reduce(whole, value));
  };
  return [dispatch, state] as const;
}

/**
 * Reuses the starting object, which is still unchanged because the reducers copy the state instead
 * of mutating it.
 */
export const resetSessionContextState = () => getDefaultStore().set(sessionAtom, initialState);

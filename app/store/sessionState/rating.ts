/**
 * Defines the slice that holds one rating flag: its key, its starting value and its reducer. The
 * reducer gets the whole session state, not just the slice, and returns a copy in which other
 * slices keep their identity.
 */
export const namespace = 'rating';

export const actions = { SET_SHOWN_IN_SESSION: 'SET_SHOWN_IN_SESSION' } as const;

const initialState = { shownAlreadyInThisSession: false };

type WithRating = { [namespace]: typeof initialState };

export const reducer = {
  [actions.SET_SHOWN_IN_SESSION]: <State extends WithRating>(
    state: State,
    shownAlreadyInThisSession: boolean,
  ): State => ({ ...state, [namespace]: { ...state[namespace], shownAlreadyInThisSession } }),
};

/** Whether the app has asked for a rating since it started. */
export const rating = { namespace, initialState, reducer } as const;

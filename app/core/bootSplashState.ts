import { atom, getDefaultStore } from 'jotai';

/** The request: true asks the splash to fade out, false asks it to come back. */
export const hideBootSplashAtom = atom(false);
/** The fact: whether the splash is on screen. */
export const isBootSplashVisibleAtom = atom(true);

export const showBootSplash = () => getDefaultStore().set(hideBootSplashAtom, false);

/** The short delay lets the new screen be drawn before the splash uncovers it. */
export const hideBootSplash = () => {
  setTimeout(() => getDefaultStore().set(hideBootSplashAtom, true), 10);
};

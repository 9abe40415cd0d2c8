import { atom } from 'jotai';
import type { ReactElement } from 'react';

/** The toasts on screen, each under a key of its own. */
export const eventToastsAtom = atom<ReactElement[]>([]);

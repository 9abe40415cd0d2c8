import { createContext } from 'react';

/** Scrolls until what lies between two heights of the window is in view. */
export type Reveal = (top: number, bottom: number) => void;

export const RevealContext = createContext<Reveal>(() => {});

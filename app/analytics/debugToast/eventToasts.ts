/*
 * Holds the events to be drawn in an atom of jotai's default store, each for five seconds at most.
 * Every event gets a key from a counter, by which it is closed early or by its timer.
 */
import { atom, getDefaultStore } from 'jotai';

import type { EventRequest } from '../adapter';

export interface ShownEvent {
  key: number;
  event: EventRequest;
}

/** The events on screen; a host above the screens draws them. */
export const shownEventsAtom = atom<ShownEvent[]>([]);

const DURATION = 5000;
let count = 0;

export const closeEvent = (key: number) =>
  getDefaultStore().set(shownEventsAtom, (shown) => shown.filter((each) => each.key !== key));

export function showEvent(event: EventRequest) {
  const key = count++;
  getDefaultStore().set(shownEventsAtom, (shown) => [...shown, { key, event }]);
  setTimeout(() => closeEvent(key), DURATION);
}

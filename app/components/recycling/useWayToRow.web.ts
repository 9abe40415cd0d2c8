import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useRef } from 'react';

import type { WayToRow } from './keptPosition';

/** In ms, between two looks at where the list is. */
const PAUSE = 400;
/** With these the user moves it. A press doesn't: it can be the next step of the same way. */
const MOVES = ['wheel', 'touchmove'];

/** A busy browser gives up an animated scroll half-way. What has come to rest there is put at its goal. */
export function useWayToRow<Item>(list: RefObject<FlashListRef<Item> | null>): WayToRow {
  const way = useRef<{ to: number; end: AbortController }>(undefined);

  function look(to: number, end: AbortController, before?: number) {
    const goal = list.current?.getLayout(to)?.y;
    const offset = list.current?.getAbsoluteLastScrollOffset();
    if (end.signal.aborted) return;
    if (goal === undefined || offset === goal || offset === before) {
      end.abort();
      if (goal !== undefined) list.current?.scrollToOffset({ offset: goal, animated: false });
    } else {
      setTimeout(look, PAUSE, to, end, offset);
    }
  }

  return {
    scrollToRow(to) {
      way.current?.end.abort();
      const end = new AbortController();
      way.current = { to, end };
      const offset = list.current?.getLayout(to)?.y;
      if (offset !== undefined) list.current?.scrollToOffset({ offset, animated: true });
      for (const move of MOVES) {
        window.addEventListener(move, () => end.abort(), { capture: true, signal: end.signal });
      }
      setTimeout(look, PAUSE, to, end);
    },
    getGoal: () => (way.current?.end.signal.aborted ? undefined : way.current?.to),
  };
}

import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useRef } from 'react';

import type { WayToRow } from './keptPosition';

/** In ms: by then a list has come to rest. */
const LONGEST_WAY = 800;

/** Brings rows of a recycling list to its top. */
export function useWayToRow<Item>(list: RefObject<FlashListRef<Item> | null>): WayToRow {
  const way = useRef({ to: -1, until: 0 });
  return {
    scrollToRow(index) {
      way.current = { to: index, until: Date.now() + LONGEST_WAY };
      const offset = list.current?.getLayout(index)?.y;
      if (offset !== undefined) list.current?.scrollToOffset({ offset, animated: true });
    },
    getGoal: () => (Date.now() < way.current.until ? way.current.to : undefined),
  };
}

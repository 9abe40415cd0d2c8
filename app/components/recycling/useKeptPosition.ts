import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

import type { KeptPosition } from './keptPosition';
import { useWayToRow } from './useWayToRow';

/** On phones a covered screen keeps its size, and its lists their place. */
export function useKeptPosition<Item>(list: RefObject<FlashListRef<Item> | null>): KeptPosition {
  return { isHidden: false, ...useWayToRow(list) };
}

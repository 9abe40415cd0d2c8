import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

import type { KeptPosition } from './keptPosition';

/** On phones a covered screen keeps its size, and its lists their place. */
export function useKeptPosition<Item>(_list: RefObject<FlashListRef<Item> | null>): KeptPosition {
  return { isHidden: false };
}

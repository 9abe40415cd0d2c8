import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import type { KeptPosition, ListPosition } from './keptPosition';
import { useWayToRow } from './useWayToRow';

/**
 * A browser takes away a covered screen's size, and a recycling list without a size forgets where it
 * was. So it is taken out meanwhile, and starts anew from the same place.
 */
export function useKeptPosition<Item>(list: RefObject<FlashListRef<Item> | null>): KeptPosition {
  const position = useRef<ListPosition>(undefined);
  const [isHidden, setIsHidden] = useState(false);
  const [start, setStart] = useState<ListPosition>();
  const { scrollToRow, getGoal } = useWayToRow(list);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // While it is being covered, the list seems to be at its top.
    if (!list.current || nativeEvent.layoutMeasurement.height === 0) return;
    // Covered on its way to a row, it starts anew from that row.
    if (getGoal() !== undefined) return;
    const index = list.current.getFirstVisibleIndex();
    // Rows are placed below the list's header.
    const top = list.current.getFirstItemOffset() + (list.current.getLayout(index)?.y ?? 0);
    const viewOffset = nativeEvent.contentOffset.y - top;
    position.current = { initialScrollIndex: index, initialScrollIndexParams: { viewOffset } };
  }

  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    setIsHidden(nativeEvent.layout.height === 0);
    setStart(position.current);
  }

  return {
    isHidden,
    start,
    onScroll,
    onLayout,
    getGoal,
    scrollToRow(index) {
      position.current = { initialScrollIndex: index };
      scrollToRow(index);
    },
  };
}

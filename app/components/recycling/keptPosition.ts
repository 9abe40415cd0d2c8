import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import type { WayToRow } from './useWayToRow';

/** Where a recycling list starts, as its own properties. */
export interface ListPosition {
  initialScrollIndex: number;
  initialScrollIndexParams?: { viewOffset: number };
}

export interface KeptPosition extends WayToRow {
  /** Draw no list. */
  isHidden: boolean;
  start?: ListPosition;
  /** Of the list. */
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** Of the view around the list. */
  onLayout?: (event: LayoutChangeEvent) => void;
}

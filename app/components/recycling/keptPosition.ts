import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Where a recycling list starts, as its own properties. */
export interface ListPosition {
  initialScrollIndex: number;
  initialScrollIndexParams?: { viewOffset: number };
}

export interface WayToRow {
  scrollToRow: (index: number) => void;
  /** The row that the list is on its way to: what the user presses meanwhile counts from there. */
  getGoal: () => number | undefined;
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

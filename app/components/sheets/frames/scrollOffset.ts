import { createContext, type RefObject, useContext, useEffect } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** How far the list within the sheet is from its start. */
export const ListOffsetContext = createContext<RefObject<number>>({ current: 0 });

/** The `onScroll` of a list within a sheet: who scrolls back to its start must not lose the sheet. */
export function useListScroll() {
  const offset = useContext(ListOffsetContext);
  useEffect(
    () => () => {
      offset.current = 0;
    },
    [offset],
  );
  return ({ nativeEvent }: ScrollEvent) => {
    offset.current = nativeEvent.contentOffset.y;
  };
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';

import type { FetchedRows } from './fetched';

/** Runs each time that the user comes back to the screen, not when it opens. */
export function useOnReturn(action: () => unknown) {
  const hasBeenShown = useRef(false);
  const run = useEffectEvent(action);
  useFocusEffect(
    useCallback(() => {
      if (hasBeenShown.current) run();
      hasBeenShown.current = true;
    }, []),
  );
}

/**
 * Brings a list up to date when the user comes back from another screen. What it returns is told the row
 * that leads there.
 */
export function useUpdateOnReturn<Row>(list: FetchedRows<Row>) {
  const left = useRef<Row>(undefined);
  useOnReturn(() => list.update?.(left.current));
  return (row: Row) => {
    left.current = row;
  };
}

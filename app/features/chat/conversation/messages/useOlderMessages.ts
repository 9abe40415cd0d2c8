import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

import { useOnChange } from '@/core/effects';

/** In ms: by then the list has made room for the rows above. */
const SETTLING = 100;

/** Asks for older messages as long as less than a screenful of them is left above. */
export function useOlderMessages<Item>(
  list: RefObject<FlashListRef<Item> | null>,
  oldestId: number | undefined,
  onTopReached: () => void,
) {
  function look() {
    if (!list.current) return;
    const { height } = list.current.getWindowSize();
    if (height > 0 && list.current.getAbsoluteLastScrollOffset() < height) onTopReached();
  }

  useOnChange(oldestId, () => {
    const timer = setTimeout(look, SETTLING);
    return () => clearTimeout(timer);
  });

  return look;
}

import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useRef } from 'react';
import type { NativeScrollEvent } from 'react-native';

import { useOnChange } from '@/core/effects';

/** In px: so near the end still counts as the end. */
const NEAR = 40;

/** Whoever reads the latest message stays there while cards load, the keyboard opens or others write. */
export function useStickToEnd<Item>(
  list: RefObject<FlashListRef<Item> | null>,
  /** A message of one's own leads to the end from anywhere. */
  ownMessages: number,
) {
  const isAtEnd = useRef(true);
  const contentHeight = useRef(0);

  const stay = () => {
    if (isAtEnd.current) list.current?.scrollToEnd({ animated: false });
  };

  useOnChange(ownMessages, () => {
    if (!ownMessages) return;
    isAtEnd.current = true;
    stay();
  });

  return {
    stay,
    watch({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
      if (layoutMeasurement.height === 0) return;
      const hasGrown = contentSize.height !== contentHeight.current;
      contentHeight.current = contentSize.height;
      // Rows that come or grow move the list as well: only the user leaves the end.
      if (hasGrown && isAtEnd.current) stay();
      else
        isAtEnd.current = contentOffset.y + layoutMeasurement.height >= contentSize.height - NEAR;
    },
  };
}

import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useRef, useState } from 'react';
import type { NativeScrollEvent } from 'react-native';

import { useOnChange } from '@/core/effects';

/** In px: so near the end still counts as the end. */
const NEAR = 40;

interface Latest {
  /** A message of one's own leads to the end from anywhere. */
  own?: number;
  /** One of the patient's is only told of to who reads further up. */
  theirs?: number;
}

/** Whoever reads the latest message stays there while cards load, the keyboard opens or others write. */
export function useStickToEnd<Item>(
  list: RefObject<FlashListRef<Item> | null>,
  { own, theirs }: Latest,
) {
  const isAtEnd = useRef(true);
  const contentHeight = useRef(0);
  const [hasNews, setHasNews] = useState(false);

  const stay = () => {
    if (isAtEnd.current) list.current?.scrollToEnd({ animated: false });
  };

  function reach(isReached: boolean) {
    isAtEnd.current = isReached;
    if (isReached) setHasNews(false);
  }

  function goToEnd() {
    reach(true);
    stay();
  }

  useOnChange(own, () => {
    if (own) goToEnd();
  });
  useOnChange(theirs, () => setHasNews(!isAtEnd.current));

  return {
    hasNews,
    goToEnd,
    stay,
    watch({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
      if (layoutMeasurement.height === 0) return;
      const hasGrown = contentSize.height !== contentHeight.current;
      contentHeight.current = contentSize.height;
      // Rows that come or grow move the list as well: only the user leaves the end.
      if (hasGrown && isAtEnd.current) stay();
      else reach(contentOffset.y + layoutMeasurement.height >= contentSize.height - NEAR);
    },
  };
}

import type { FlashListRef } from '@shopify/flash-list';
import { useAtomValue } from 'jotai';
import { type RefObject, useEffect, useState } from 'react';

import type { AgendaItem } from '../requests/types';
import { lastEventAtom } from '../shared/atoms';
import { hasIdOf } from '../shared/lastEvent';

/** In ms: a new list first returns to its selected day several times. */
const SETTLING = 150;

/** Brings the event that was just saved into the middle of the view. */
export function useScrollToLastEvent(
  list: RefObject<FlashListRef<AgendaItem> | null>,
  items: readonly AgendaItem[],
) {
  const lastEvent = useAtomValue(lastEventAtom);
  const [isDrawn, setIsDrawn] = useState(false);

  useEffect(() => {
    if (!isDrawn || !lastEvent) return;
    const index = items.findIndex((item) => hasIdOf(lastEvent, item));
    if (index < 0) return;
    list.current?.scrollToIndex({ index, animated: true, viewPosition: 0.5 });
  }, [isDrawn, lastEvent, items, list]);

  return () => setTimeout(() => setIsDrawn(true), SETTLING);
}

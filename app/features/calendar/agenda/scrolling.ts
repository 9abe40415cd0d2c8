import type { FlashListRef } from '@shopify/flash-list';
import { getDefaultStore, useAtomValue } from 'jotai';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';

import type { AgendaItem } from '../requests/types';
import { lastEventAtom, selectedDateAtom } from '../shared/atoms';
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

/** Goes to a day that is chosen while its week is shown; a saved event has a place of its own. */
export function useScrollToSelectedDay(
  selectedDayIndex: number,
  scrollToRow: (index: number) => void,
) {
  const selectedDate = useAtomValue(selectedDateAtom);
  const shownDate = useRef(selectedDate);
  const scroll = useEffectEvent(scrollToRow);

  useEffect(() => {
    if (shownDate.current === selectedDate) return;
    shownDate.current = selectedDate;
    if (selectedDayIndex < 0 || getDefaultStore().get(lastEventAtom)) return;
    scroll(selectedDayIndex);
  }, [selectedDate, selectedDayIndex]);
}

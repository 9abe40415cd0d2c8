import type { FlashListRef } from '@shopify/flash-list';
import { getDefaultStore, useAtomValue } from 'jotai';
import { type RefObject, useEffect, useRef } from 'react';

import type { AgendaItem } from '../requests/types';
import { lastEventAtom, selectedDateAtom } from '../shared/atoms';
import { scrollToRow } from './scrollToRow';

/** Goes to a day that is chosen while its week is shown; a saved event has a place of its own. */
export function useScrollToSelectedDay(
  list: RefObject<FlashListRef<AgendaItem> | null>,
  selectedDayIndex: number,
) {
  const selectedDate = useAtomValue(selectedDateAtom);
  const shownDate = useRef(selectedDate);

  useEffect(() => {
    if (shownDate.current === selectedDate) return;
    shownDate.current = selectedDate;
    if (selectedDayIndex < 0 || getDefaultStore().get(lastEventAtom)) return;
    scrollToRow(list.current, selectedDayIndex);
  }, [selectedDate, selectedDayIndex, list]);
}

import { getDefaultStore, useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';

import { lastEventAtom, selectedDateAtom } from '../shared/atoms';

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

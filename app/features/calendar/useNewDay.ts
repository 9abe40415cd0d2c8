import { getDefaultStore } from 'jotai';
import { useEffect } from 'react';

import { isSameDay, isToday, now } from '@/core/dates';
import { onAppStateChange } from '@/platform/appState';

import { selectedDateAtom, setSelectedDate, setShouldRefresh } from './state/atoms';

/** The app stays open overnight: the next morning the calendar moves on to the new day. */
export function useNewDay() {
  useEffect(() => {
    let today = now();
    return onAppStateChange((state) => {
      if (state !== 'active' || isToday(today)) return;
      if (isSameDay(getDefaultStore().get(selectedDateAtom), today)) setSelectedDate(now());
      setShouldRefresh(true);
      today = now();
    });
  }, []);
}

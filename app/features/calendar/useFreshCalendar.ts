import { getDefaultStore } from 'jotai';
import { useEffect } from 'react';

import { isSameDay, isToday, now } from '@/core/dates';
import { onAppStateChange } from '@/platform/appState';

import { selectedDateAtom, setShouldRefresh, showPresent } from './shared/atoms';

const MINUTE = 60_000;
/** A screen that stays on overnight is looked at again from this hour on. */
const MORNING = 7;

/**
 * The app stays open for hours, and overnight: whoever comes back sees what the practice has booked
 * meanwhile, and on a new morning the new day.
 */
export function useFreshCalendar() {
  useEffect(() => {
    let today = now();
    let leftAt: number | undefined;

    function followDay() {
      if (isToday(today)) return;
      if (isSameDay(getDefaultStore().get(selectedDateAtom), today)) showPresent(MORNING);
      setShouldRefresh(true);
      today = now();
    }

    const unsubscribe = onAppStateChange((state) => {
      if (state !== 'active') {
        leftAt ??= Date.now();
        return;
      }
      if (leftAt !== undefined && Date.now() - leftAt > MINUTE) setShouldRefresh(true);
      leftAt = undefined;
      followDay();
    });
    // On a screen that nobody leaves, midnight passes without any event.
    const timer = setInterval(followDay, MINUTE);
    return () => {
      unsubscribe();
      clearInterval(timer);
    };
  }, []);
}

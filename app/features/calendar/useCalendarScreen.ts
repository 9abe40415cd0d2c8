import { useFocusEffect } from '@react-navigation/native';
import { getDefaultStore, useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';

import { useLockedForm } from '@/components/saving/useLockedForm';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { showBottomSheet } from '@/components/sheets/show';
import { isSameDay, isToday, now } from '@/core/dates';
import { onAppStateChange } from '@/platform/appState';
import { noteChange } from '@/store/freshness/changes';

import { showFirstVisitSheetAtom } from '../startGuide/shared/atoms';
import { calendarSettingsAtom, selectedDateAtom, showPresent } from './shared/atoms';
import { isListView, VIEW_MODES } from './shared/constants';
import { useDataDogTrackView } from './useTrackView';

const MINUTE = 60_000;
/** A screen that stays on overnight is looked at again from this hour on. */
const MORNING = 7;

/** The app stays open overnight: on a new morning it shows the new day. */
function useNewDays() {
  useEffect(() => {
    let today = now();

    function followDay() {
      if (isToday(today)) return;
      if (isSameDay(getDefaultStore().get(selectedDateAtom), today)) showPresent(MORNING);
      noteChange(['visits']);
      today = now();
    }

    const unsubscribe = onAppStateChange((state) => {
      if (state === 'active') followDay();
    });
    // On a screen that nobody leaves, midnight passes without any event.
    const timer = setInterval(followDay, MINUTE);
    return () => {
      unsubscribe();
      clearInterval(timer);
    };
  }, []);
}

/** Lets the calendar show the new visit first. */
const FIRST_VISIT_DELAY = 3000;

function showFirstVisitSheet() {
  const store = getDefaultStore();
  if (!store.get(showFirstVisitSheetAtom)) return;
  store.set(showFirstVisitSheetAtom, false);
  showBottomSheet({ sheetId: SHEETS_IDS.FIRST_VISIT, delay: FIRST_VISIT_DELAY });
}

/** The guided first visit ends on its return to the calendar. */
const useFirstVisitSheet = () => useFocusEffect(showFirstVisitSheet);

export function useCalendarScreen() {
  const { selectedCalendar } = useAtomValue(calendarSettingsAtom);
  const [isRefreshing, setIsRefreshing] = useState(false);
  useDataDogTrackView({ view: selectedCalendar });
  useFirstVisitSheet();
  useLockedForm();
  useNewDays();

  async function refresh() {
    setIsRefreshing(true);
    await noteChange();
    setIsRefreshing(false);
  }

  return {
    isList: isListView(selectedCalendar),
    isAllEvents: selectedCalendar === VIEW_MODES.ALL_EVENTS,
    isRefreshing,
    refresh,
  };
}

import { useFocusEffect } from '@react-navigation/native';
import { getDefaultStore, useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';

import { useLockedForm } from '@/components/saving/useLockedForm';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { showBottomSheet } from '@/components/sheets/show';
import { isSameDay, isToday, now } from '@/core/dates';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { onAppStateChange } from '@/platform/appState';
import { getStoreClient } from '@/store';

import { showFirstVisitSheetAtom } from '../startGuide/shared/atoms';
import { GET_SLOTS_AGENDA } from './requests/queries';
import {
  calendarSettingsAtom,
  selectedDateAtom,
  setShouldRefresh,
  showPresent,
} from './shared/atoms';
import { isListView, VIEW_MODES } from './shared/constants';
import { useDataDogTrackView } from './useTrackView';

const MINUTE = 60_000;
/** A screen that stays on overnight is looked at again from this hour on. */
const MORNING = 7;

/**
 * The app stays open for hours, and overnight: whoever comes back sees what the practice has booked
 * meanwhile, and on a new morning the new day.
 */
function useFreshCalendar() {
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
  useFreshCalendar();

  const isList = isListView(selectedCalendar);

  /** The timeline has a loading sign of its own. */
  async function refresh() {
    if (!isList) return setShouldRefresh(true);
    const client = await getStoreClient();
    setIsRefreshing(true);
    try {
      await client.refetchQueries({ include: [GET_SLOTS_AGENDA] });
    } catch (failure) {
      tellNetworkFailure(failure);
    } finally {
      setIsRefreshing(false);
    }
  }

  return {
    isList,
    isAllEvents: selectedCalendar === VIEW_MODES.ALL_EVENTS,
    isRefreshing,
    refresh,
  };
}

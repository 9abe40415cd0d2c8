import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { useLockedForm } from '@/components/saving/useLockedForm';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { getStoreClient } from '@/store';
import { GET_SLOTS_AGENDA } from './requests/queries';
import { calendarSettingsAtom, setShouldRefresh } from './shared/atoms';
import { isListView, VIEW_MODES } from './shared/constants';
import { useFirstVisitSheet } from './useFirstVisitSheet';
import { useFreshCalendar } from './useFreshCalendar';
import { useDataDogTrackView } from './useTrackView';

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

import { useAtomValue } from 'jotai';
import { useState } from 'react';

import { getStoreClient } from '@/store';

import { GET_CALENDAR_EVENTS, GET_SLOTS_AGENDA } from './requests/queries';
import { calendarSettingsAtom } from './state/atoms';
import { VIEW_MODES } from './state/constants';
import { useDataDogTrackView } from './useTrackView';

export function useCalendarScreen() {
  const { selectedCalendar } = useAtomValue(calendarSettingsAtom);
  const [isRefreshing, setIsRefreshing] = useState(false);
  useDataDogTrackView({ view: selectedCalendar });

  const isAllEvents = selectedCalendar === VIEW_MODES.ALL_EVENTS;
  const isList = isAllEvents || selectedCalendar === VIEW_MODES.AGENDA;

  /** Both views keep what they show; the timeline has a loading sign of its own. */
  async function refresh() {
    const client = await getStoreClient();
    setIsRefreshing(isList);
    try {
      await client.refetchQueries({ include: [isList ? GET_SLOTS_AGENDA : GET_CALENDAR_EVENTS] });
    } catch {
    } finally {
      setIsRefreshing(false);
    }
  }

  return { isList, isAllEvents, isRefreshing, refresh };
}

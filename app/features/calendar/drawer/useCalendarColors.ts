/*
 * Keeps a local copy of the colour setting, so that a change shows before the server has answered,
 * and then brings the stored profile into line.
 */
import { useState } from 'react';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { getStoreClient, useQuery } from '@/store';
import { GET_PROFILE } from '@/store/user/queries';
import { UPDATE_CALENDAR_COLORS_TYPE } from '../requests/settings';
import { setShouldRefresh } from '../state/atoms';
import type { CalendarColorsType } from '../state/constants';

/** What colours the events. The choice shows at once, and goes back when the server refuses it. */
export function useCalendarColors() {
  // Reads the profile from the cache alone and sends no request of its own.
  const { data } = useQuery(GET_PROFILE, { fetchPolicy: 'cache-only' });
  const stored = data?.getProfile?.userSettings?.calendarColorsByType;
  const [calendarColorsByType, setCalendarColorsByType] = useState(stored);

  async function changeColorsType(value: CalendarColorsType) {
    setCalendarColorsByType(value);
    const client = await getStoreClient();
    try {
      await client.mutate({
        mutation: UPDATE_CALENDAR_COLORS_TYPE,
        variables: { input: { key: 'calendarColorsByType', value } },
      });
      // The fresh profile replaces the cached one, so other readers of it get the new colours as
      // well.
      await client.query({ query: GET_PROFILE, fetchPolicy: 'network-only' });
    } catch (failure) {
      tellNetworkFailure(failure);
      const profile = client.readQuery({ query: GET_PROFILE })?.getProfile;
      setCalendarColorsByType(profile?.userSettings?.calendarColorsByType);
    }
    // Stands after the try block, so it runs on success and on failure alike.
    setShouldRefresh(true);
  }

  return { calendarColorsByType, changeColorsType };
}

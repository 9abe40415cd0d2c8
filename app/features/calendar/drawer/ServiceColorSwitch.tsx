import { useState } from 'react';

import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { getStoreClient, useQuery } from '@/store';
import { GET_PROFILE } from '@/store/user/queries';

import { UPDATE_CALENDAR_COLORS_TYPE } from '../requests/settings';
import { setShouldRefresh } from '../shared/atoms';
import { CALENDAR_COLORS_TYPE, type CalendarColorsType } from '../shared/constants';
import { SwitchRow } from './SwitchRow';

async function saveColorsType(value: CalendarColorsType) {
  const client = await getStoreClient();
  await client.mutate({
    mutation: UPDATE_CALENDAR_COLORS_TYPE,
    variables: { input: { key: 'calendarColorsByType', value } },
  });
  await client.query({ query: GET_PROFILE, fetchPolicy: 'network-only' });
}

async function readStoredType() {
  const client = await getStoreClient();
  const profile = client.readQuery({ query: GET_PROFILE })?.getProfile;
  return profile?.userSettings?.calendarColorsByType;
}

/** Quick presses are saved one after the other, so that the server keeps the last one. */
let lastSave: Promise<unknown> = Promise.resolve();

/** What colours the events. The choice shows at once, and goes back when the server refuses it. */
function useCalendarColors() {
  const { data } = useQuery(GET_PROFILE);
  const stored = data?.getProfile?.userSettings?.calendarColorsByType;
  const [calendarColorsByType, setCalendarColorsByType] = useState(stored);

  async function changeColorsType(value: CalendarColorsType) {
    setCalendarColorsByType(value);
    const save = lastSave.then(() => saveColorsType(value)).catch(tellNetworkFailure);
    lastSave = save;
    await save;
    if (save !== lastSave) return;
    setCalendarColorsByType(await readStoredType());
    setShouldRefresh(true);
  }

  return { calendarColorsByType, changeColorsType };
}

export function ServiceColorSwitch() {
  const { calendarColorsByType, changeColorsType } = useCalendarColors();

  function onValueChange(isByService: boolean) {
    trackEvent('dappAgenda', 'colorFilter');
    changeColorsType(isByService ? CALENDAR_COLORS_TYPE.SERVICE : CALENDAR_COLORS_TYPE.AGENDA);
  }

  return (
    <SwitchRow
      title={loc.t('doctor_app_calendar_menu_toggle_service_color_for_events')}
      value={calendarColorsByType === CALENDAR_COLORS_TYPE.SERVICE}
      onValueChange={onValueChange}
      testID="colors-by-service"
    />
  );
}

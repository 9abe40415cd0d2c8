/*
 * Switches the events' colours between those of the service and those of the agenda, and saves the
 * choice in the user's settings on the server.
 */
import { trackEvent } from '@/analytics';
import { useInstantSetting } from '@/components/saving/useInstantSetting';
import { loc } from '@/core/localisation';
import { useMutation, useQuery } from '@/store';
import { GET_PROFILE } from '@/store/user/queries';

import { UPDATE_CALENDAR_COLORS_TYPE } from '../requests/settings';
import { CALENDAR_COLORS_TYPE } from '../shared/constants';
import { SwitchRow } from './SwitchRow';

/** What colours the events. */
export function ServiceColorSwitch() {
  // Each step is optional, as the profile may not have arrived; the fallback to AGENDA below then
  // leaves the switch off.
  const stored = useQuery(GET_PROFILE).data?.getProfile?.userSettings?.calendarColorsByType;
  const { action: save } = useMutation(UPDATE_CALENDAR_COLORS_TYPE);
  const colors = useInstantSetting(stored ?? CALENDAR_COLORS_TYPE.AGENDA, (value) =>
    save({ variables: { input: { key: 'calendarColorsByType', value } } }),
  );

  function onValueChange(isByService: boolean) {
    trackEvent('dappAgenda', 'colorFilter');
    // The switch speaks in booleans, the setting in two named values: true becomes SERVICE, false
    // becomes AGENDA.
    colors.choose(isByService ? CALENDAR_COLORS_TYPE.SERVICE : CALENDAR_COLORS_TYPE.AGENDA);
  }

  return (
    <SwitchRow
      title={loc.t('doctor_app_calendar_menu_toggle_service_color_for_events')}
      value={colors.value === CALENDAR_COLORS_TYPE.SERVICE}
      onValueChange={onValueChange}
      testID="colors-by-service"
    />
  );
}

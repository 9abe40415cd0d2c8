import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';

import { CALENDAR_COLORS_TYPE } from '../shared/constants';
import { SwitchRow } from './SwitchRow';
import { useCalendarColors } from './useCalendarColors';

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

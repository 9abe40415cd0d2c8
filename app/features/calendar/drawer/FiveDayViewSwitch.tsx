/*
 * Turns the five-day week on or off in the shared calendarSettingsAtom and reports each change to
 * analytics.
 */
import { useAtom } from 'jotai';

import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';

import { calendarSettingsAtom } from '../shared/atoms';
import { SwitchRow } from './SwitchRow';

export function FiveDayViewSwitch() {
  const [settings, setSettings] = useAtom(calendarSettingsAtom);

  function onValueChange(showWorkWeek: boolean) {
    trackEvent('dappAgenda', 'fiveDayFilter');
    // The spread keeps the selected mode and the other settings; the switch then shows the new
    // value from the atom.
    setSettings({ ...settings, showWorkWeek });
  }

  return (
    <SwitchRow
      title={loc.t('doctor_app_calendar_menu_toggle_5_day_week')}
      value={settings.showWorkWeek}
      onValueChange={onValueChange}
      testID="five-day-week"
    />
  );
}

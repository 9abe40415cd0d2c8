/*
 * Lays out the calendar's drawer as one scrolling column: view modes, schedule filters, display
 * switches and the sharing of the profile. The component reads the settings and the schedules to
 * decide which sections appear, and hands the schedules on to their list. The switches write their
 * settings themselves. closeDrawer goes only to the view modes, so the other rows are not given a
 * way to close the drawer.
 */
import { useAtom, useAtomValue } from 'jotai';
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvDivider } from '@/design-system/QvDivider';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { useGetSchedules } from '@/store/schedules/useGetSchedules';

import { calendarSettingsAtom } from '../shared/atoms';
import { VIEW_MODES } from '../shared/constants';
import { CalendarViewsList } from './CalendarViewsList';
import { SchedulesList } from './SchedulesList';
import { ServiceColorSwitch } from './ServiceColorSwitch';
import { ShareProfile } from './ShareProfile';
import { SwitchRow } from './SwitchRow';

function FiveDayViewSwitch() {
  const [settings, setSettings] = useAtom(calendarSettingsAtom);

  function onValueChange(showWorkWeek: boolean) {
    trackEvent('dappAgenda', 'fiveDayFilter');
    // Changes showWorkWeek alone; selectedCalendar passes through the spread as it was.
    setSettings({ ...settings, showWorkWeek });
  }

  return (
    <SwitchRow
      title={loc.t('doctor_app_calendar_menu_toggle_5_day_week')}
      value={settings.showWorkWeek}
      onValueChange={onValueChange}
    />
  );
}

function Divider() {
  return (
    <>
      <QvSpacer size={2} />
      <QvDivider />
      <QvSpacer size={2} />
    </>
  );
}

export function DrawerContent({ closeDrawer }: { closeDrawer: () => void }) {
  const { selectedCalendar } = useAtomValue(calendarSettingsAtom);
  // Until there are schedules the empty default keeps their section out. A single schedule leaves
  // nothing to filter, so the section needs at least two: 1 > 1 is false, 2 > 1 is true.
  const { schedules = [] } = useGetSchedules();
  // Both week modes count, or the five-day switch would vanish while the work week is the selected
  // mode.
  const isWeek = selectedCalendar === VIEW_MODES.WEEK || selectedCalendar === VIEW_MODES.WORK_WEEK;

  return (
    <ScrollView style={styles.drawer} contentContainerStyle={styles.content}>
      <View style={styles.title}>
        <QvText type={textTypes.heading.h2SemiBold}>
          {loc.t('doctor_app_calendar_menu_header_calendars')}
        </QvText>
      </View>
      <CalendarViewsList onPressViewMode={closeDrawer} />
      {schedules.length > 1 && (
        <>
          <Divider />
          <SchedulesList schedules={schedules} />
        </>
      )}
      <Divider />
      <ServiceColorSwitch />
      {isWeek && <FiveDayViewSwitch />}
      <Divider />
      <ShareProfile />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  drawer: { flex: 1, backgroundColor: palette.white },
  content: { paddingVertical: 16 },
  title: { paddingHorizontal: 16, paddingBottom: 12 },
});

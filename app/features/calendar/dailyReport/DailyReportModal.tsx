/*
 * Lists one day's events below a centred header that holds the screen's title and that day's date.
 * The component takes no props: the day comes from the shared selectedDateAtom, and the list's
 * data come from useSlotsAgenda and are spread onto SectionList. Closing pops the screen and
 * leaves the selected day as it was.
 */
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';

import { format, LOCALE_DATE_FORMAT } from '@/core/dates';
import { loc } from '@/core/localisation';
import { Alignment } from '@/design-system/alignment';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';

import { SectionList } from '../agenda/SectionList';
import { useSlotsAgenda } from '../agenda/useSlotsAgenda';
import { selectedDateAtom } from '../shared/atoms';

/** What is booked on the calendar's selected day. */
export function DailyReportModal() {
  const selectedDate = useAtomValue(selectedDateAtom);
  // No date is passed in, only the wish for a single day with all its events; the header reads and
  // formats its date separately.
  const agenda = useSlotsAgenda({ showAllEvents: true, showOnlyOneDay: true });
  return (
    <View style={styles.screen} testID="daily-report">
      <QvHeader
        size="md"
        align={Alignment.Center}
        onClose={popScreen}
        renderContent={
          <>
            <QvText type={textTypes.heading.h3SemiBold} align={Alignment.Center}>
              {loc.t('doctor_app_calendar_view_all_events_title')}
            </QvText>
            <QvText type={textTypes.body.smallRegular} color="gray600" align={Alignment.Center}>
              {format(selectedDate, LOCALE_DATE_FORMAT)}
            </QvText>
          </>
        }
      />
      <SectionList {...agenda} isAllEventsView showOnlyEvents />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: palette.white } });

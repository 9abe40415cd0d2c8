/*
 * Draws the bar above the calendar: a menu icon, the month as a button that opens a date picker,
 * and an icon that goes to today. What it shows and what most presses do come from
 * `useCalendarHeader`, which also holds whether the picker is open; the menu press goes straight
 * to the caller. The picker is mounted only while it is open and gets its date and limits from the
 * same hook.
 */
import { StyleSheet, View } from 'react-native';

import { lazyPart } from '@/components/loading/lazyScreen';
import { loc } from '@/core/localisation';
import { Alignment } from '@/design-system/alignment';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';

import { useCalendarHeader } from './useCalendarHeader';

/**
 * The import stands inside the function, so loading the header doesn't by itself load the picker's
 * module.
 */
const DatePickerModal = lazyPart(
  async () => (await import('@/components/inputs/dates/pickerModals')).DatePickerModal,
);

interface CalendarHeaderProps {
  onPressLeftButton: () => void;
  /**
   * Runs only when today was already in view at the press on the today icon.
   */
  onRefresh: () => void;
}

export function CalendarHeader({ onPressLeftButton, onRefresh }: CalendarHeaderProps) {
  const header = useCalendarHeader({ onRefresh });
  // `isWide` follows the window's width, so turning the device can change the heading's size.
  const titleType = header.isWide ? textTypes.heading.h2SemiBold : textTypes.heading.h3SemiBold;
  return (
    <>
      <QvHeader
        size="smnew"
        align={Alignment.Left}
        renderLeft={
          <QvIcon
            name={QvIcons.ActionHamburger}
            size="md"
            offset="left"
            onPress={onPressLeftButton}
            accessibilityLabel={loc.t('doctor_app_calendar_menu_header_calendars')}
          />
        }
        renderContent={
          <Touchable onPress={header.openDatePicker} style={styles.title} testID="calendar-title">
            <View style={styles.month}>
              <QvText type={titleType} numberOfLines={1} style={styles.shrinking}>
                {header.title}
              </QvText>
              <QvIcon name={QvIcons.CaretCaret} color="gray900" />
            </View>
            {header.filterText !== '' && (
              <QvText type={textTypes.body.xSmallRegular} color="gray600" numberOfLines={1}>
                {header.filterText}
              </QvText>
            )}
          </Touchable>
        }
        renderRight={
          <QvIcon
            name={QvIcons.ActionCalendarToday}
            size="md"
            offset="right"
            onPress={header.onPressToday}
            accessibilityLabel={loc.t('hoy')}
            testID="calendar-today"
          />
        }
      />
      {header.isDatePickerVisible && (
        <DatePickerModal
          isVisible
          date={header.date}
          {...header.dateBounds}
          onConfirm={header.onConfirmDate}
          onCancel={header.closeDatePicker}
        />
      )}
    </>
  );
}

/**
 * React Native doesn't shrink children by default: without `flexShrink` on the title and on its
 * text, a long month could push the caret out instead of being cut to its one line.
 */
const styles = StyleSheet.create({
  title: { flexShrink: 1, minHeight: 44, justifyContent: 'center', paddingHorizontal: 4 },
  month: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrinking: { flexShrink: 1 },
});

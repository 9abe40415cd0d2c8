/*
 * Draws a date picker for the browser: a field to type in, a title between two arrows, and one
 * grid that shows days, months or years. `useCalendar` holds the level and the marked date, and
 * `calendarLevels` says how a level looks. The component turns the resulting dates into cells and
 * sends presses, arrow keys and page turns back to the hook. Pressing a day confirms it at once,
 * while pressing a month or year only marks it and leads one level down.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import {
  DATE_FORMAT,
  DATE_FORMAT_YYYY_MM_DD,
  format,
  getDaysName,
  LONG_DATE_FORMAT,
  now,
} from '@/core/dates';
import { loc } from '@/core/localisation';
import { getCapitalisedString } from '@/core/utils/texts';
import { QvIcon } from '@/design-system/QvIcon';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import type { PickerProps } from '../pickerProps';
import { calendarLevels, isSameCell, isWithin } from './calendarLevels';
import { PickerGrid } from './PickerGrid';
import { focusForTyping } from './pageFocus';
import { TypingFrame } from './TypingFrame';
import { useCalendar } from './useCalendar';

/** A month of days; its title leads to the months of the year and on to other years. */
export function CalendarPicker({
  date,
  onConfirm,
  minimumDate,
  maximumDate,
  ...frame
}: Omit<PickerProps, 'isVisible'>) {
  // Fixed at the first render, so a new `date` from the parent or the passing of time doesn't
  // shift the base that typed years and the kept clock time come from. `PlatformPicker` renders
  // nothing while hidden, so the next opening starts from the `date` of that moment.
  const [start] = useState(date ?? now());
  const bounds = { minimumDate, maximumDate };
  const calendar = useCalendar(start, bounds, onConfirm);
  const { level, marked } = calendar;
  const input = useRef<TextInput>(null);
  // The grid attaches this to its current cell only, so it moves along with the mark and is also
  // the cell that gets the focus on opening.
  const markedCell = useRef<View>(null);
  const rules = calendarLevels[level];

  return (
    <TypingFrame
      {...frame}
      answer={calendar}
      input={input}
      firstCell={markedCell}
      label={loc.t('day_period')}
      placeholder={format(start, DATE_FORMAT)}
    >
      <View style={styles.title}>
        <QvIcon name="caret-caret-left" onPress={() => calendar.turn(-1)} />
        <QvLink variant="secondary" emphasis="medium" onPress={calendar.goUp}>
          {getCapitalisedString(rules.getTitle(marked))}
        </QvLink>
        <QvIcon name="caret-caret-right" onPress={() => calendar.turn(1)} />
      </View>
      <View style={styles.page}>
        {level === 'day' && <WeekdayNames />}
        <PickerGrid
          cells={calendar.cells.map((cell) => ({
            text: rules.getText(cell),
            label: level === 'day' ? format(cell, LONG_DATE_FORMAT) : undefined,
            testID: `date-picker-${format(cell, DATE_FORMAT_YYYY_MM_DD)}`,
            isDisabled: !isWithin(cell, level, bounds),
            isFaint: !rules.isOnPage(cell, marked),
            isNow: isSameCell(cell, new Date(), level),
          }))}
          columns={rules.columns}
          current={calendar.current}
          currentRef={markedCell}
          onPress={calendar.press}
          onMove={calendar.move}
          onTurn={calendar.turn}
          onDigit={() => focusForTyping(input.current)}
        />
      </View>
    </TypingFrame>
  );
}

function WeekdayNames() {
  // The first name moves to the end, because the day level starts its weeks on Monday. The two
  // orders have to change together, or the names stand above the wrong columns.
  const [sunday, ...others] = getDaysName('dd');
  return (
    <View style={styles.weekdays}>
      {[...others, sunday].map((name) => (
        <QvText
          key={name}
          type={textTypes.body.xSmallRegular}
          color="gray600"
          align="center"
          style={styles.weekday}
        >
          {name}
        </QvText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // As high as a month, so that the other pages keep the card in place.
  page: { minHeight: 260 },
  weekdays: { flexDirection: 'row', paddingBottom: 4 },
  weekday: { flex: 1 },
});

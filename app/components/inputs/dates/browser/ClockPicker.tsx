/*
 * Draws a time picker for the browser: a field to type in above a grid of 24 hours and a grid of
 * minutes in steps of five. `useClock` holds the marked time, and both grids read from it and
 * write to it. Pressing an hour marks it and leads on to the minutes; pressing a minute confirms
 * the whole time.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { HOUR_24_MINUTE_FORMAT, now } from '@/core/dates';
import { loc } from '@/core/localisation';
import { QvDivider } from '@/design-system/QvDivider';

import type { PickerProps } from '../pickerProps';
import { PickerGrid } from './PickerGrid';
import { focusForTyping } from './pageFocus';
import { TypingFrame } from './TypingFrame';
import { MINUTE_STEP, useClock } from './useClock';

const COLUMNS = 6;
const hours = Array.from({ length: 24 }, (_, hour) => hour);
/**
 * Twelve cells, from 0 to 55. The handlers below turn an index back into minutes by multiplying it
 * with the step, so the cells must stay in this order without gaps.
 */
const minutes = Array.from({ length: 60 / MINUTE_STEP }, (_, index) => index * MINUTE_STEP);
const twoDigits = (value: number) => String(value).padStart(2, '0');

/** All hours and the usual minutes at a glance; any other minute can be typed. */
export function ClockPicker({
  date,
  onConfirm,
  minimumDate,
  maximumDate,
  ...frame
}: Omit<PickerProps, 'isVisible'>) {
  const [start] = useState(date ?? now());
  const clock = useClock(start, { minimumDate, maximumDate }, onConfirm);
  const input = useRef<TextInput>(null);
  const hourCell = useRef<View>(null);
  const minuteCell = useRef<View>(null);
  const startTyping = () => focusForTyping(input.current);
  // Rounded down to a cell, so that the keyboard can always reach one. At 09:32 it is 6, the cell
  // of :30, which isn't filled since 32 % 5 is 2; the right arrow then goes to (6 + 1) * 5 = 35.
  const minuteIndex = Math.floor(clock.minute / MINUTE_STEP);

  return (
    <TypingFrame
      {...frame}
      answer={clock}
      input={input}
      firstCell={hourCell}
      label={loc.t('new_time_period')}
      placeholder={HOUR_24_MINUTE_FORMAT}
    >
      <View style={styles.grids}>
        <PickerGrid
          cells={hours.map((hour) => ({
            text: twoDigits(hour),
            testID: `time-picker-hour-${twoDigits(hour)}`,
            isDisabled: !clock.isHourAllowed(hour),
          }))}
          columns={COLUMNS}
          current={clock.hour}
          currentRef={hourCell}
          onPress={(hour) => {
            // The hour alone confirms nothing. With the focus gone to the minutes, the hour grid
            // doesn't take it back when its current cell changes, as it refocuses only while the
            // focus is inside it.
            clock.setHour(hour);
            minuteCell.current?.focus();
          }}
          onMove={(count) => clock.setHour(clock.hour + count)}
          onDigit={startTyping}
        />
        <QvDivider />
        <PickerGrid
          cells={minutes.map((minute) => ({
            text: `:${twoDigits(minute)}`,
            testID: `time-picker-minute-${twoDigits(minute)}`,
            isDisabled: !clock.isMinuteAllowed(minute),
          }))}
          columns={COLUMNS}
          current={minuteIndex}
          isMarked={clock.minute % MINUTE_STEP === 0}
          currentRef={minuteCell}
          onPress={(index) => clock.chooseMinute(index * MINUTE_STEP)}
          onMove={(count) => clock.setMinute((minuteIndex + count) * MINUTE_STEP)}
          onDigit={startTyping}
        />
      </View>
    </TypingFrame>
  );
}

const styles = StyleSheet.create({ grids: { gap: 8, paddingTop: 12 } });

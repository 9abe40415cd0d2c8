/*
 * Holds the marked time and the text being typed for the clock. Grid moves replace the mark and
 * drop the text, whereas typing keeps the text and moves the mark once it reads as a time. Each
 * candidate is built on the day of `date`, so that the bounds can be checked against it.
 */
import { useState } from 'react';

import { format, HOUR_24_MINUTE_FORMAT } from '@/core/dates';

import { clampTime, type DateBounds, withTime } from '../pickedDates';
import { parseTypedTime } from './typedValues';

export const MINUTE_STEP = 5;

/** The marked time on the day of `date`, set by pointer, keys or typing. */
export function useClock(date: Date, bounds: DateBounds, onConfirm: (date: Date) => void) {
  const [marked, setMarked] = useState(date);
  const [typed, setTyped] = useState<string>();

  const [hour, minute] = [marked.getHours(), marked.getMinutes()];
  // `clampTime` returns the very same object when no bound applies, so identity is enough to tell.
  const isAllowed = (time: Date) => clampTime(time, bounds) === time;
  // Wraps around at both ends without carrying over: hour 23 + 1 becomes 0 on the same day, and
  // minute -5 becomes 55 in the same hour.
  const at = (hours: number, minutes: number) =>
    withTime(date, new Date(2000, 0, 1, (hours + 24) % 24, (minutes + 60) % 60));

  const answer = typed === undefined ? marked : parseTypedTime(typed, date);
  const canConfirm = answer !== undefined && isAllowed(answer);

  function mark(next: Date) {
    setMarked(next);
    setTyped(undefined);
  }

  return {
    hour,
    minute,
    canConfirm,
    text: typed ?? format(marked, HOUR_24_MINUTE_FORMAT),
    type(text: string) {
      setTyped(text);
      const next = parseTypedTime(text, date);
      if (next) setMarked(next);
    },
    setHour: (hours: number) => mark(at(hours, minute)),
    setMinute: (minutes: number) => mark(at(hour, minutes)),
    chooseMinute: (minutes: number) => onConfirm(at(hour, minutes)),
    confirm: () => canConfirm && onConfirm(answer),
    // Tries the first and the last minute: with a minimum of 10:30 on that day, 10:00 fails but
    // 10:59 passes, so hour 10 stays open.
    isHourAllowed: (hours: number) => isAllowed(at(hours, 0)) || isAllowed(at(hours, 59)),
    isMinuteAllowed: (minutes: number) => isAllowed(at(hour, minutes)),
  };
}

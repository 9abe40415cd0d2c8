/*
 * Holds the state of the calendar: the level shown, the marked day and the text being typed.
 * Arrows, page turns and presses above the day level all go through `mark`, which keeps the day
 * within the bounds and drops the typed text. Typing moves the mark too but keeps the text, which
 * then decides what can be confirmed.
 */
import { useState } from 'react';

import { DATE_FORMAT, format } from '@/core/dates';

import { type DateBounds, withDay } from '../pickedDates';
import {
  type CalendarLevel,
  calendarLevels,
  clampDay,
  isSameCell,
  isWithin,
} from './calendarLevels';
import { parseTypedDate } from './typedValues';

const levelAbove = { day: 'month', month: 'year', year: 'year' } as const;
const levelBelow = { day: 'day', month: 'day', year: 'month' } as const;

/** The marked day, moved by pointer, keys or typing; `onConfirm` gets it when it is chosen. */
export function useCalendar(date: Date, bounds: DateBounds, onConfirm: (date: Date) => void) {
  const [level, setLevel] = useState<CalendarLevel>('day');
  const [marked, setMarked] = useState(() => clampDay(date, bounds));
  const [typed, setTyped] = useState<string>();

  const rules = calendarLevels[level];
  const cells = rules.getCells(marked);
  const current = cells.findIndex((cell) => isSameCell(cell, marked, level));
  // Typed text outranks the mark. While it can't be read, there is no answer and confirming does
  // nothing.
  const answer = typed === undefined ? marked : parseTypedDate(typed, date);
  const canConfirm = answer !== undefined && isWithin(answer, 'day', bounds);

  function mark(next: Date) {
    setMarked(clampDay(next, bounds));
    setTyped(undefined);
  }

  function press(index: number) {
    const cell = cells[index];
    // The cell stands at noon, so `withDay` takes only its day and keeps the clock time of `date`.
    if (level === 'day' && cell) return onConfirm(withDay(date, cell));
    // The distance in cells is also the distance in months or years: pressing March (2) with
    // December (11) marked moves by -9 months.
    mark(rules.move(marked, index - current));
    setLevel(levelBelow[level]);
  }

  return {
    level,
    marked,
    cells,
    current,
    canConfirm,
    text: typed ?? format(marked, DATE_FORMAT),
    type(text: string) {
      setTyped(text);
      const next = parseTypedDate(text, date);
      // A typed day out of bounds marks the nearest allowed one, yet the answer remains what was
      // typed and can't be confirmed.
      if (next) setMarked(clampDay(next, bounds));
    },
    press,
    move: (count: number) => mark(rules.move(marked, count)),
    turn: (count: number) => mark(rules.turn(marked, count)),
    goUp: () => setLevel(levelAbove[level]),
    confirm: () => canConfirm && onConfirm(withDay(date, answer)),
  };
}

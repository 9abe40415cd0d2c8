/*
 * Runs `handleSyncIssues` on fake timers and pins its wait to the millisecond: pending one before
 * the delay, done at the delay.
 */
import { getDefaultStore } from 'jotai';

import { calendarSettingsAtom } from './atoms';
import { handleSyncIssues } from './syncIssues';

jest.useFakeTimers();

// The agenda has a delay of its own, so the 300 is ignored; the day view yields 0 and falls back
// to it.
test.each([
  ['agenda', 300, 2500],
  ['day', 300, 300],
] as const)(
  'in the %s view, with %s as the fallback, a change waits %i ms',
  async (view, fallback, delay) => {
    getDefaultStore().set(calendarSettingsAtom, { selectedCalendar: view, showWorkWeek: false });
    const isDone = jest.fn();
    handleSyncIssues(fallback).then(isDone);
    await jest.advanceTimersByTimeAsync(delay - 1);
    expect(isDone).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(isDone).toHaveBeenCalled();
  },
);

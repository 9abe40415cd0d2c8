/*
 * Checks the rule for confirming a no-show by changing one field of a visit at a time.
 */
import { getIsAttendanceCancelationWithConfirmation } from './attendance';

// With noon fixed, an end at noon the day before is exactly one day old, which is already too
// late.
jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00') });

/**
 * Meets every condition, so each false case below fails through its own change alone.
 */
const booked = {
  end: '2026-03-10T10:00:00',
  attendance: 0,
  noShowIsReported: false,
  scheduledBy: 1,
};

test.each([
  ['booked by the patient, over for two hours', {}, true],
  ['marked as visited before', { attendance: 1 }, true],
  ['over for a day', { end: '2026-03-09T12:00:00' }, false],
  ['not over yet', { end: '2026-03-10T12:10:00' }, false],
  ['reported before', { noShowIsReported: true }, false],
  ['marked as missed before', { attendance: 2 }, false],
  ['booked by the practice', { scheduledBy: 0 }, false],
])('a no-show is confirmed first of a visit that was %s: %s', (_, visit, expected) => {
  expect(getIsAttendanceCancelationWithConfirmation({ ...booked, ...visit })).toBe(expected);
});

/*
 * Checks the wording of an average reply time at the edges where hours and days round up.
 */
import { setupLocale } from '@/core/localisation';

import { getAverageReplyTime } from './replyTime';

const HOUR = 3_600_000;

test.each([
  [0, "We don't have enough data"],
  [1, '1 hour'],
  [HOUR + 1, '2 hours'],
  [24 * HOUR, '24 hours'],
  [24 * HOUR + 1, '2 days'],
])('an average of %i ms', async (milliseconds, expected) => {
  // The expected words come from loc, which needs its locale first.
  await setupLocale();
  expect(getAverageReplyTime(milliseconds)).toBe(expected);
});

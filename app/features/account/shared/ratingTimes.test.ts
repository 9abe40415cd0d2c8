/*
 * Checks the waiting times at their edges: for each kind of last answer, one moment just short of
 * the limit and one exactly on it. The table passes the current time in, so its results don't
 * depend on the clock.
 */
import { getShouldShowRating } from './ratingTimes';

const JANUARY = '2026-01-15T10:00:00.000Z';

test.each([
  ['never answered, an hour old', { hasJustLoggedIn: true }, '2026-01-15T11:59:00Z', false],
  ['never answered, two hours old', { hasJustLoggedIn: true }, '2026-01-15T12:00:00Z', true],
  ['praised, before six months', { wasPositive: true }, '2026-07-14T10:00:00Z', false],
  ['praised, after six months', { wasPositive: true }, '2026-07-15T10:00:00Z', true],
  ['criticised, before a month', { wasPositive: false }, '2026-02-14T10:00:00Z', false],
  ['criticised, after a month', { wasPositive: false }, '2026-02-15T10:00:00Z', true],
])('%s', (_, last, now, isAsked) => {
  expect(getShouldShowRating({ latestAppRateDate: JANUARY, ...last }, new Date(now))).toBe(isAsked);
});

// The missing date decides before hasJustLoggedIn is looked at.
test('without a known date nobody is asked', () => {
  expect(getShouldShowRating({ hasJustLoggedIn: true })).toBe(false);
});

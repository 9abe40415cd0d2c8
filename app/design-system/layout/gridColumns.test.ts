/*
 * Checks breakpoints and width shares together, with 410 and 411 on either side of a threshold.
 */
import { breakPoints } from '../spacing';
import { getBreakPoint, getWidthShare } from './gridColumns';

// Six of eight columns give 0.75 and six of ten give 0.6; grids of six or fewer give 1.
test.each([
  [360, 'xs', 1],
  [410, 'xs', 1],
  [411, 'sm', 1],
  [568, 'md', 1],
  [800, 'lg', 0.75],
  [1279, 'xl', 0.6],
  [2000, 'xxl', 0.5],
])('a window of %i px is %s, and six columns take %d of it', (width, name, share) => {
  const breakPoint = getBreakPoint(width);
  expect(breakPoint).toBe(name);
  expect(getWidthShare(6, breakPoints[breakPoint].columns)).toBe(share);
});

/*
 * Leads from the window's width to a breakpoint and on to its column count.
 */
import { useWindowDimensions } from 'react-native';

import { type BreakPoint, breakPoints, layout } from '../spacing';
import { getKeys } from '../utilities';

export function getBreakPoint(windowWidth: number): BreakPoint {
  // Takes the last name that fits, so `layout` must list its widths in ascending order; a window
  // below them all is 'xs'.
  return getKeys(layout).findLast((name) => layout[name] <= windowWidth) ?? 'xs';
}

/** The share of the window that a number of grid columns takes. */
export function getWidthShare(columnSpan: number, columns: number): number {
  // Six columns of a grid of four would be 1.5 and are held at 1.
  return Math.min(columnSpan / columns, 1);
}

export function useScreenSizeBreakpoint(): BreakPoint {
  return getBreakPoint(useWindowDimensions().width);
}

export function useNumberOfColumns(): number {
  return breakPoints[useScreenSizeBreakpoint()].columns;
}

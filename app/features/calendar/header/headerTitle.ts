/*
 * Turns a date into the calendar's heading, capitalised because some languages write months in
 * lower case.
 */
import { type DateInput, format, MONTH_FORMAT, MONTH_YEAR_FORMAT } from '@/core/dates';
import { getCapitalisedString } from '@/core/utils/texts';

const SMALL_WIDTH = 375;
const SMALL_HEIGHT = 667;

/**
 * Height counts only when it is given; the title passes the width alone, so 390 gets the long
 * form.
 */
const getIsSmallDevice = ({ width, height }: { width: number; height?: number }) =>
  width <= SMALL_WIDTH || (height !== undefined && height <= SMALL_HEIGHT);

/** The month, with a two-digit year where there is little room. */
export const getCalendarHeaderTitle = (date: DateInput, width: number) =>
  getCapitalisedString(
    format(date, getIsSmallDevice({ width }) ? MONTH_FORMAT : MONTH_YEAR_FORMAT),
  );

import type * as GridUtilities from '@howljs/calendar-kit/lib/typescript/utils/utils';

const utilities: typeof GridUtilities = require('@howljs/calendar-kit/lib/module/utils/utils');

export const { calculateSlots, clampValues, findNearestNumber } = utilities;

/** Without the dates' library: the grid begins with four years of days. */
const beginningOf = (time: number) => new Date(time).setHours(0, 0, 0, 0);

/**
 * The grid counts its days on from one another. Where the clocks go forward at midnight, a day begins
 * at one o'clock; all after it would too, and be without their events.
 */
export const prepareCalendarRange: typeof GridUtilities.prepareCalendarRange = (options) => {
  const range = utilities.prepareCalendarRange(options);
  const days = Object.values(range.visibleDates).map((day) => ({
    ...day,
    unix: beginningOf(day.unix),
  }));
  return {
    ...range,
    visibleDates: Object.fromEntries(days.map((day) => [day.unix, day])),
    visibleDatesArray: range.visibleDatesArray.map(beginningOf),
  };
};

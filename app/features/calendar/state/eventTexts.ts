/*
 * Turns an event's start and optional end into two texts, its day and its hours.
 */
import { type DateInput, format, LONG_DATE_FORMAT, SHORT_HOUR_MINUTE_FORMAT } from '@/core/dates';
import { getCapitalisedString } from '@/core/utils/texts';

/** The long date of an event and its hours, as in "9:05 - 10:00". */
export function getEventDateText({ start, end }: { start: DateInput; end?: DateInput | null }) {
  // With a null, undefined or empty end, the start stands alone, without a dash.
  const hours = [start, end].filter((date) => date !== undefined && date !== null && date !== '');
  return {
    dateText: getCapitalisedString(format(start, LONG_DATE_FORMAT)),
    hourText: hours.map((date) => format(date as DateInput, SHORT_HOUR_MINUTE_FORMAT)).join(' - '),
  };
}

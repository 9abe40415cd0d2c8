import { format, isSameDay, SHORT_DATE_FORMAT, SHORT_HOUR_MINUTE_FORMAT } from '@/core/dates';

interface Times {
  start?: string | null;
  end?: string | null;
}

/** Only a range over midnight names its days. */
const getDateFormat = ({ start, end }: Times) =>
  !start || !end || isSameDay(start, end) ? SHORT_HOUR_MINUTE_FORMAT : SHORT_DATE_FORMAT;

/** "9:00 - 9:30"; an event without an end shows its start alone. */
export function getTimeSlotRange({ start, end }: Times): string {
  const pattern = getDateFormat({ start, end });
  return [start, end].flatMap((date) => (date ? [format(date, pattern)] : [])).join(' - ');
}

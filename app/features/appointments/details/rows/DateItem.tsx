/*
 * Turns a visit's start and end into one row: the long date as title, the hours below it.
 */
import { format, LONG_DATE_FORMAT, SHORT_HOUR_MINUTE_FORMAT } from '@/core/dates';
import { getCapitalisedString } from '@/core/utils/texts';

import { DetailsItem } from './DetailsItem';

/** The day and the hours, as in "9:00 - 9:30". */
export function DateItem({ start, end }: { start?: string | null; end?: string | null }) {
  if (!start) return null;
  // A missing end is dropped before the join, so a visit from 9:00 without one reads "9:00", with
  // no dash.
  const hours = [start, end].flatMap((time) =>
    time ? [format(time, SHORT_HOUR_MINUTE_FORMAT)] : [],
  );
  return (
    <DetailsItem
      icon="action-alarm-clock"
      title={getCapitalisedString(format(start, LONG_DATE_FORMAT))}
      lines={[hours.join(' - ')]}
    />
  );
}

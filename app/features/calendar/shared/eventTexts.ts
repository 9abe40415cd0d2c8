import { format, LONG_DATE_FORMAT } from '@/core/dates';
import { getCapitalisedString } from '@/core/utils/texts';

import { getTimeSlotRange } from '../slots/timeRange';

interface EventTimes {
  start: string;
  end?: string | null;
}

/** The long date of an event and its hours as its row shows them, as in "9:05 - 10:00". */
export const getEventDateText = ({ start, end }: EventTimes) => ({
  dateText: getCapitalisedString(format(start, LONG_DATE_FORMAT)),
  hourText: getTimeSlotRange({ start, end }),
});

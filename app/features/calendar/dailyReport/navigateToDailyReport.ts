import { addDays } from '@/core/dates';
import { openScreenWithPush } from '@/navigation';
import { unlessUnsaved } from '@/navigation/leaving';
import { DAILY_REPORT_MODAL_SCREEN_KEY, SCREEN_KEY_CALENDAR } from '@/navigation/screens/shell';

import { setSelectedDate } from '../shared/atoms';

/** Lets the calendar arrive before the report covers it. */
const CALENDAR_ARRIVAL = 700;

/** Tomorrow's report, over the calendar that shows tomorrow too; over a half-filled form where one is open. */
export function navigateToDailyReport() {
  const isShown = unlessUnsaved(() => openScreenWithPush(SCREEN_KEY_CALENDAR));
  if (!isShown) return openScreenWithPush(DAILY_REPORT_MODAL_SCREEN_KEY);
  setSelectedDate(addDays(new Date(), 1));
  setTimeout(() => openScreenWithPush(DAILY_REPORT_MODAL_SCREEN_KEY), CALENDAR_ARRIVAL);
}

import { addDays } from '@/core/dates';
import { openScreenWithPush } from '@/shell/navigation';
import { SCREEN_KEY_CALENDAR } from '@/shell/screenKeys';

import { setSelectedDate } from '../state/atoms';
import { DAILY_REPORT_MODAL_SCREEN_KEY } from './screenKey';

/** Lets the calendar arrive before the report covers it. */
const CALENDAR_ARRIVAL = 700;

/** Tomorrow's report, over the calendar that shows tomorrow too. */
export function navigateToDailyReport() {
  setSelectedDate(addDays(new Date(), 1));
  openScreenWithPush(SCREEN_KEY_CALENDAR);
  setTimeout(() => openScreenWithPush(DAILY_REPORT_MODAL_SCREEN_KEY), CALENDAR_ARRIVAL);
}

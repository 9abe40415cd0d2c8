import { addDays } from '@/core/dates';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_CALENDAR } from '@/navigation/screenKeys';

import { setSelectedDate } from '../shared/atoms';
import { DAILY_REPORT_MODAL_SCREEN_KEY } from './screenKey';

/** Lets the calendar arrive before the report covers it. */
const CALENDAR_ARRIVAL = 700;

/** Tomorrow's report, over the calendar that shows tomorrow too. */
export function navigateToDailyReport() {
  setSelectedDate(addDays(new Date(), 1));
  openScreenWithPush(SCREEN_KEY_CALENDAR);
  setTimeout(() => openScreenWithPush(DAILY_REPORT_MODAL_SCREEN_KEY), CALENDAR_ARRIVAL);
}

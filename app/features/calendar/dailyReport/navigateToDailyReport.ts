import { addDays } from '@/core/dates';
import { openScreenWithPush } from '@/navigation';
import { askBeforeLeaving } from '@/navigation/openFromOutside';
import { DAILY_REPORT_MODAL_SCREEN_KEY, SCREEN_KEY_CALENDAR } from '@/navigation/screens/shell';

import { setSelectedDate } from '../shared/atoms';

/** Lets the calendar arrive before the report covers it. */
const CALENDAR_ARRIVAL = 700;

/** Tomorrow's report, over the calendar that shows tomorrow too. */
export function navigateToDailyReport() {
  askBeforeLeaving(SCREEN_KEY_CALENDAR, () => {
    setSelectedDate(addDays(new Date(), 1));
    openScreenWithPush(SCREEN_KEY_CALENDAR);
    setTimeout(() => openScreenWithPush(DAILY_REPORT_MODAL_SCREEN_KEY), CALENDAR_ARRIVAL);
  });
}

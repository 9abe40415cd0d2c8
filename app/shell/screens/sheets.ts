import { SHEETS_IDS } from '@/components/sheets/ids';
import type { SheetTable } from '@/components/sheets/registry';

/** The features' bottom sheets: `[SHEETS_IDS.NAME]: async () => (await import('...')).TheSheet`. */
export const featureSheets: SheetTable = {
  [SHEETS_IDS.BLOCK]: async () =>
    (await import('@/features/calendar/events/blocks/BlockSheet')).BlockSheet,
  [SHEETS_IDS.HOLIDAY]: async () =>
    (await import('@/features/calendar/events/holidays/HolidaySheet')).HolidaySheet,
  [SHEETS_IDS.REMINDER]: async () =>
    (await import('@/features/calendar/events/reminders/ReminderSheet')).ReminderSheet,
  [SHEETS_IDS.SCHEDULE_PAYMENT_SETTINGS]: async () =>
    (await import('@/features/account/payments/SchedulePaymentSheet')).SchedulePaymentSheet,
  [SHEETS_IDS.OPINIONS_FILTERS]: async () =>
    (await import('@/features/reviews/FiltersSheet')).FiltersSheet,
};

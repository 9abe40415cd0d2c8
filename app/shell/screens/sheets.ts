import { registerSheets, SHEETS_IDS } from '@/components/sheets';

/** The features' bottom sheets: `[SHEETS_IDS.NAME]: async () => (await import('...')).TheSheet`. */
registerSheets({
  [SHEETS_IDS.BLOCK]: async () =>
    (await import('@/features/calendar/events/blocks/BlockSheet')).BlockSheet,
  [SHEETS_IDS.HOLIDAY]: async () =>
    (await import('@/features/calendar/events/holidays/HolidaySheet')).HolidaySheet,
  [SHEETS_IDS.REMINDER]: async () =>
    (await import('@/features/calendar/events/reminders/ReminderSheet')).ReminderSheet,
});

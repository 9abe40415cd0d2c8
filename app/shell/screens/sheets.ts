/*
 * Maps sheet ids to functions that import the sheet when it is called for, so that registering a
 * sheet doesn't load its feature.
 */
import { SHEETS_IDS } from '@/components/sheets/ids';
import type { SheetTable } from '@/components/sheets/registry';

/**
 * Five sheets below share this module. A module is evaluated once, so after the first of them the
 * others only pick their export.
 */
const guideSheets = () => import('@/features/startGuide/sheets/sheets');

/** The features' bottom sheets: `[SHEETS_IDS.NAME]: async () => (await import('...')).TheSheet`. */
export const featureSheets: SheetTable = {
  [SHEETS_IDS.BLOCK]: async () =>
    (await import('@/features/calendar/events/blocks/BlockSheet')).BlockSheet,
  [SHEETS_IDS.HOLIDAY]: async () =>
    (await import('@/features/calendar/events/holidays/HolidaySheet')).HolidaySheet,
  // An opened 'reminder-alert' message shows this sheet too, with a numeric id and
  // shouldNavigateToCalendar in its payload.
  [SHEETS_IDS.REMINDER]: async () =>
    (await import('@/features/calendar/events/reminders/ReminderSheet')).ReminderSheet,
  [SHEETS_IDS.RENAME_FILE]: async () =>
    (await import('@/features/patients/page/files/RenameSheet')).RenameSheet,
  [SHEETS_IDS.SCHEDULE_PAYMENT_SETTINGS]: async () =>
    (await import('@/features/account/payments/SchedulePaymentSheet')).SchedulePaymentSheet,
  [SHEETS_IDS.RATE_APP]: async () => (await import('@/features/account/RateSheet')).RateSheet,
  [SHEETS_IDS.OPINIONS_FILTERS]: async () =>
    (await import('@/features/reviews/FiltersSheet')).FiltersSheet,
  [SHEETS_IDS.VISIT_DETAILS]: async () => (await guideSheets()).VisitDetailsSheet,
  [SHEETS_IDS.FIRST_VISIT]: async () => (await guideSheets()).FirstVisitSheet,
  [SHEETS_IDS.PATIENT_DETAILS]: async () => (await guideSheets()).PatientDetailsSheet,
  [SHEETS_IDS.NEW_PATIENT]: async () => (await guideSheets()).NewPatientSheet,
  [SHEETS_IDS.IMPORT_CONTACTS]: async () => (await guideSheets()).ImportContactsSheet,
};

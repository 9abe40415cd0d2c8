export const SHEETS_IDS = {
  TEXT_ONLY_SHEET: 'TEXT_ONLY_BOTTOM_SHEET_KEY',
  VISIT_DETAILS: 'VISIT_DETAILS',
  FIRST_VISIT: 'FIRST_VISIT',
  NEW_PATIENT: 'NEW_PATIENT',
  PATIENT_DETAILS: 'PATIENT_DETAILS',
  IMPORT_CONTACTS: 'IMPORT_CONTACTS',
  BLOCK: 'BLOCK',
  HOLIDAY: 'HOLIDAY',
  APPOINTMENT: 'APPOINTMENT',
  OPINIONS_FILTERS: 'OPINIONS_FILTERS',
  RATE_APP: 'RATE_APP',
  REMINDER: 'REMINDER',
  RENAME_FILE: 'RENAME_FILE',
  OPINION_HELP: 'OPINION_HELP',
  SCHEDULE_PAYMENT_SETTINGS: 'SCHEDULE_PAYMENT_SETTINGS',
} as const;

export type SheetId = (typeof SHEETS_IDS)[keyof typeof SHEETS_IDS];

/**
 * What each sheet is shown with. A feature adds its own beside the sheet:
 * `declare module '@/components/sheets/ids' { interface SheetPayloads { BLOCK: BlockPayload } }`
 */
export interface SheetPayloads {
  [SHEETS_IDS.TEXT_ONLY_SHEET]: { title?: string; content?: string };
}

export type PayloadOf<Id extends SheetId> = Id extends keyof SheetPayloads
  ? SheetPayloads[Id]
  : undefined;

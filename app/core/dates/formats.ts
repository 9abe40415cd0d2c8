/**
 * Day.js patterns for showing and sending dates. Those made of LT or ll take their order from the
 * locale. The others are partly reworded for each language by text rules in wording.ts, so a
 * pattern that is spelt differently here may stop matching them.
 */
export const DEFAULT_CALENDAR_FORMAT = 'DD MMM YYYY, LT';
/** A 12-hour clock without its marker. */
export const HOUR_24_MINUTE_FORMAT = 'HH:mm';
/**
 * Matched literally by the dotted rule: German, Czech, Polish and Turkish print 04.05.2026 instead
 * of 04/05/2026.
 */
export const DATE_FORMAT = 'DD/MM/YYYY';
export const MONTH_YEAR_FORMAT = 'MMMM YYYY';
export const DATE_FORMAT_YYYY_MM_DD = 'YYYY-MM-DD';
export const DATE_FORMAT_DAY = 'DD';
export const DATE_FORMAT_DAY_TEXT = 'dddd';
export const DATE_FORMAT_DAY_TEXT_SHORT = 'ddd';
export const MONTH_FORMAT = 'MMMM YY';
export const LONG_DATE_NO_YEAR_FORMAT = 'dddd, D MMMM';
export const LONG_DATE_FORMAT = 'dddd, D MMMM YYYY';
export const SHORT_HOUR_MINUTE_FORMAT = 'H:mm';
export const SHORT_DATE_FORMAT = 'DD-MM-YYYY H:mm';
/** Local wall time without an offset. */
export const TIMEZONE_SAFE_ISO_FORMAT = 'YYYY-MM-DDTHH:mm:ss';
/** Ends in hundredths of a second. */
export const FILE_DATE_FORMAT = 'DD-MM-YYYY HH.mm.SS';
export const SHORT_FILE_DATE_FORMAT = 'DD-MM-YYYY HH:mm';
export const LOCAL_TIME_FORMAT = 'LT';
export const LOCALE_DATE_FORMAT = 'll';
export const APPOINTMENT_HOUR = 'HH:mm • dddd, DD.MM.YYYY';
export const APPOINTMENT_DATE_TIME_FORMAT = 'YYYY-MM-DDTHH:mm';
export const SHORTENED_DAY_FORMAT = 'ddd, DD/MM/YYYY';

/*
 * Sets up Day.js with its plugins and passes it on. Code that imports dayjs from here is sure to
 * find the plugins in place.
 */
import dayjs from 'dayjs';
import calendar from 'dayjs/plugin/calendar';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import utc from 'dayjs/plugin/utc';

import { wording } from './wording';

// Plugins extend the same library object in this order, so a later one can wrap methods that an
// earlier one installed.
dayjs.extend(utc);
dayjs.extend(customParseFormat);
dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);
dayjs.extend(calendar);
dayjs.extend(wording);

/** Texts are ISO 8601; numbers are ms since the epoch. */
export type DateInput = Date | dayjs.Dayjs | string | number;
export type LibraryDate = dayjs.Dayjs;

export { dayjs };

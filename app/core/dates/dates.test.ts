/*
 * Checks the date helpers against exact texts: the choice of locale, the bounds of a week,
 * formatting, parsing, the calendar wording and the forms used in eight cultures. The order
 * matters, because the last table changes the locale for the whole library and doesn't set it
 * back; the tests that expect English wording stand before it.
 */
import {
  calendar,
  FILE_DATE_FORMAT,
  firstDay,
  format,
  getDateFormat,
  getIsoWeek,
  isSameWeek,
  LOCALE_DATE_FORMAT,
  LONG_DATE_FORMAT,
  lastDay,
  MONTH_YEAR_FORMAT,
  newDate,
  numberDay,
  parse,
} from '.';
import { loadDateLocale } from './dateLocale';
import { applyDateLocale, dateLocaleOf } from './dateLocales';
import { dayjs } from './dayjs';

/**
 * Prints local time without an offset, so the expectations don't depend on the machine's time
 * zone.
 */
const iso = (date: Date | dayjs.Dayjs) => dayjs(date).format('YYYY-MM-DDTHH:mm:ss.SSS');

// 'en-US' has no entry of its own and falls back to 'en-gb', and 'es-AR' is cut to 'es'. 'pt-BR'
// is matched whole, before the cut would make it 'pt'.
test.each([
  ['en-US', 'en-gb'],
  ['es-AR', 'es'],
  ['pt-BR', 'pt-br'],
  ['pt-PT', 'pt'],
  ['cs-CZ', 'cs'],
])('%s writes dates like %s', (culture, locale) => {
  expect(dateLocaleOf(culture)).toBe(locale);
});

// 10 March 2024 is a Sunday and 4 March the Monday before it, so a week that started on Sunday
// would fail here.
test('weeks run from Monday to Sunday', () => {
  expect(iso(firstDay('2024-03-10'))).toBe('2024-03-04T00:00:00.000');
  expect(iso(lastDay('2024-03-04'))).toBe('2024-03-10T23:59:59.999');
  expect(isSameWeek('2024-03-04', '2024-03-10')).toBe(true);
  // The same Sunday is 7 to getIsoWeek and 0 to numberDay.
  expect([getIsoWeek('2024-03-10'), numberDay('2024-03-10')]).toEqual([7, 0]);
});

// In the first row 87 comes from the fraction .870 and not from the 9 seconds. In the last,
// brackets keep SS as plain text while SSS becomes 000.
test.each([
  ['2024-03-01T14:05:09.870', FILE_DATE_FORMAT, '01-03-2024 14.05.87'],
  ['2024-03-01T14:05', 'lll', '1 Mar 2024 14:05'],
  ['2024-03-01T14:05', '[SS] SSS', 'SS 000'],
])('%s as %s is %s', (date, pattern, text) => {
  expect(format(date, pattern)).toBe(text);
});

test('texts are read by their pattern', () => {
  // A text with just a time takes today's date. Comparing to the minute leaves out the current
  // seconds, which dayjs() brings along.
  expect(newDate('23:59', 'HH:mm').isSame(dayjs().hour(23).minute(59), 'minute')).toBe(true);
  // The day comes from the first argument and the time from the second, whose own date is ignored.
  expect(iso(parse('2024-03-01', '2020-01-01T08:15:30'))).toBe('2024-03-01T08:15:30.000');
});

test('today is named in the calendar text', () => {
  // Sets the time but keeps the real date, as "Today" depends on the clock.
  const now = dayjs().hour(14).minute(5);
  expect(calendar(now)).toBe('Today, 14:05');
  expect(calendar('2024-03-01T14:05')).toBe('01 Mar 2024, 14:05');
});

// 6 May 2026 is a Wednesday in the week from Monday the 4th to Sunday the 10th. After the culture
// come the long date, the weekday with day and month, the month with year, the medium date and the
// range of days.
test.each([
  ['en-US', 'Wednesday, 6 May 2026', 'Wednesday, 06 May', 'May 2026', '6 May 2026', '4 - 10 May'],
  [
    'de-DE',
    'Mittwoch, 6. Mai 2026',
    'Mittwoch, 06. Mai',
    'Mai 2026',
    '6. Mai 2026',
    '4. - 10. Mai',
  ],
  [
    'es-MX',
    'miércoles, 6 de mayo de 2026',
    'miércoles, 06 de mayo',
    'mayo de 2026',
    '6 may 2026',
    '4 - 10 may',
  ],
  [
    'pt-BR',
    'quarta-feira, 6 de maio de 2026',
    'quarta-feira, 06 de maio',
    'maio de 2026',
    '6 de mai de 2026',
    '4 - 10 de mai',
  ],
  [
    'it-IT',
    'mercoledì 6 maggio 2026',
    'mercoledì 06 maggio',
    'maggio 2026',
    '6 mag 2026',
    '4 - 10 mag',
  ],
  ['pl-PL', 'środa, 6 maja 2026', 'środa, 06 maja', 'maj 2026', '6 maj 2026', '4 - 10 maj'],
  [
    'cs-CZ',
    'středa 6. května 2026',
    'středa 06. května',
    'květen 2026',
    '6. kvě 2026',
    '4. - 10. kvě',
  ],
  ['tr-TR', '6 Mayıs 2026 Çarşamba', '06 Mayıs Çarşamba', 'Mayıs 2026', '6 May 2026', '4 - 10 May'],
])('%s words its dates in its own way', async (culture, long, day, month, medium, days) => {
  // The await serves both a locale returned at once and a promise of one. The locale must be
  // applied before the first format, since it holds for the whole library.
  applyDateLocale(await loadDateLocale(culture));
  const patterns = [LONG_DATE_FORMAT, 'dddd, DD MMMM', MONTH_YEAR_FORMAT, LOCALE_DATE_FORMAT];
  expect(patterns.map((pattern) => format('2026-05-06', pattern))).toEqual([
    long,
    day,
    month,
    medium,
  ]);
  const separator = ['de-DE', 'pl-PL', 'cs-CZ', 'tr-TR'].includes(culture) ? '.' : '/';
  expect(getDateFormat('2026-05-06')).toBe(['06', '05', '2026'].join(separator));
  // The patterns are the same for each culture, so the German dots and the Portuguese "de" have to
  // come from the formatting itself.
  expect(`${format('2026-05-04', 'D -')} ${format('2026-05-10', 'D MMM')}`).toBe(days);
});

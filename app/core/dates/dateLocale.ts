/*
 * Loads the Day.js locale for a culture. Each require sits in a function, so a locale's module
 * runs just when it is asked for, and the paths are literal so that the bundler can find them.
 */
import { type DateLocale, dateLocaleOf } from './dateLocales';

const locales: Record<DateLocale, () => ILocale> = {
  // An ES module, so the locale sits under default.
  cs: () => require('./czechLocale').default,
  de: () => require('dayjs/locale/de'),
  'en-gb': () => require('dayjs/locale/en-gb'),
  es: () => require('dayjs/locale/es'),
  it: () => require('dayjs/locale/it'),
  pl: () => require('dayjs/locale/pl'),
  pt: () => require('dayjs/locale/pt'),
  'pt-br': () => require('dayjs/locale/pt-br'),
  tr: () => require('dayjs/locale/tr'),
};

export function loadDateLocale(culture: string): ILocale | Promise<ILocale> {
  return locales[dateLocaleOf(culture)]();
}

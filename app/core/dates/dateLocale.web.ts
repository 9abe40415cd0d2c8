/*
 * Loads the Day.js locale for a culture on the web. Each import() lets the bundler split a locale
 * off and fetch it on demand, so the result is a promise, which rejects if the load fails.
 */
import { type DateLocale, dateLocaleOf } from './dateLocales';

const locales: Record<DateLocale, () => Promise<{ default: ILocale }>> = {
  cs: () => import('./czechLocale'),
  de: () => import('dayjs/locale/de'),
  'en-gb': () => import('dayjs/locale/en-gb'),
  es: () => import('dayjs/locale/es'),
  it: () => import('dayjs/locale/it'),
  pl: () => import('dayjs/locale/pl'),
  pt: () => import('dayjs/locale/pt'),
  'pt-br': () => import('dayjs/locale/pt-br'),
  tr: () => import('dayjs/locale/tr'),
};

export async function loadDateLocale(culture: string): Promise<ILocale> {
  return (await locales[dateLocaleOf(culture)]()).default;
}

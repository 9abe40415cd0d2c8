import dayjs from 'dayjs';

export type DateLocale = 'cs' | 'de' | 'en-gb' | 'es' | 'it' | 'pl' | 'pt' | 'pt-br' | 'tr';

const byLanguage: Record<string, DateLocale> = {
  cs: 'cs',
  de: 'de',
  es: 'es',
  it: 'it',
  pl: 'pl',
  pt: 'pt',
  tr: 'tr',
};

export function dateLocaleOf(culture: string): DateLocale {
  if (culture === 'pt-BR') return 'pt-br';
  return byLanguage[culture.slice(0, 2)] ?? 'en-gb';
}

/** Every date follows it from now on; weeks start on Monday everywhere. */
export function applyDateLocale(locale: ILocale): void {
  dayjs.locale({ ...locale, weekStart: 1 });
}

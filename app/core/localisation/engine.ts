import { loadDateLocale } from '../dates/dateLocale';
import { applyDateLocale } from '../dates/dateLocales';
import type { Culture, TranslationTable } from './cultures';
import { lookUp } from './lookUp';
import { loadTable } from './tables';

const loaded = new Map<Culture, TranslationTable>();
const loading = new Map<Culture, Promise<void>>();
let current: Culture | undefined;
let wanted: Culture | undefined;

export function getCurrentCulture(): Culture | undefined {
  return current;
}

/** Done at once on phones; in a browser the culture's file is fetched first. */
export function loadCulture(culture: Culture): void | Promise<void> {
  if (loaded.has(culture)) return;
  const underWay = loading.get(culture);
  if (underWay) return underWay;

  const table = loadTable(culture);
  if (!(table instanceof Promise)) {
    loaded.set(culture, table);
    return;
  }
  const fetching = table
    .then((fetched) => void loaded.set(culture, fetched))
    .finally(() => loading.delete(culture));
  loading.set(culture, fetching);
  return fetching;
}

/** Until the new culture is there, the texts stay in the one before. */
export function changeCulture(culture: Culture): void | Promise<void> {
  wanted = culture;
  const table = loadCulture(culture);
  const dates = loadDateLocale(culture);
  if (!table && !(dates instanceof Promise)) return use(culture, dates);
  return Promise.all([dates, table]).then(([locale]) => use(culture, locale));
}

/** Files may arrive in another order than they were asked for. */
function use(culture: Culture, dates: ILocale): void {
  if (culture !== wanted) return;
  current = culture;
  // Screen readers and hyphenation in a browser go by it.
  if (typeof document !== 'undefined') document.documentElement.lang = culture;
  applyDateLocale(dates);
}

export function translate(
  key: string,
  args?: Readonly<Record<string, unknown>>,
  culture = current,
): string | undefined {
  const table = culture && loaded.get(culture);
  return table && lookUp(table, culture, key, args);
}

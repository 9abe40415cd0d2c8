import { setDateLocale } from '../dates/dateLocale';
import type { Culture, TranslationTable } from './cultures';
import { lookUp, type TranslationArgs } from './lookUp';
import { loadTable } from './tables';

const loaded = new Map<Culture, TranslationTable>();
const loading = new Map<Culture, Promise<void>>();
let current: Culture | undefined;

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
  const use = () => {
    current = culture;
  };
  const steps = [loadCulture(culture), setDateLocale(culture)].filter(Boolean);
  if (steps.length === 0) return use();
  return Promise.all(steps).then(use);
}

export function translate(
  key: string,
  args?: TranslationArgs,
  culture = current,
): string | undefined {
  const table = culture && loaded.get(culture);
  return table && lookUp(table, culture, key, args);
}

import type { Culture, TranslationTable } from './cultures';

/** Each table is a file of its own, fetched once it is asked for. */
const tables: Partial<Record<Culture, () => Promise<{ default: TranslationTable }>>> = {
  'en-US': () => import('@/translations/en-US.json'),
};

export async function loadTable(culture: Culture): Promise<TranslationTable> {
  return (await (tables[culture] ?? tables['en-US'])?.())?.default ?? {};
}

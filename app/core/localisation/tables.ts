import type { Culture, TranslationTable } from './cultures';

/** Each table is part of the app, but only read once it is asked for. */
const tables: Partial<Record<Culture, () => TranslationTable>> = {
  'en-US': () => require('@/translations/en-US.json'),
};

export function loadTable(culture: Culture): TranslationTable | Promise<TranslationTable> {
  return (tables[culture] ?? tables['en-US'])?.() ?? {};
}

/*
 * Fetches a culture's translations on demand in the browser: calling an entry starts the dynamic
 * import, and the caller gets a promise of the table.
 */
import type { Culture, TranslationTable } from './cultures';

/** Each table is a file of its own, fetched once it is asked for. */
const tables: Record<Culture, () => Promise<{ default: TranslationTable }>> = {
  'en-US': () => import('@/translations/en-US.json'),
  'de-DE': () => import('@/translations/de-DE.json'),
  'es-ES': () => import('@/translations/es-ES.json'),
  'es-MX': () => import('@/translations/es-MX.json'),
  'es-PE': () => import('@/translations/es-PE.json'),
  'es-CL': () => import('@/translations/es-CL.json'),
  'pl-PL': () => import('@/translations/pl-PL.json'),
  'tr-TR': () => import('@/translations/tr-TR.json'),
  'it-IT': () => import('@/translations/it-IT.json'),
  'pt-BR': () => import('@/translations/pt-BR.json'),
  'pt-PT': () => import('@/translations/pt-PT.json'),
  'cs-CZ': () => import('@/translations/cs-CZ.json'),
  'es-CO': () => import('@/translations/es-CO.json'),
  'es-AR': () => import('@/translations/es-AR.json'),
};

export async function loadTable(culture: Culture): Promise<TranslationTable> {
  // The imported module holds the JSON under `default`. A failed fetch isn't caught here, so it
  // rejects the returned promise and the caller has to deal with it.
  return (await tables[culture]()).default;
}

/*
 * Hands out a culture's translations synchronously. Each entry wraps its `require` in a function,
 * so a JSON file is evaluated at its first request and comes from the module cache after that.
 */
import type { Culture, TranslationTable } from './cultures';

/** Each table is part of the app, but only read once it is asked for. */
const tables: Record<Culture, () => TranslationTable> = {
  'en-US': () => require('@/translations/en-US.json'),
  'de-DE': () => require('@/translations/de-DE.json'),
  'es-ES': () => require('@/translations/es-ES.json'),
  'es-MX': () => require('@/translations/es-MX.json'),
  'es-PE': () => require('@/translations/es-PE.json'),
  'es-CL': () => require('@/translations/es-CL.json'),
  'pl-PL': () => require('@/translations/pl-PL.json'),
  'tr-TR': () => require('@/translations/tr-TR.json'),
  'it-IT': () => require('@/translations/it-IT.json'),
  'pt-BR': () => require('@/translations/pt-BR.json'),
  'pt-PT': () => require('@/translations/pt-PT.json'),
  'cs-CZ': () => require('@/translations/cs-CZ.json'),
  'es-CO': () => require('@/translations/es-CO.json'),
  'es-AR': () => require('@/translations/es-AR.json'),
};

/**
 * The web variant returns a promise, which this type allows for, so callers have to handle both a
 * table and a promise of one.
 */
export function loadTable(culture: Culture): TranslationTable | Promise<TranslationTable> {
  return tables[culture]();
}

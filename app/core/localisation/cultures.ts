/** In the order in which a language without its own region picks one. */
export const supportedLanguages = [
  'en-US',
  'de-DE',
  'es-ES',
  'es-MX',
  'es-PE',
  'es-CL',
  'pl-PL',
  'tr-TR',
  'it-IT',
  'pt-BR',
  'pt-PT',
  'cs-CZ',
  'es-CO',
  'es-AR',
] as const;

export type Culture = (typeof supportedLanguages)[number];

export const FALLBACK_CODE: Culture = 'en-US';

export function isCulture(code: string): code is Culture {
  return (supportedLanguages as readonly string[]).includes(code);
}

export type TranslationTable = Readonly<Record<string, string>>;

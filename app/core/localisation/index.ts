import type { TranslationKey } from '@/translations/keys';

import { countries, getLocalCountry, unsupportedCountryFallback } from '../markets';
import { type Culture, FALLBACK_CODE, isCulture, supportedLanguages } from './cultures';
import { changeCulture, getCurrentCulture, loadCulture, translate } from './engine';
import { getClosestSupportedCountry, getSupportedLocaleCode } from './localeMatching';
import type { TranslationArgs } from './lookUp';

export type { TranslationKey } from '@/translations/keys';
export type { Culture } from './cultures';
export {
  getClosestSupportedCountry,
  getSupportedLocaleCode,
} from './localeMatching';
export type { TranslationArgs } from './lookUp';
export { getCurrentCulture, loadCulture };

/** The device's culture; Spanish and Portuguese follow the market. */
export function getDeviceLocaleCode(): Culture {
  const supported = getSupportedLocaleCode(supportedLanguages, FALLBACK_CODE);
  const ofMarket = getLocalCountry().culture;
  const followsMarket = ['es', 'pt'].some(
    (language) => supported.startsWith(language) && ofMarket.startsWith(language),
  );
  return toCulture(followsMarket ? ofMarket : supported);
}

function toCulture(code: string): Culture {
  return isCulture(code) ? code : FALLBACK_CODE;
}

/**
 * Chooses the culture of all texts and dates. The start awaits it before the
 * first picture; later calls may go unawaited, since they keep the old texts
 * until the new ones are there.
 */
export async function setupLocale(): Promise<void> {
  await changeOrKeep(getDeviceLocaleCode());
}

async function changeOrKeep(culture: Culture): Promise<void> {
  try {
    await changeCulture(culture);
  } catch (error) {
    if (!getCurrentCulture()) throw error;
  }
}

function text(key: string, args?: Readonly<Record<string, unknown>>): string {
  if (!getCurrentCulture()) void setupLocale().catch(() => undefined);
  return translate(key, args) ?? '';
}

export const loc = {
  /** The text in the current culture, or the empty text when it has none. */
  t: (key: TranslationKey, args?: TranslationArgs): string => text(key, args),

  /** The same for keys that a server names or a component is given, which may be any text. */
  fromServer: (key?: string | null, args?: Readonly<Record<string, unknown>>): string =>
    text(key ?? '', args),

  /** The text in a given culture. In a browser, await `loadCulture` of it first. */
  fixedT(culture: Culture, key: string, fallback = ''): string {
    void loadCulture(culture);
    return translate(key, undefined, culture) ?? fallback;
  },

  async changeLanguage(culture: string): Promise<void> {
    const market = getClosestSupportedCountry(culture, Object.values(countries));
    await changeOrKeep(toCulture((market ?? unsupportedCountryFallback).culture));
  },
};

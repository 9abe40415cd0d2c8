import { getDeviceLocales } from '@/platform/locales';

type WithCulture = { culture: string };

const languageOf = (tag: string) => tag.split('-')[0];
const regionOf = (tag: string) => tag.slice(tag.indexOf('-') + 1);

/** The language tag of the device's first preferred locale. */
function getLocaleCode(): string {
  return getDeviceLocales()[0]?.languageTag ?? '';
}

export function getSupportedLocaleCode(cultures: readonly string[] = [], fallback = ''): string {
  const tag = getLocaleCode();
  if (cultures.includes(tag)) return tag;
  // Whoever lives in Spain reads Spanish better than English, whatever the language set.
  if (tag.includes('-ES')) return 'es-ES';
  return cultures.find((culture) => languageOf(culture) === languageOf(tag)) ?? fallback;
}

/** The market that fits the device; the region counts more than the language. */
export function getDefaultSupportedCountry<Market extends WithCulture>(
  markets: readonly Market[],
  fallback: Market,
): Market {
  const culture = getSupportedLocaleCode(markets.map((market) => market.culture));
  return (
    markets.find((market) => market.culture === culture) ??
    markets.find((market) => regionOf(market.culture) === regionOf(culture)) ??
    markets.find((market) => languageOf(market.culture) === languageOf(culture)) ??
    fallback
  );
}

/** The market nearest to a culture; the language counts more than the region. */
export function getClosestSupportedCountry<Market extends WithCulture>(
  culture = '',
  markets: readonly Market[] = [],
): Market | undefined {
  return (
    markets.find((market) => market.culture === culture) ??
    markets.find((market) => languageOf(market.culture) === languageOf(culture)) ??
    markets.find((market) => regionOf(market.culture) === regionOf(culture))
  );
}

/*
 * Builds the table of markets, each with its culture, logo, form links and back-end addresses. All
 * of it is worked out as the module loads, through `formOf` and `environmentsOf`, so a build's
 * replacements are fixed from then on. The order of entries has an effect: Argentina is the first
 * market with a Spanish culture and Brazil the first with a Portuguese one, so a device set to
 * `es-US` or `pt-AO` gets those. The keys also decide which market codes count as valid.
 */
import { environmentsOf, formOf } from './environments';
import type { CountryConfig, MarketKey } from './types';

/**
 * Metro resolves `require` paths at build time, so each has to be a literal. Markets without a
 * logo of their own, Brazil and Portugal among them, use the `ES` one.
 */
const logos = {
  ES: require('./logos/logo-ES.png'),
  CZ: require('./logos/logo-CZ.png'),
  DE: require('./logos/logo-DE.png'),
  IT: require('./logos/logo-IT.png'),
  PL: require('./logos/logo-PL.png'),
  TR: require('./logos/logo-TR.png'),
};

/**
 * The default form is shared by the Spanish-speaking markets; Brazil names its own. A market whose
 * field is a plain empty string doesn't come through here, so a replacement for that form in the
 * settings has no effect on it.
 */
const onboarding = (market: MarketKey, form = 'onboarding-es') =>
  formOf(market, 'onboardingFeedbackUrl', form);
const rating = (market: MarketKey, form: string) => formOf(market, 'rateAppFeedbackLink', form);

/** Every list of markets shows them in this order, and device locales match in it. */
export const countries: Record<MarketKey, CountryConfig> = {
  ar: {
    id: 'ar',
    nameKey: 'country_name_argentina',
    culture: 'es-AR',
    logo: logos.ES,
    onboardingFeedbackUrl: onboarding('ar'),
    env: environmentsOf('ar', {}),
  },
  br: {
    id: 'br',
    nameKey: 'country_name_brazil',
    culture: 'pt-BR',
    logo: logos.ES,
    rateAppFeedbackLink: rating('br', 'rating-br'),
    onboardingFeedbackUrl: onboarding('br', 'onboarding-br'),
    env: environmentsOf('br', { hasUpgradePage: true }),
  },
  cl: {
    id: 'cl',
    nameKey: 'country_name_chile',
    culture: 'es-CL',
    logo: logos.ES,
    onboardingFeedbackUrl: onboarding('cl'),
    env: environmentsOf('cl', {}),
  },
  cz: {
    id: 'cz',
    nameKey: 'country_name_czech_republic',
    culture: 'cs-CZ',
    logo: logos.CZ,
    onboardingFeedbackUrl: '',
    env: environmentsOf('cz', {}),
  },
  co: {
    id: 'co',
    nameKey: 'country_name_colombia',
    culture: 'es-CO',
    logo: logos.ES,
    onboardingFeedbackUrl: onboarding('co'),
    env: environmentsOf('co', {}),
  },
  de: {
    id: 'de',
    nameKey: 'country_name_germany',
    culture: 'de-DE',
    logo: logos.DE,
    onboardingFeedbackUrl: '',
    env: environmentsOf('de', { hasPatientRequests: true }),
  },
  es: {
    id: 'es',
    nameKey: 'country_name_spain',
    culture: 'es-ES',
    logo: logos.ES,
    rateAppFeedbackLink: rating('es', 'rating-es'),
    onboardingFeedbackUrl: onboarding('es'),
    env: environmentsOf('es', { hasUpgradePage: true }),
  },
  it: {
    id: 'it',
    nameKey: 'country_name_italy',
    culture: 'it-IT',
    logo: logos.IT,
    rateAppFeedbackLink: rating('it', 'rating-it'),
    onboardingFeedbackUrl: '',
    env: environmentsOf('it', { hasUpgradePage: true, hasPatientRequests: true }),
  },
  mx: {
    id: 'mx',
    nameKey: 'country_name_mexico',
    culture: 'es-MX',
    logo: logos.ES,
    rateAppFeedbackLink: rating('mx', 'rating-es'),
    onboardingFeedbackUrl: onboarding('mx'),
    env: environmentsOf('mx', { hasUpgradePage: true }),
  },
  pe: {
    id: 'pe',
    nameKey: 'country_name_peru',
    culture: 'es-PE',
    logo: logos.ES,
    onboardingFeedbackUrl: onboarding('pe'),
    env: environmentsOf('pe', {}),
  },
  pl: {
    id: 'pl',
    nameKey: 'country_name_poland',
    culture: 'pl-PL',
    logo: logos.PL,
    rateAppFeedbackLink: rating('pl', 'rating-pl'),
    onboardingFeedbackUrl: '',
    env: environmentsOf('pl', { hasUpgradePage: true }),
  },
  pt: {
    id: 'pt',
    nameKey: 'country_name_portugal',
    culture: 'pt-PT',
    logo: logos.ES,
    onboardingFeedbackUrl: '',
    env: environmentsOf('pt', {}),
  },
  tr: {
    id: 'tr',
    nameKey: 'country_name_turkey',
    culture: 'tr-TR',
    logo: logos.TR,
    rateAppFeedbackLink: rating('tr', 'rating-tr'),
    onboardingFeedbackUrl: '',
    env: environmentsOf('tr', {}),
  },
};

/**
 * Also used when a stored code is no market. The fallback below copies this entry and changes its
 * culture alone, so its `id` stays `es` and its `env` is the very same object.
 */
export const DEFAULT_COUNTRY_CODE: MarketKey = 'es';

/** For devices whose locale matches no market: the Spanish hosts, in English. */
export const unsupportedCountryFallback: CountryConfig = {
  ...countries[DEFAULT_COUNTRY_CODE],
  culture: 'en-US',
};

export function isMarketKey(code: unknown): code is MarketKey {
  // `hasOwn` keeps out names that objects inherit: `toString` is refused, and so are an empty
  // string and `undefined`.
  return typeof code === 'string' && Object.hasOwn(countries, code);
}

export {
  countries,
  DEFAULT_COUNTRY_CODE,
  isMarketKey,
  unsupportedCountryFallback,
} from './countries';
export { GET_COUNTRY_CODE, getDefaultCountry, getLocalCountry } from './currentMarket';
export { getSalesContactUrl } from './environments';
export type {
  CandidateEnvironment,
  CountryConfig,
  MarketKey,
  ProductionEnvironment,
} from './types';

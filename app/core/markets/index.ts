export {
  countries,
  DEFAULT_COUNTRY_CODE,
  isMarketKey,
  unsupportedCountryFallback,
} from './countries';
export { GET_COUNTRY_CODE, getDefaultCountry, getLocalCountry } from './currentMarket';
export type {
  CandidateEnvironment,
  CountryConfig,
  MarketKey,
  ProductionEnvironment,
} from './types';

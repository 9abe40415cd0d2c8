import { countries, DEFAULT_COUNTRY_CODE, getLocalCountry, isMarketKey } from '@/core/markets';

import { ENVIRONMENT } from './environments';

/** A market's record; an unknown key gives the default market's. */
export const getMarket = (countryCode: string) =>
  countries[isMarketKey(countryCode) ? countryCode : DEFAULT_COUNTRY_CODE];
export const getLocalCountryCode = () => getLocalCountry().id;
const getDefaultEndpointUri = () => getMarket(getLocalCountryCode()).env.production.apiEndpoint;
export const getProductionstatsEndpointUri = () =>
  getMarket(getLocalCountryCode()).env.production.statsEndpoint;

interface EnvironmentChoice {
  environment?: string;
  testVortaName?: string;
}

const localEnvironmentRecord = (environment?: string) => {
  const { env } = getMarket(getLocalCountryCode());
  return environment === ENVIRONMENT.candidate ? env.candidate : env.production;
};

export const getSaasHost = ({ environment }: EnvironmentChoice) =>
  localEnvironmentRecord(environment).saasHost;

export function getEndpointByCountryCode(environment: string, countryCode: string, path: string) {
  const { env } = getMarket(countryCode);
  if (environment !== ENVIRONMENT.candidate && environment !== ENVIRONMENT.production) return '';
  return env[environment].apiEndpoint + path;
}

/**
 * Fixed when the app loads, whatever market the user signs in to later: every Nuvo API request
 * starts with this base, which is replaced by the right host when the request is sent.
 */
export const defaultCountryCode = getLocalCountryCode();
export const defaultEndpointUri = getDefaultEndpointUri();

/*
 * Turns an address that begins with a placeholder into the real one for a request's market and
 * environment. getEndpointUri picks a resolver by the default address, and that resolver then
 * rewrites the uri of the request itself; an address without a known placeholder goes to the Nuvo
 * resolver. Some resolvers answer at once and others with a promise, so callers should await the
 * result.
 */
import { settings } from '@/platform/settings';

import {
  defaultMarketplaceEndpointUri,
  defaultMarketplaceGraphQLEndpointUri,
  defaultPackageAppEndpointUri,
  defaultPatientRequestEndpointUri,
  defaultSSOEndpointUri,
  defaultStatsEndpointUri,
  ENVIRONMENT,
} from './environments';
import {
  defaultEndpointUri,
  getEndpointByCountryCode,
  getMarket,
  getProductionstatsEndpointUri,
} from './markets';
import {
  getEndpointByTestVortaName,
  getTestVortaMarketplaceAppUrl,
  getTestVortaPackageAppUrl,
  getTestVortaPatientRequestUrl,
  getTestVortaSSOUrl,
} from './registry';

/**
 * The name matters only when apiEnvironment is testVorta; in the other environments the resolvers
 * ignore it.
 */
export interface RequestTarget {
  uri: string;
  countryCode: string;
  apiEnvironment: string;
  testVortaName: string;
}

type Resolver = (target: RequestTarget) => string | Promise<string>;
type ProductionRecord = ReturnType<typeof getMarket>['env']['production'];

/** A service that candidate shares with production; a named test environment has its own. */
const sharedService =
  (
    placeholder: string,
    host: (production: ProductionRecord) => string | undefined,
    testHost?: (name: string) => Promise<string>,
  ): Resolver =>
  async ({ uri, countryCode, apiEnvironment, testVortaName }) => {
    // Both parts are needed: testVorta with an empty name falls through to the production host.
    const inTestVorta = apiEnvironment === ENVIRONMENT.testVorta && testVortaName;
    // A market without this host gives the empty text, so "sso-endpoint/t" would become "/t".
    const base =
      inTestVorta && testHost
        ? await testHost(testVortaName)
        : (host(getMarket(countryCode).env.production) ?? '');
    // A function as the replacement puts the host in literally, even if it holds "$" sequences.
    // Only the first occurrence is replaced, which is the leading one for an address that starts
    // with the placeholder.
    return uri.replace(placeholder, () => base);
  };

const getSSOEndpointUri = sharedService(
  defaultSSOEndpointUri,
  (production) => production.ssoEndpoint,
  getTestVortaSSOUrl,
);
const getPackageAppEndpointUri = sharedService(
  defaultPackageAppEndpointUri,
  (production) => production.packageAppEndpoint,
  getTestVortaPackageAppUrl,
);
const getMarketplaceEndpointUri = sharedService(
  defaultMarketplaceEndpointUri,
  (production) => production.marketplaceHost,
  getTestVortaMarketplaceAppUrl,
);
/**
 * No test host is given, so a named test environment uses the production address as well.
 */
const getMarketplaceGraphQLEndpointUri = sharedService(
  defaultMarketplaceGraphQLEndpointUri,
  (production) => production.marketplaceGraphQLEndpoint,
);
const getPatientRequestEndpointUri = sharedService(
  defaultPatientRequestEndpointUri,
  (production) => production.patientRequestEndpoint,
  getTestVortaPatientRequestUrl,
);

/**
 * The country of the request plays no part here. Every environment but production shares the one
 * address from the settings.
 */
const getStatsEndpointUri: Resolver = ({ uri, apiEnvironment }) =>
  uri.replace(defaultStatsEndpointUri, () =>
    apiEnvironment === ENVIRONMENT.production
      ? getProductionstatsEndpointUri()
      : settings.testEnvironments.statsEndpoint,
  );

export const getNuvoApiEndpointUri: Resolver = ({
  uri = defaultEndpointUri,
  countryCode,
  apiEnvironment,
  testVortaName,
}) => {
  // The base followed by "/api/x" leaves "/api/x"; an address without the base is taken whole as
  // the path.
  const path = uri.replace(defaultEndpointUri, '');
  // Unlike the shared services, this does not fall back to production: an empty or unknown name
  // gives the empty text.
  if (apiEnvironment === ENVIRONMENT.testVorta) {
    return getEndpointByTestVortaName(testVortaName, path);
  }
  // Any value other than candidate counts as production here, so getEndpointByCountryCode is never
  // handed an environment that it answers with the empty text.
  const environment =
    apiEnvironment === ENVIRONMENT.candidate ? ENVIRONMENT.candidate : ENVIRONMENT.production;
  return getEndpointByCountryCode(environment, countryCode, path);
};

/**
 * The first match wins. No placeholder is the beginning of another, so the order is free; one that
 * broke this would have to stand after the longer one.
 */
const RESOLVERS: [placeholder: string, resolver: Resolver][] = [
  [defaultSSOEndpointUri, getSSOEndpointUri],
  [defaultStatsEndpointUri, getStatsEndpointUri],
  [defaultPackageAppEndpointUri, getPackageAppEndpointUri],
  [defaultMarketplaceEndpointUri, getMarketplaceEndpointUri],
  [defaultMarketplaceGraphQLEndpointUri, getMarketplaceGraphQLEndpointUri],
  [defaultPatientRequestEndpointUri, getPatientRequestEndpointUri],
];

/** Only the beginning counts: a search text that holds a placeholder must not change the host. */
export const getEndpointUri = ({ defaultUri }: { defaultUri: string }): Resolver =>
  RESOLVERS.find(([placeholder]) => defaultUri.startsWith(placeholder))?.[1] ??
  getNuvoApiEndpointUri;

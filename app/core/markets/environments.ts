/*
 * Works out the addresses and ids that a market uses. Replacements from the build's settings are
 * parsed once, when the module loads; what they leave out gets a default, such as an address under
 * `backendUrl`. `environmentsOf` fills a production and a candidate set this way, and `formOf`
 * does the same for single form links.
 */
import { settings } from '@/platform/settings';

import type {
  CandidateEnvironment,
  CountryConfig,
  MarketKey,
  ProductionEnvironment,
} from './types';

/** What a build may replace in one market; anything left out points at the local back end. */
type MarketSettings = Partial<
  Omit<ProductionEnvironment, 'url'> & {
    candidateApiEndpoint: string;
    rateAppFeedbackLink: string;
    onboardingFeedbackUrl: string;
    salesContactUrl: string;
    paymentsInfoUrl: string;
  }
>;

const replaced = readMarketSettings();

function readMarketSettings(): Partial<Record<MarketKey, MarketSettings>> {
  if (!settings.markets) return {};
  try {
    return JSON.parse(settings.markets);
  } catch (cause) {
    // Invalid JSON stops the module from loading instead of silently dropping every replacement;
    // the parser's error stays attached as the cause.
    throw new Error('EXPO_PUBLIC_MARKETS is not valid JSON', { cause });
  }
}

type MarketTraits = {
  hasUpgradePage?: boolean;
  hasPatientRequests?: boolean;
};

export function environmentsOf(market: MarketKey, traits: MarketTraits): CountryConfig['env'] {
  // For the market `es`, `at('nuvo')` is `backendUrl` followed by "/nuvo/es".
  const at = (service: string) => `${settings.backendUrl}/${service}/${market}`;
  const { candidateApiEndpoint = at('nuvo-candidate'), ...own } = replaced[market] ?? {};
  const apiEndpoint = own.apiEndpoint ?? at('nuvo');
  // Needed ahead of the object, since the default GraphQL address is built on it: replacing the
  // host moves that address too.
  const marketplaceHost = own.marketplaceHost ?? at('marketplace');

  // A trait that is off spreads nothing, so `upgradeUrl` or `patientRequestEndpoint` is absent
  // even if the settings name it. The default chat socket address swaps a leading "http" for "ws",
  // which turns "https" into "wss"; it doesn't follow a replaced `sendbirdApiHost`.
  const production: ProductionEnvironment = {
    saasHost: own.saasHost ?? at('saas'),
    marketplaceHost,
    activationWizard: own.activationWizard ?? at('activation-wizard'),
    url: apiEndpoint,
    apiEndpoint,
    ssoEndpoint: own.ssoEndpoint ?? at('sso'),
    ssoClientId: own.ssoClientId ?? `10000_${market}`,
    ssoClientSecret: own.ssoClientSecret ?? `local-${market}`,
    sendbirdAppId: own.sendbirdAppId ?? '00000000-0000-4000-8000-000000000000',
    sendbirdApiHost: own.sendbirdApiHost ?? at('chat'),
    sendbirdWsHost: own.sendbirdWsHost ?? at('chat').replace(/^http/, 'ws'),
    statsEndpoint: own.statsEndpoint ?? at('stats'),
    salesForceChatEndpoint: own.salesForceChatEndpoint ?? at('live-agent'),
    ...(traits.hasUpgradePage && { upgradeUrl: own.upgradeUrl ?? at('upgrade') }),
    packageAppEndpoint: own.packageAppEndpoint ?? at('package'),
    marketplaceGraphQLEndpoint: own.marketplaceGraphQLEndpoint ?? `${marketplaceHost}/api/graphql`,
    ...(traits.hasPatientRequests && {
      patientRequestEndpoint: own.patientRequestEndpoint ?? at('patient-request'),
    }),
  };
  // Only the API address is the candidate's own; the SaaS host and the chat values are those of
  // production, replacements included.
  const { saasHost, sendbirdAppId, sendbirdApiHost, sendbirdWsHost } = production;
  const candidate: CandidateEnvironment = {
    saasHost,
    url: candidateApiEndpoint,
    apiEndpoint: candidateApiEndpoint,
    sendbirdAppId,
    sendbirdApiHost,
    sendbirdWsHost,
  };
  return { production, candidate };
}

/** A form's address; markets that share a form name the same one. */
export function formOf(
  market: MarketKey,
  field: 'rateAppFeedbackLink' | 'onboardingFeedbackUrl' | 'salesContactUrl' | 'paymentsInfoUrl',
  form: string,
): string {
  return replaced[market]?.[field] ?? `${settings.backendUrl}/forms/${form}`;
}

/** Where someone without an account can ask for one. */
export const getSalesContactUrl = (market: MarketKey) =>
  formOf(market, 'salesContactUrl', `sales-contact/${market}`);

/**
 * A market missing from this list gets no page, whatever its settings say.
 */
const marketsWithPaymentsInfo: readonly MarketKey[] = ['it', 'pl', 'br', 'es', 'de', 'mx'];

/** What online payments are, where the market has a page about them. */
export const getPaymentsInfoUrl = (market: MarketKey) =>
  marketsWithPaymentsInfo.includes(market)
    ? formOf(market, 'paymentsInfoUrl', `payments-${market}`)
    : undefined;

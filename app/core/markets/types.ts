import type { ImageSourcePropType } from 'react-native';

import type { TranslationKey } from '@/translations/keys';

export type MarketKey =
  'ar' | 'br' | 'cl' | 'cz' | 'co' | 'de' | 'es' | 'it' | 'mx' | 'pe' | 'pl' | 'pt' | 'tr';

/** Base addresses, without a trailing "/" unless said otherwise. */
export type ProductionEnvironment = {
  saasHost: string;
  marketplaceHost: string;
  activationWizard: string;
  url: string;
  apiEndpoint: string;
  ssoEndpoint: string;
  ssoClientId: string;
  ssoClientSecret: string;
  sendbirdAppId: string;
  sendbirdApiHost: string;
  sendbirdWsHost: string;
  statsEndpoint: string;
  salesForceChatEndpoint: string;
  /** The full address of the pricing page. */
  upgradeUrl?: string;
  packageAppEndpoint: string;
  /** A full address. */
  marketplaceGraphQLEndpoint: string;
  patientRequestEndpoint?: string;
};

export type CandidateEnvironment = Pick<
  ProductionEnvironment,
  'saasHost' | 'url' | 'apiEndpoint' | 'sendbirdAppId' | 'sendbirdApiHost' | 'sendbirdWsHost'
>;

export type CountryConfig = {
  id: MarketKey;
  nameKey: TranslationKey;
  culture: string;
  logo: ImageSourcePropType;
  rateAppFeedbackLink?: string;
  /** Empty where the market has no such form. */
  onboardingFeedbackUrl: string;
  env: { production: ProductionEnvironment; candidate: CandidateEnvironment };
};

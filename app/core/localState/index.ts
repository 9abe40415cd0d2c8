import { getLocalCountry } from '../markets/currentMarket';
import { localQuery } from './clientOnly';

/** Layout of the persisted cache: raise it when stored data no longer fits the documents. */
export const SCHEMA_VERSION = '18';

/** The client-only fields in the root of the cache, with the values they start from. */
export const defaultLocalState = {
  isCandidate: false,
  doctorId: '',
  kelvoraDoctorId: '',
  userType: 0,
  hideContactImportBanner: false,
  countryCode: getLocalCountry().id as string,
  deviceToken: '',
  latestAppRateDate: new Date().toISOString(),
  wasPositive: false,
  hasJustLoggedIn: true,
  qvWrappedShown: false,
  hasQvWrapped: false,
  pkceCodeVerifier: '',
  pkceCodeChallenge: '',
  isTestVorta: false,
  testVortaName: '',
};

export type LocalState = typeof defaultLocalState;

export const localStateQuery = localQuery(
  'GetDefaultLocalState',
  Object.keys(defaultLocalState) as (keyof LocalState)[],
);

import { localQuery } from '@/core/localState/clientOnly';

export { GET_COUNTRY_CODE } from '@/core/markets';
export const GET_TOKENS = localQuery('AuthToken', [
  'authToken',
  'tokenType',
  'token',
  'refreshToken',
  'safeSSOTokenExpiresAt',
]);
export const GET_DOCTOR_ID = localQuery('DoctorId', ['doctorId']);
export const GET_KELVORA_DOCTOR_ID = localQuery('KelvoraDoctorId', ['kelvoraDoctorId']);
export const GET_HOST = localQuery('Host', ['kelvoraDoctorId', 'userType']);
export const GET_TEST_PROPERTIES = localQuery('TestProperties', [
  'isCandidate',
  'isTestVorta',
  'testVortaName',
]);
export const GET_ENVIRONMENT_PROPERTIES = localQuery('EnvironmentProperties', [
  'countryCode',
  'isCandidate',
  'isTestVorta',
  'testVortaName',
]);
export const GET_COUNTRY_SETTINGS = localQuery('CountrySettings', ['countrySettings']);
export const GET_LATEST_APP_RATE_DATE = localQuery('LatestAppRateDate', [
  'latestAppRateDate',
  'wasPositive',
  'hasJustLoggedIn',
]);

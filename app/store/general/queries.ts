/*
 * Builds the queries through which the client-only fields are read and written.
 */
import { localQuery } from '@/core/localState/clientOnly';

export { GET_COUNTRY_CODE } from '@/core/markets';
export const GET_DOCTOR_ID = localQuery('DoctorId', ['doctorId']);
export const GET_HOST = localQuery('Host', ['kelvoraDoctorId', 'userType']);
export const GET_TEST_PROPERTIES = localQuery('TestProperties', [
  'isCandidate',
  'isTestVorta',
  'testVortaName',
]);
/**
 * Reads together what `updateCountryCode` and `updateTestProperties` write separately; no resolver
 * writes through this one.
 */
export const GET_ENVIRONMENT_PROPERTIES = localQuery('EnvironmentProperties', [
  'countryCode',
  'isCandidate',
  'isTestVorta',
  'testVortaName',
]);
export const GET_LATEST_APP_RATE_DATE = localQuery('LatestAppRateDate', [
  'latestAppRateDate',
  'wasPositive',
  'hasJustLoggedIn',
]);

/*
 * Adds headers to each operation from the session's token, the app's version, the platform and two
 * records in the client's cache. Missing values fall back to a default or an empty string, and
 * without a token `authorization` is not added.
 */
import { SetContextLink } from '@apollo/client/link/context';

import { getAppVersion } from '@/core/appVersion';
import { getAuthorization, getStateAuthTokens } from '@/core/session/tokens';
import { platformOS } from '@/platform/device';

import { defaultCountryCode, ENVIRONMENT } from '../environment';
import { GET_ENVIRONMENT_PROPERTIES } from '../general/queries';
import { GET_PROFILE } from '../user/queries';
import {
  apiEnvironmentHeader,
  countryCodeHeader,
  countryIdHeader,
  testVortaNameHeader,
} from './headers';

/**
 * Candidate wins when both flags are set; with neither, as when the cache holds no environment
 * yet, it is production.
 */
export function getAPIEnvironment(isCandidate?: unknown, isTestVorta?: unknown) {
  if (isCandidate) return ENVIRONMENT.candidate;
  return isTestVorta ? ENVIRONMENT.testVorta : ENVIRONMENT.production;
}

/** Tells the back end who asks, in which market and environment, and from which version. */
export const getAuthRestLink = () =>
  new SetContextLink(async ({ headers }, { client }) => {
    // Reads the cache only and sends nothing; it gives null while the record is incomplete, hence
    // the `?.` below.
    const local = client.readQuery({ query: GET_ENVIRONMENT_PROPERTIES });
    const profile = client.readQuery({ query: GET_PROFILE })?.getProfile;
    return {
      headers: {
        ...headers,
        ...(getStateAuthTokens().accessToken && { authorization: getAuthorization() }),
        [countryCodeHeader]: local?.countryCode || defaultCountryCode,
        [countryIdHeader]: profile?.countryCode ?? '',
        [apiEnvironmentHeader]: getAPIEnvironment(local?.isCandidate, local?.isTestVorta),
        'App-Version': (await getAppVersion()) ?? '',
        'Platform-OS': platformOS,
        [testVortaNameHeader]: local?.testVortaName ?? '',
      },
    };
  });

import { SSO_TOKEN_PATH } from '@/auth/constants';
import { getIsAccessTokenExpired } from '@/auth/expiredFlag';
import { isClinicUserTypeCode, isDoctorOrSecretaryUserTypeCode } from '@/auth/userTypes';
import { clientInstance } from '@/core/clientInstance';
import { httpFetch } from '@/platform/http';

import { ENVIRONMENT, getEndpointUri, testVortaNotFound } from '../environment';
import { GET_HOST } from '../general/queries';
import { handleResponse } from '../response/handleResponse';
import { apiEnvironmentHeader, countryCodeHeader, testVortaNameHeader } from './headers';

/** The acting doctor's or facility's header, by the kind of account the user acts for. */
function addHostHeader(headers: Headers) {
  const host = clientInstance.instance?.readQuery({ query: GET_HOST });
  if (isClinicUserTypeCode(host?.userType)) {
    headers.set('KelvoraFacility', host?.kelvoraDoctorId ?? '');
  } else if (isDoctorOrSecretaryUserTypeCode(host?.userType)) {
    headers.set('KelvoraDoctor', host?.kelvoraDoctorId ?? '');
  }
}

/**
 * The fetch of all links: finds the host of the request's market and environment, and gives nothing
 * while an expired access token is being refreshed.
 */
export async function getCustomFetch(
  address: string,
  options: RequestInit = {},
): Promise<Response | undefined> {
  if (getIsAccessTokenExpired() && !address.includes(SSO_TOKEN_PATH)) return undefined;

  const headers = new Headers(options.headers);
  const apiEnvironment = headers.get(apiEnvironmentHeader) ?? ENVIRONMENT.production;
  const testVortaName = headers.get(testVortaNameHeader) ?? '';
  const target = await getEndpointUri({ defaultUri: address })({
    uri: address,
    countryCode: headers.get(countryCodeHeader) ?? '',
    apiEnvironment,
    testVortaName,
  });
  if (!target) throw testVortaNotFound(testVortaName);

  addHostHeader(headers);
  return handleResponse(await httpFetch(target, { ...options, headers }), options);
}

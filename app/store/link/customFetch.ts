import { SSO_TOKEN_PATH } from '@/auth/constants';
import { getIsAccessTokenExpired } from '@/auth/expiredFlag';
import { isClinicUserTypeCode, isDoctorOrSecretaryUserTypeCode } from '@/auth/userTypes';
import { clientInstance } from '@/core/clientInstance';
import { within } from '@/core/utils/within';
import { httpFetch, NETWORK_REQUEST_FAILED } from '@/platform/http';

import { ENVIRONMENT, getEndpointUri, testVortaNotFound } from '../environment';
import { GET_HOST } from '../general/queries';
import { handleResponse } from '../response/handleResponse';
import { apiEnvironmentHeader, countryCodeHeader, testVortaNameHeader } from './headers';
import { keepRefusal } from './openOperations';

/** Longer than any good answer takes; a file may need its time. */
const LONGEST_WAIT = 60_000;

/** The acting doctor's or facility's header, by the kind of account the user acts for. */
function addHostHeader(headers: Headers) {
  const host = clientInstance.instance?.readQuery({ query: GET_HOST });
  if (isClinicUserTypeCode(host?.userType)) {
    headers.set('KelvoraFacility', host?.kelvoraDoctorId ?? '');
  } else if (isDoctorOrSecretaryUserTypeCode(host?.userType)) {
    headers.set('KelvoraDoctor', host?.kelvoraDoctorId ?? '');
  }
}

/** An answer that never comes counts as a server that can't be reached. */
const send = (address: string, options: RequestInit) =>
  options.body && typeof options.body !== 'string'
    ? httpFetch(address, options)
    : within(LONGEST_WAIT, httpFetch(address, options), NETWORK_REQUEST_FAILED);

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
  const response = await send(target, { ...options, headers });
  if (!response.ok) keepRefusal(options.signal);
  return handleResponse(response, options);
}

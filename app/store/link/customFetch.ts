import { clientInstance } from '@/core/clientInstance';
import { SSO_TOKEN_PATH } from '@/core/session/constants';
import { getIsAccessTokenExpired } from '@/core/session/expiredFlag';
import { renewAuthorization } from '@/core/session/renewal';
import { isClinicUserTypeCode, isDoctorOrSecretaryUserTypeCode } from '@/core/session/userTypes';
import { httpFetch } from '@/platform/http';

import { ENVIRONMENT, getEndpointUri, testVortaNotFound } from '../environment';
import { GET_HOST } from '../general/queries';
import { handleResponse } from '../response/handleResponse';
import { isInvalidAccessToken, shouldLogoutUser } from '../response/parsedResponse';
import { apiEnvironmentHeader, countryCodeHeader, testVortaNameHeader } from './headers';
import { inTime } from './inTime';
import { keepRefusal, wasDropped } from './openOperations';

const NOT_FOUND = 404;
const noContent = () => new Response(null, { status: 204 });

/** The acting doctor's or facility's header, by the kind of account the user acts for. */
function addHostHeader(headers: Headers) {
  const host = clientInstance.instance?.readQuery({ query: GET_HOST });
  if (isClinicUserTypeCode(host?.userType)) {
    headers.set('KelvoraFacility', host?.kelvoraDoctorId ?? '');
  } else if (isDoctorOrSecretaryUserTypeCode(host?.userType)) {
    headers.set('KelvoraDoctor', host?.kelvoraDoctorId ?? '');
  }
}

function send(address: string, options: RequestInit) {
  const answer = httpFetch(address, options);
  // A file may need its time.
  return options.body && typeof options.body !== 'string' ? answer : inTime(answer);
}

/** An expired session is renewed; whatever else was refused is up to the error policy. */
async function renewSession(response: Response, headers: Headers) {
  const authorization = headers.get('authorization');
  const isExpired = isInvalidAccessToken(response) && !shouldLogoutUser(response);
  return authorization && isExpired ? renewAuthorization(authorization) : undefined;
}

/**
 * The fetch of all links: finds the host of the request's market and environment, and gives nothing
 * while an expired access token is being refreshed.
 */
export async function getCustomFetch(
  address: string,
  options: RequestInit = {},
): Promise<Response | undefined> {
  const isForToken = address.includes(SSO_TOKEN_PATH);
  if (getIsAccessTokenExpired() && !isForToken) return undefined;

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
  const request = { ...options, headers };
  const response = await send(target, request);
  const authorization = isForToken ? undefined : await renewSession(response, headers);
  // The next user's token must not send what the one before wanted.
  const renewed = wasDropped(options.signal) ? undefined : authorization;
  if (renewed) headers.set('authorization', renewed);
  const answer = renewed ? await send(target, request) : response;
  // Gone already: an earlier try has arrived, or somebody else was faster.
  if (request.method === 'DELETE' && answer.status === NOT_FOUND) return noContent();
  if (!answer.ok) keepRefusal(options.signal);
  return handleResponse(answer, request, Boolean(renewed));
}

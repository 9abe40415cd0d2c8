import { renewAuthorization } from '@/core/session/renewal';
import { getAuthorization } from '@/core/session/tokens';
import { httpFetch } from '@/platform/http';

import { getStoreClient } from './client/getStoreClient';
import { defaultCountryCode, defaultEndpointUri, getNuvoApiEndpointUri } from './environment';
import { GET_ENVIRONMENT_PROPERTIES } from './general/queries';
import { getAPIEnvironment } from './link/authLink';

const UNAUTHORIZED = 401;

/** A picture or a document of the practice, which is no data to keep. Rejects without one. */
export async function fetchFile(path: string): Promise<Response> {
  const client = await getStoreClient();
  const local = client.readQuery({ query: GET_ENVIRONMENT_PROPERTIES });
  const address = await getNuvoApiEndpointUri({
    uri: defaultEndpointUri + path,
    countryCode: local?.countryCode || defaultCountryCode,
    apiEnvironment: getAPIEnvironment(local?.isCandidate, local?.isTestVorta),
    testVortaName: local?.testVortaName ?? '',
  });

  const ask = (authorization: string) => httpFetch(address, { headers: { authorization } });
  const authorization = getAuthorization();
  const answer = await ask(authorization);
  const renewed = answer.status === UNAUTHORIZED && (await renewAuthorization(authorization));
  const last = renewed ? await ask(renewed) : answer;
  if (!last.ok) throw new Error(`Refused with status ${last.status}`);
  return last;
}

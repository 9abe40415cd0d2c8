import { clientInstance } from '@/core/clientInstance';

import { defaultCountryCode, defaultEndpointUri, getNuvoApiEndpointUri } from './environment';
import { GET_ENVIRONMENT_PROPERTIES } from './general/queries';
import { getAPIEnvironment } from './link/authLink';

/** For what is asked past the client: where a path of the practice API is in the user's market. */
export function getPracticeAddress(path: string) {
  const local = clientInstance.instance?.readQuery({ query: GET_ENVIRONMENT_PROPERTIES });
  return getNuvoApiEndpointUri({
    uri: defaultEndpointUri + path,
    countryCode: local?.countryCode || defaultCountryCode,
    apiEnvironment: getAPIEnvironment(local?.isCandidate, local?.isTestVorta),
    testVortaName: local?.testVortaName ?? '',
  });
}

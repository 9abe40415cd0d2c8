/*
 * Reads the country and the two environment flags from the Apollo cache, without a request, and
 * picks from them the app id and hosts that a chat session connects with.
 */
import { clientInstance } from '@/core/clientInstance';
import { settings } from '@/platform/settings';
import { getMarket } from '@/store/environment';
import { GET_ENVIRONMENT_PROPERTIES } from '@/store/general/queries';

/** The chat service of the market and environment that the user works in. */
export function getServiceHosts() {
  const { countryCode, isCandidate, isTestVorta } =
    clientInstance.instance?.readQuery({ query: GET_ENVIRONMENT_PROPERTIES }) ?? {};
  // Candidate goes before test: with both flags set, the market's candidate entry is used.
  if (isTestVorta && !isCandidate) {
    return { appId: settings.testEnvironments.chatAppId.toUpperCase(), apiHost: '', wsHost: '' };
  }
  const { candidate, production } = getMarket(String(countryCode)).env;
  const { sendbirdAppId, sendbirdApiHost, sendbirdWsHost } = isCandidate ? candidate : production;
  return {
    appId: sendbirdAppId.toUpperCase(),
    apiHost: sendbirdApiHost,
    wsHost: sendbirdWsHost,
  };
}

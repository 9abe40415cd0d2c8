/*
 * Checks how a placeholder address becomes a real one, with the network mocked and the market
 * records real. The tests share the list that the registry module keeps, so their order matters:
 * the first one counts requests and needs that list still unset, and it leaves the list filled for
 * those that follow.
 */
import { countries } from '@/core/markets';
import { httpFetch } from '@/platform/http';
import { settings } from '@/platform/settings';

import { defaultEndpointUri, getEndpointUri, isTestVortaNotFoundError } from '.';

jest.mock('@/platform/http');

const application = (name: string) => ({ name, url: `https://blue/${name}/` });
const applications = ['nuvo', 'sso', 'monolith'].map(application);
const entry = { name: 'blue', status: 'Created', applications, parameters: { locale: 'pl' } };
/**
 * The second entry differs only in name and status, so a lookup of "gone" fails because of its
 * status alone.
 */
const registry = [entry, { ...entry, name: 'gone', status: 'Deleted' }];
/**
 * A Response body can be read only once, so each call builds a new one.
 */
const answer = () => new Response(JSON.stringify(registry));

/**
 * The same text serves twice: as the default address that picks the resolver and as the address
 * that is rewritten.
 */
const resolve = (uri: string, apiEnvironment = 'production', testVortaName = '') =>
  getEndpointUri({ defaultUri: uri })({ uri, countryCode: 'pl', apiEnvironment, testVortaName });

test('a registry that fails is asked again, and one that answers never', async () => {
  jest.mocked(httpFetch).mockRejectedValueOnce(new Error('Network request failed'));
  await expect(resolve('sso-endpoint/a', 'testVorta', 'blue')).rejects.toThrow('Network');
  jest.mocked(httpFetch).mockImplementation(async () => answer());
  await resolve('sso-endpoint/a', 'testVorta', 'blue');
  await resolve('sso-endpoint/a', 'testVorta', 'blue');
  // Three lookups make two requests: the rejected one and the one that filled the list. The third
  // is served from memory.
  expect(httpFetch).toHaveBeenCalledTimes(2);
});

const { production, candidate } = countries.pl.env;
const nuvo = `${defaultEndpointUri}/api/x`;

// With testVorta but no name, the SSO address falls back to production while the Nuvo API gives
// the empty text. The last row carries a placeholder in its query string, which must come through
// untouched.
test.each([
  [nuvo, 'production', '', `${production.apiEndpoint}/api/x`],
  [nuvo, 'candidate', '', `${candidate.apiEndpoint}/api/x`],
  [nuvo, 'testVorta', 'blue', 'https://blue/nuvo//api/x'],
  [nuvo, 'testVorta', 'gone', ''],
  [nuvo, 'testVorta', '', ''],
  ['sso-endpoint/t', 'candidate', '', `${production.ssoEndpoint}/t`],
  ['sso-endpoint/t', 'testVorta', 'blue', 'https://blue/sso//t'],
  ['sso-endpoint/t', 'testVorta', '', `${production.ssoEndpoint}/t`],
  ['marketplace-endpoint/m', 'testVorta', 'blue', 'https://blue/monolith/m'],
  ['marketplace-graphql-endpoint', 'testVorta', 'blue', production.marketplaceGraphQLEndpoint],
  // Statistics follow the market of the app, not that of the request.
  ['app-statistics/s', 'production', '', `${countries.es.env.production.statsEndpoint}/s`],
  ['app-statistics/s', 'candidate', '', `${settings.testEnvironments.statsEndpoint}/s`],
  [
    `${nuvo}?filter=sso-endpoint`,
    'production',
    '',
    `${production.apiEndpoint}/api/x?filter=sso-endpoint`,
  ],
])('%s in %s "%s" goes to %s', async (uri, environment, name, address) => {
  expect(await resolve(uri, environment, name)).toBe(address);
});

test('an environment without the service is named in the failure', async () => {
  // "blue" lists no "package" application, so the lookup rejects. The catch turns the reason into
  // a value, so that both its message and its recognition can be checked; an address returned by
  // mistake has no message and fails the test.
  const failure = await Promise.resolve(
    resolve('package-app-endpoint/p', 'testVorta', 'blue'),
  ).catch((reason) => reason);
  expect(failure.message).toContain('test vorta with name blue');
  expect(isTestVortaNotFoundError(failure)).toBe(true);
  expect(isTestVortaNotFoundError(new Error('Network request failed'))).toBe(false);
});

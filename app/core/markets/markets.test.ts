/*
 * Checks which market applies, first from the device's locale alone and then from a real Apollo
 * client placed in `clientInstance`.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';

import { getDeviceLocales } from '@/platform/locales';

import { clientInstance } from '../clientInstance';
import { GET_COUNTRY_CODE, getDefaultCountry, getLocalCountry } from '.';

jest.mock('@/platform/locales');

const setDevice = (languageTag: string) =>
  jest.mocked(getDeviceLocales).mockReturnValue([{ languageTag, regionCode: '' }]);

// `ca-ES` finds no Catalan market and goes by its region; `fr-FR` and `en-GB` match neither way
// and get Spain with English texts.
test.each([
  ['es-US', 'ar', 'es-AR'],
  ['pt-AO', 'br', 'pt-BR'],
  ['de-AT', 'de', 'de-DE'],
  ['ca-ES', 'es', 'es-ES'],
  ['cs-CZ', 'cz', 'cs-CZ'],
  ['fr-FR', 'es', 'en-US'],
  ['en-GB', 'es', 'en-US'],
])('a device set to %s suggests the market %s in %s', (tag, id, culture) => {
  setDevice(tag);
  expect(getDefaultCountry()).toMatchObject({ id, culture });
});

test('the stored market counts once there is a store, and Spain stands in for an unknown one', () => {
  setDevice('en-GB');
  expect(getLocalCountry().culture).toBe('en-US');

  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.empty(),
    devtools: { enabled: false },
  });
  clientInstance.instance = client;
  // Nothing has been written to the store yet: the device's English no longer counts, and Spain's
  // own culture applies.
  expect(getLocalCountry().culture).toBe('es-ES');
  for (const [countryCode, culture] of [
    ['pl', 'pl-PL'],
    ['', 'es-ES'],
    ['toString', 'es-ES'],
  ]) {
    client.writeQuery({ query: GET_COUNTRY_CODE, data: { countryCode } });
    // `toString` is a name that plain objects inherit, not a market.
    expect(getLocalCountry().culture).toBe(culture);
  }
});

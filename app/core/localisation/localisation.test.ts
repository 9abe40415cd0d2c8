/*
 * Checks how a device's language tag becomes one of the cultures the app has texts for, and how
 * the market in use steers that choice between variants of one language. The device's locales and
 * the current market are mocked, so each case sets both inputs itself, while the market table is
 * the real one.
 */
import { getDeviceLocales } from '@/platform/locales';

import { countries, getLocalCountry } from '../markets';
import { getClosestSupportedCountry, getDeviceLocaleCode, getSupportedLocaleCode, loc } from '.';

jest.mock('@/platform/locales');
jest.mock('../markets', () => {
  const markets = jest.requireActual('../markets');
  return { ...markets, getLocalCountry: jest.fn(markets.getDefaultCountry) };
});

const setDevice = (languageTag: string) =>
  jest.mocked(getDeviceLocales).mockReturnValue([{ languageTag, regionCode: '' }]);

test.each([
  ['es-ES', 'es-ES', 'es-MX', 'es-ES'],
  ['es-VE', 'es-AR', 'es-MX', 'es-ES'],
  ['ca-ES', 'es-ES', 'es-MX', 'es-ES'],
  ['pt-PT', 'pt-PT', 'pt-PT', 'pt-PT'],
  ['de-AT', 'de-DE', 'de-DE', 'de-DE'],
  ['en-GB', 'en-US', 'en-US', 'en-US'],
  ['fr-FR', 'en-US', 'en-US', 'en-US'],
])('a device set to %s reads %s, in Mexico %s, in Poland %s', (tag, alone, mexico, poland) => {
  setDevice(tag);
  expect(getDeviceLocaleCode()).toBe(alone);
  // Holds for one call only, so the Polish case below doesn't see Mexico.
  jest.mocked(getLocalCountry).mockReturnValueOnce(countries.mx);
  expect(getDeviceLocaleCode()).toBe(mexico);
  jest.mocked(getLocalCountry).mockReturnValueOnce(countries.pl);
  expect(getDeviceLocaleCode()).toBe(poland);
});

test('a culture is matched by language before region', () => {
  const markets = Object.values(countries);
  const closest = (culture: string) => getClosestSupportedCountry(culture, markets)?.id;
  // No market is `es-VE`, so the first Spanish one in table order, Argentina, wins; none has an
  // English culture, so `en-DE` goes by its region; `fr-FR` matches neither way.
  expect(['es-VE', 'en-DE', 'fr-FR'].map(closest)).toEqual(['ar', 'de', undefined]);
  setDevice('eu-ES');
  expect(getSupportedLocaleCode([])).toBe('es-ES');
});

test('the first text is there without any preparation', () => {
  setDevice('en-GB');
  expect(loc.t('close')).toBe('Close');
});

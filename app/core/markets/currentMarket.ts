/*
 * Finds the market whose settings apply: before an Apollo client exists the device's locale
 * decides, afterwards the code in the store does. The device is not asked again then, so a store
 * without a valid code means Spain.
 */
import { clientInstance } from '../clientInstance';
import { getDefaultSupportedCountry } from '../localisation/localeMatching';
import { localQuery } from '../localState/clientOnly';
import {
  countries,
  DEFAULT_COUNTRY_CODE,
  isMarketKey,
  unsupportedCountryFallback,
} from './countries';
import type { CountryConfig } from './types';

export const GET_COUNTRY_CODE = localQuery('CountryCode', ['countryCode']);

/** The market that the device's locale suggests. */
export function getDefaultCountry(): CountryConfig {
  return getDefaultSupportedCountry(Object.values(countries), unsupportedCountryFallback);
}

/** The market that the user works in; before the store exists, the device's. */
export function getLocalCountry(): CountryConfig {
  const client = clientInstance.instance;
  if (!client) return getDefaultCountry();
  const code = readCountryCode(client);
  return countries[isMarketKey(code) ? code : DEFAULT_COUNTRY_CODE];
}

function readCountryCode(client: NonNullable<typeof clientInstance.instance>): unknown {
  try {
    return client.readQuery({ query: GET_COUNTRY_CODE })?.countryCode;
  } catch {
    // A failed read counts as no code, which `getLocalCountry` turns into the default market.
    return undefined;
  }
}

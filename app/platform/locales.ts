import { getLocales } from 'expo-localization';

type DeviceLocale = { languageTag: string; regionCode: string };

/** The device's preferred locales, the first one first. */
export function getDeviceLocales(): DeviceLocale[] {
  return getLocales().map(({ languageTag, regionCode }) => ({
    languageTag,
    regionCode: regionCode ?? '',
  }));
}

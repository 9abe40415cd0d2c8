type DeviceLocale = { languageTag: string; regionCode: string };

/** The browser's preferred locales, the first one first. */
export function getDeviceLocales(): DeviceLocale[] {
  return navigator.languages.map((languageTag) => ({
    languageTag,
    regionCode: new Intl.Locale(languageTag).region ?? '',
  }));
}

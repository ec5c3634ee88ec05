import { getLocales } from 'expo-localization';

/** The language the phone or browser is set to, as its two-letter code. */
export function phoneLanguage(): string {
  return getLocales()[0]?.languageCode ?? 'en';
}

/** Only a web page has to declare its language. */
export const setPageLanguage = (_language: string): void => {};

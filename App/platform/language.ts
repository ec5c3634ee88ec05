import { getLocales } from 'expo-localization';

/** The language the phone or browser is set to, as its two-letter code. */
export function phoneLanguage(): string {
  return getLocales()[0]?.languageCode ?? 'en';
}

/** Only a web page has a language of its own. */
export const setPageLanguage = (_language: string): void => {};

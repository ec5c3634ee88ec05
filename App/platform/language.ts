import { getLocales } from 'expo-localization';

/** The language the phone or browser is set to, as its two-letter code. */
export function phoneLanguage(): string {
  return getLocales()[0]?.languageCode ?? 'en';
}

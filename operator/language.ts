export type Language = 'en' | 'no';

/** A text in both languages of the app, as the CMS keeps it too. */
export interface Text {
  en: string;
  no: string;
}

export const both = (en: string, no: string): Text => ({ en, no });

/** From "nb-NO", "en-US", or a header that begins so. */
export const languageOf = (locale: string | null | undefined): Language =>
  /^(nb|nn|no)\b/i.test(locale ?? '') ? 'no' : 'en';

const isText = (value: object): value is Text =>
  Object.keys(value).length === 2 && 'en' in value && 'no' in value && typeof value.en === 'string';

/** The same value with every two-language text in it turned into the one that was asked for. */
export function inLanguage(value: unknown, language: Language): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map((entry) => inLanguage(entry, language));
  if (isText(value)) return value[language];
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, inLanguage(entry, language)]));
}

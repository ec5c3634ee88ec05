import { provideStrings } from '../foundation/strings';
import { Languages } from '../foundation/vocabulary';
import { phoneLanguage } from '../platform/language';
import type { LocalizedText } from './productNames';
import { readTexts } from './readTexts';
import type { StringTypes } from './tables';

/** Bokmål serves nynorsk too; every other language than Norwegian reads English. Fixed for the whole run. */
const language = ['nb', 'nn', 'no'].includes(phoneLanguage()) ? Languages.nb : Languages.en;

export const localizedStrings: StringTypes = readTexts(language);

provideStrings(localizedStrings);

export const getMappedLanguage = (): Languages => language;

/** A text that the active language lacks reads as the empty text, never as the other language's. */
export const translate = (text: LocalizedText | null | undefined): string =>
  (language === Languages.nb ? text?.no : text?.en) ?? '';

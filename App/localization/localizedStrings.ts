import { provideStrings } from '@/foundation/strings';
import { Languages } from '@/foundation/vocabulary';
import { phoneLanguage, setPageLanguage } from '@/platform/language';
import type { LocalizedText } from './productNames';
import { type StringTypes, tables } from './tables';

/** Bokmål serves nynorsk too; every other language than Norwegian reads English. */
const readLanguage = () => (['nb', 'nn', 'no'].includes(phoneLanguage()) ? Languages.nb : Languages.en);

const language = readLanguage();

/** Whether the phone has been set to another language since the app was started. Only a restart changes the texts. */
export const isLanguageOutdated = (): boolean => readLanguage() !== language;

export const localizedStrings: StringTypes = language === Languages.nb ? tables.nb : tables.en;

provideStrings(localizedStrings);
setPageLanguage(language);

export const getMappedLanguage = (): Languages => language;

/** A text that the active language lacks reads as the empty text, never as the other language's. */
export const translate = (text: LocalizedText | null | undefined): string =>
  (language === Languages.nb ? text?.no : text?.en) ?? '';

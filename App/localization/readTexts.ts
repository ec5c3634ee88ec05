import { Languages } from '../foundation/vocabulary';
import { type StringTypes, tables } from './tables';

/** Phones have all texts at hand. */
export const readTexts = (language: Languages): StringTypes => (language === Languages.nb ? tables.nb : tables.en);

export const loadAllTexts = async (): Promise<void> => {};

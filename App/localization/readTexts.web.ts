import { Languages } from '../foundation/vocabulary';
import { pick } from './both';
import { firstSections } from './firstSections';
import type { StringTypes } from './tables';

let fillUp = async (): Promise<void> => {};

/** A browser fetches what it shows: the table holds the first sections alone until `loadAllTexts` has filled it up. */
export function readTexts(language: Languages): StringTypes {
  const index = language === Languages.nb ? 1 : 0;
  // Screen readers pronounce the page accordingly.
  document.documentElement.lang = language;
  const table = pick(firstSections, index) as StringTypes;
  fillUp = async () => {
    const { otherSections } = await import('./otherSections');
    Object.assign(table, pick(otherSections, index));
  };
  return table;
}

let loading: Promise<void> | undefined;

export function loadAllTexts(): Promise<void> {
  loading ??= fillUp().catch((error) => {
    loading = undefined;
    throw error;
  });
  return loading;
}

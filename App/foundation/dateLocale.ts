/**
 * The language that dates are written in; undefined until start-up has set it. In a module of its own, as start-up
 * would otherwise run `dates.ts` and its libraries.
 */
export let dateLocale: string | undefined;

export function setDateLocale(languageTag: string): void {
  dateLocale = languageTag;
}

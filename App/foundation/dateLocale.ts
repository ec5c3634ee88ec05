/** What dates are written in; unset until start-up has chosen it. It does so without the weight of dates.ts. */
export let dateLocale: string | undefined;

export function setDateLocale(languageTag: string): void {
  dateLocale = languageTag;
}

/** The language the browser is set to, as its code without the region. */
export function phoneLanguage(): string {
  return navigator.language?.split('-')[0]?.toLowerCase() || 'en';
}

/** Screen readers pronounce the page accordingly. */
export function setPageLanguage(language: string): void {
  document.documentElement.lang = language;
}

/** Tells screen readers how to pronounce the page, and the browser that it needs no translation. */
export function setPageLanguage(language: string) {
  document.documentElement.lang = language;
}

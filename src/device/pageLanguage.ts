/** Needed in browsers only: a phone tells its screen reader the language itself. */
export const setPageLanguage = (_language: string) => {};

/** A phone tells its screen reader itself which language it speaks. */
export const setPageLanguage = (_language: string) => {};

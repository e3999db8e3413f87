/** Needed in browsers only: phones have all code from the beginning. */
export const fetchRestOfCode = () => {};

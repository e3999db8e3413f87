/** Phones have all code from the beginning. */
export const fetchRestOfCode = () => {};

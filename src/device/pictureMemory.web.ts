/** Needed on phones only: a browser frees its memory itself. */
export const clearPictureMemory = () => {};

/** A browser looks after its own. */
export const clearPictureMemory = () => {};

/** Needed in browsers only: the app's own pictures are already on the phone. */
export const preloadPicture = (_picture: number) => {};

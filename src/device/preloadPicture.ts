/** Phones have the app's own pictures at hand. */
export const preloadPicture = (_picture: number) => {};

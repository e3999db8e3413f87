/** Fetches one of the app's own pictures ahead: a browser takes six requests at a time, and pictures wait like all others. */
export const preloadPicture = (picture: number) => {
  new Image().src = String(picture);
};

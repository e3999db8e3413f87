/**
 * Fetches one of the app's own pictures ahead: a browser sends only six requests at a time, and a picture has to wait
 * for its turn.
 */
export const preloadPicture = (picture: number) => {
  new Image().src = String(picture);
};

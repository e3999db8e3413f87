import path from 'node:path';

/** Where the film of a drawn face lies that Chromium takes for its camera. */
export const cameraFilm = (face: string) => path.resolve(__dirname, '.camera', `${face}.y4m`);

import path from 'node:path';

/** The path of the film that Chromium shows instead of a camera: a drawn face. */
export const cameraFilm = (face: string) => path.resolve(__dirname, '.camera', `${face}.y4m`);

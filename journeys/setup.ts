import { existsSync } from 'node:fs';
import { filmFace } from '../scripts/fake-camera';
import { cameraFilm } from './cameraFilm';

/** Makes the films for the camera, unless they exist. */
export default async function setup() {
  for (const face of ['portrait'] as const) if (!existsSync(cameraFilm(face))) await filmFace(face, cameraFilm(face));
}

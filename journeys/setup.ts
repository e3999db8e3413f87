import { existsSync } from 'node:fs';
import { filmFace } from '../scripts/fake-camera';
import { cameraFilm } from './camera';

/** Films the drawn faces for the camera, once. */
export default async function setup() {
  for (const face of ['portrait'] as const) if (!existsSync(cameraFilm(face))) await filmFace(face, cameraFilm(face));
}

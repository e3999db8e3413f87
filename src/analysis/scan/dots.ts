import type { ColortypeTask } from '@/api/tasksAPI';
import { getScaledCoords } from '../parts/photoGeometry';

/** `x` and `y` in points of the view, `delay` in milliseconds. */
export type Dot = { x: number; y: number; delay: number };
type Size = { width: number; height: number };

/** Milliseconds that the wave of light takes from the top of the face to the bottom. */
export const waveMs = 3800;
/** A dot grows for a second, stays bright for a moment, and fades for a second. */
export const swellMs = 1000;
export const brightMs = 250;

/** Places the landmarks on a view that the photo covers, sorted from top to bottom. */
export function placeDots(landmarks: ColortypeTask['face_landmarks'], photo: Size, area: Size): Dot[] {
  const sizes = {
    imageWidth: photo.width,
    imageHeight: photo.height,
    screenWidth: area.width,
    screenHeight: area.height,
  };
  const points = Object.values(landmarks ?? {}).flatMap((group) => group ?? []);
  return points
    .sort(([, a], [, b]) => a - b)
    .map((point, i) => {
      const { left, top } = getScaledCoords(point, sizes);
      return { x: left, y: top, delay: (i / points.length) * waveMs };
    });
}

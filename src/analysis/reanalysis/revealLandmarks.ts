import type { ColortypeTask } from '@/api/tasksAPI';
import { getScaledCoords } from '../parts/photoGeometry';

type Size = { width: number; height: number };
type Group = { name: string; delay: number; dots: { left: number; top: number }[] };

/** Milliseconds within which all groups of landmarks begin to appear, one after the other. */
const revealMs = 900;

/** The positions of the landmarks in a view that the photo covers. */
export function revealLandmarks(
  landmarks: ColortypeTask['face_landmarks'] | undefined,
  photo: Size,
  area: Size,
): Group[] {
  const sizes = {
    imageWidth: photo.width,
    imageHeight: photo.height,
    screenWidth: area.width,
    screenHeight: area.height,
  };
  return Object.entries(landmarks ?? {}).map(([name, points], i, groups) => ({
    name,
    delay: (revealMs / groups.length) * i,
    dots: (points ?? []).map((point) => getScaledCoords(point, sizes)),
  }));
}

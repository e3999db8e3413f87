import type { ColortypeTask } from '@/api/tasksAPI';
import type { Box } from '@/device/photo';

/**
 * The part of a selfie that becomes the user's portrait. It extends beyond the photo's upper edge by half the space
 * below the chin, so that the face is lower and has some space above. Undefined without landmarks.
 */
export function portraitCrop(
  landmarks: ColortypeTask['face_landmarks'],
  { width, height }: { width: number; height: number },
): Box | undefined {
  const groups = Object.values(landmarks ?? {});
  if (!groups[0] || groups[0].length < 2) return undefined;
  const lowest = Math.max(0, ...groups.flatMap((points) => points ?? []).map(([, y]) => y));
  const air = ((1 - lowest) * height) / 2;
  return { x: 0, y: -air, width, height: height + air + 0.01 * height };
}

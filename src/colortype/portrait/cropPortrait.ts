import type { ColortypeTask } from '@/api/tasksAPI';
import { fitPhoto, photoSize } from '@/device/photo';
import { isAndroid } from '@/device/platform';
import { portraitCrop } from './portraitCrop';

/** The address of the analyzed photo: its first size, or else the original. Empty without a task. */
export const photoOfTask = (task: ColortypeTask | null | undefined): string =>
  task?.images?.[0]?.slices_info?.[0]?.url || task?.image_url || '';

/** Cuts the portrait out of the analyzed photo. Resolves to its address, or to undefined if there are no landmarks. */
export async function cropPortrait(task: ColortypeTask): Promise<string | undefined> {
  const photo = photoOfTask(task);
  const crop = portraitCrop(task.face_landmarks, await photoSize(photo));
  if (!crop) return undefined;
  if (isAndroid) crop.y = 0; // on Android the extra space is at the bottom instead of the top
  // if it can't be cut, the whole photo is the portrait
  return fitPhoto(photo, { max: Infinity, quality: 0.9, crop }).then(
    ({ uri }) => uri,
    () => task.image_url,
  );
}

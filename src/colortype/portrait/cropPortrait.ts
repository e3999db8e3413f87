import type { ColortypeTask } from '@/api/tasksAPI';
import { fitPhoto, photoSize } from '@/device/photo';
import { isAndroid } from '@/device/platform';
import { portraitCrop } from './portraitCrop';

/** The photo that was analyzed: its first size, or as it was sent. Empty without a task. */
export const photoOfTask = (task: ColortypeTask | null | undefined): string =>
  task?.images?.[0]?.slices_info?.[0]?.url || task?.image_url || '';

/** Cuts a portrait out of the analyzed photo and answers its address; undefined without landmarks. */
export async function cropPortrait(task: ColortypeTask): Promise<string | undefined> {
  const photo = photoOfTask(task);
  const crop = portraitCrop(task.face_landmarks, await photoSize(photo));
  if (!crop) return undefined;
  if (isAndroid) crop.y = 0; // the air goes below there
  // a portrait that can't be cut is still a portrait
  return fitPhoto(photo, { max: Infinity, quality: 0.9, crop }).then(
    ({ uri }) => uri,
    () => task.image_url,
  );
}

import { latest } from '@/api/latest';
import type { ColortypeTask } from '@/api/tasksAPI';
import { keepPhoto } from '@/device/photo';
import { storeData } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { cropPortrait } from './portrait/cropPortrait';
import { portraitName } from './useLastTaskPhoto';

const crops = latest();

/**
 * Stores the portrait from an analysis on this phone, for `useLastTaskPhoto`. Without landmarks the previous one stays.
 */
export async function savePhotoWithLandmarksCrop(task: ColortypeTask | null | undefined): Promise<void> {
  if (!task) return;
  const turn = crops.start();
  const portrait = await cropPortrait(task).catch(() => undefined);
  if (!portrait || !turn.isCurrent()) return;
  const kept = await keepPhoto(portraitName, portrait).catch(() => task.image_url);
  if (turn.isCurrent()) await storeData(AsyncStorageKeys.lastTaskPhoto, kept);
}

import { useEffect } from 'react';
import { rememberUser } from '@/api/credentials';
import { keepPhoto, keptPhoto } from '@/device/photo';
import { checkIsTheSameDay, getToday } from '@/general/time';
import { sharedState, useShared } from '@/state/sharedState';
import { storedState } from '@/state/storedState';

/**
 * The day's photo, until the backend has analyzed it. After a failure users can send it again, even if they have left
 * the page or closed the app meanwhile, so that they needn't dress up a second time.
 */
const unsent = sharedState<string | null>(null);
/** When it was taken. Empty if none waits. */
const takenAt = storedState<string>('unsentOutfitPhoto');
const photoName = 'outfit';

export async function setUnsent(photo: string): Promise<void> {
  if (photo === unsent.get()) return;
  unsent.set(photo);
  const isKept = await keepPhoto(photoName, photo).catch(() => false); // otherwise it is there until the app is closed
  if (isKept && unsent.get() === photo) await takenAt.change(getToday);
}

export function dropUnsent() {
  unsent.set(null);
  void takenAt.change(() => '');
}

export function useUnsentPhoto(): string | null {
  useEffect(() => void findKept(), []);
  return useShared(unsent);
}

/** Finds the photo that was waiting when the app was closed, if it is of today. */
async function findKept() {
  const isSameUser = rememberUser();
  if (!checkIsTheSameDay(await takenAt.read())) return;
  const photo = await keptPhoto(photoName).catch(() => null);
  if (isSameUser() && takenAt.get()) unsent.set((now) => now ?? photo);
}

import { useEffect } from 'react';
import { unsentPhotos, useUnsentPhotos } from '@/api/unsentPhotos';
import { sharedState } from '@/state/sharedState';

/** Photos whose garments are to come into the closet. Users without a line can take one after the other. */
export const closetPhotos = unsentPhotos('garments', { most: 20 });

/**
 * Photos whose garments the user is choosing from. They are kept until that is over, as the phone may close the app
 * meanwhile.
 */
const open = sharedState<readonly string[]>([]);
export const beginChoice = (photos: readonly string[]) => open.set((now) => [...now, ...photos]);
export const endChoice = () => closetPhotos.drop(open.get());

export function keepForCloset(photos: readonly string[]) {
  endChoice();
  open.reset();
  closetPhotos.keep(photos);
}

/** The photos to offer again. Where they are offered, no choice is open any more. */
export function useWaitingPhotos(): string[] {
  useEffect(endChoice, []);
  return useUnsentPhotos(closetPhotos).filter((photo) => !open.get().includes(photo));
}

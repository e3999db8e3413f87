import { useEffect, useEffectEvent, useState } from 'react';
import { useLatest } from '@/api/latest';
import type { DetectionUpload } from '@/api/userClothingItemsAPI';
import { detect, inTurns, type PhotoResult } from '../detectAll';
import { closetPhotos } from '../parts/closetPhotos';

/** A photo with its number among all, counted from 1. */
export type Photo = { upload: DetectionUpload; number: number; result?: PhotoResult };
export type FoundPhoto = Photo & { result: Extract<PhotoResult, { state: 'found' }> };

type Options = {
  uploadDirectly?: boolean;
  removeUnavailableForGen?: boolean;
  /** Called once every photo has a result or has failed. */
  onSettled: (photos: Photo[]) => void;
};

export const isFound = (photo: Photo): photo is FoundPhoto => photo.result?.state === 'found';
/** The phone itself can't read the photo. */
export const isUnreadable = ({ result }: Photo) => result?.state === 'empty' && Boolean(result.problem);
export const hasFailed = ({ result }: Photo) => result?.state === 'failed';

/**
 * Looks for garments on all photos. A photo that fails doesn't stop the others, and `retry` sends only those that
 * failed. Results that arrive after the screen has closed are dropped.
 */
export function useDetection(uploads: DetectionUpload[], { onSettled, ...options }: Options) {
  const [photos, setPhotos] = useState<Photo[]>(() => uploads.map((upload, i) => ({ upload, number: i + 1 })));
  const questions = useLatest();

  async function search(all: Photo[]) {
    const turn = questions.start();
    const results = new Map(all.map((photo) => [photo.number, photo.result]));
    const current = () => all.map((photo) => ({ ...photo, result: results.get(photo.number) }));
    const open = all.filter(({ result }) => !result);
    await inTurns(open, async ({ number, upload }) => {
      if (!turn.isCurrent()) return;
      results.set(number, await detect(upload, { ...options, signal: turn.signal }));
      if (turn.isCurrent()) setPhotos(current());
    });
    if (!turn.isCurrent()) return;
    const addresses = (state: PhotoResult['state']) =>
      current().flatMap(({ upload, result }) => (result?.state === state ? [upload.photo_url] : []));
    closetPhotos.drop(addresses('empty'));
    closetPhotos.setAnalyzed(addresses('found'));
    onSettled(current());
  }
  const begin = useEffectEvent(() => search(photos));
  useEffect(() => void begin(), []);

  function retry() {
    const again = photos.map((photo) => (hasFailed(photo) ? { ...photo, result: undefined } : photo));
    setPhotos(again);
    void search(again);
  }
  return { photos, retry };
}

import { unsentPhotos } from '@/api/unsentPhotos';

/** The selfie for color type and style type. The camera offers it again. */
export const unsentSelfie = unsentPhotos('selfie');

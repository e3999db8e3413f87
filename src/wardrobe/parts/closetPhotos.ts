import { unsentPhotos } from '@/api/unsentPhotos';

/**
 * Photos whose garments are to come into the closet, until the user has chosen among these. Users without a line can
 * take one after the other.
 */
export const closetPhotos = unsentPhotos('garments', { most: 20 });

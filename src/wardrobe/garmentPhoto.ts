import { unsentPhotos } from '@/api/unsentPhotos';

/**
 * The last photo that was taken with the garments' camera, until the backend has analyzed it. The camera offers it
 * again.
 */
export const garmentPhoto = unsentPhotos('garment');

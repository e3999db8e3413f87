import { Image } from 'expo-image';

/** Frees the memory that pictures out of sight still take: the long lists of the shop and the closet fill it. */
export const clearPictureMemory = (): void => void Image.clearMemoryCache().catch(() => {});

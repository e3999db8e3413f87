import { Image } from 'expo-image';

/** Frees the memory of pictures that are no longer visible. The long lists of the shop and the closet fill it up. */
export const clearPictureMemory = (): void => void Image.clearMemoryCache().catch(() => {});

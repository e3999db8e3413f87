import { fitPhoto } from './photo';

/** Makes a smaller copy of a photo of garments or of the whole body, to be uploaded from a phone. */
export const resizePhoto = async (uri: string): Promise<string> =>
  (await fitPhoto(uri, { max: 1024, maxHeight: 2048, quality: 0.95 })).uri;

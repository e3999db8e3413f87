import { fitPhoto } from './photo';

/** A smaller copy of a photo of garments or of the whole body, fit to be uploaded over a phone's line. */
export const resizePhoto = async (uri: string): Promise<string> =>
  (await fitPhoto(uri, { max: 1024, maxHeight: 2048, quality: 0.95 })).uri;

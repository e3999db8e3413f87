import { thisUser } from '@/api/credentials';
import { RequestError } from '@/api/httpClient';
import { isPhotoBlameless, UploadError } from '@/api/uploadPhoto';
import {
  type DetectionUpload,
  type OneToManyResult,
  postOneToManyShot,
  postOneToManyShotDirectly,
} from '@/api/userClothingItemsAPI';
import { crashReports } from '@/device/crashReports';
import { resizePhoto } from '@/device/resizePhoto';
import { isAbortRequestError } from '@/general/retries';
import { strings } from '@/i18n/strings';
import { ClothesDetectionErrors } from './addItem';
import { garmentPhoto } from './garmentPhoto';

/** The result of one photo: garments, no garments, or a failure. Only photos that failed can be sent again. */
export type PhotoResult =
  | ({ state: 'found' } & OneToManyResult)
  | { state: 'empty'; error: ClothesDetectionErrors; problem?: string }
  | { state: 'failed'; error: ClothesDetectionErrors };

type Options = {
  /** Aborted when the user has left: the photo needn't be sent any more. */
  signal: AbortSignal;
  uploadDirectly?: boolean;
  removeUnavailableForGen?: boolean;
};

/** Where photos come straight from the garments' camera. */
const afterCamera = ['ai_stylist', 'style_course'];

/** Finds the garments on one photo. Never rejects. */
export async function detect(photo: DetectionUpload, options: Options): Promise<PhotoResult> {
  const result = await search(photo, options);
  if (result.state !== 'failed' && afterCamera.includes(photo.app_screen)) garmentPhoto.drop();
  return result;
}

async function search(original: DetectionUpload, options: Options): Promise<PhotoResult> {
  const { connectionError, processingError, noItemFound } = ClothesDetectionErrors;
  const user = thisUser();
  const upload = await madeSmaller(original).catch((error: unknown) =>
    crashReports.message('Error resizing wardrobe image photo', { error: String(error) }),
  );
  // sending it again wouldn't help: the user needs another photo
  if (!upload) return { state: 'empty', error: noItemFound, problem: strings.addItemsWithCards_resizeError };
  const post = options.uploadDirectly ? postOneToManyShotDirectly : postOneToManyShot;
  try {
    const { thumbnail, items } = await post(upload, user, options.signal);
    const usable = options.removeUnavailableForGen ? items.filter((item) => item.look_gen_available !== false) : items;
    return usable.length > 0
      ? { state: 'found', thumbnail, items: usable }
      : { state: 'empty', error: processingError };
  } catch (error) {
    // the backend has analyzed the photo
    if (error instanceof RequestError && !isPhotoBlameless(error)) return { state: 'empty', error: noItemFound };
    const status = error instanceof RequestError ? (error.response?.status ?? 0) : 500;
    // no reply, or one of a captive portal, as hotels have, instead of the backend's
    const isLine = status < 400 || isAbortRequestError(error) || error instanceof UploadError;
    return { state: 'failed', error: isLine ? connectionError : processingError };
  }
}

const madeSmaller = async (upload: DetectionUpload) =>
  upload.isOriginal ? { ...upload, photo_url: await resizePhoto(upload.photo_url) } : upload;

/** This many photos are resized, sent and analyzed at a time. The upload itself takes them one by one. */
const atOnce = 4;

/** Calls `work` for every entry, in their order, `atOnce` at a time. */
export async function inTurns<Entry>(entries: Entry[], work: (entry: Entry) => Promise<void>): Promise<void> {
  const waiting = [...entries];
  const worker = async () => {
    for (let next = waiting.shift(); next !== undefined; next = waiting.shift()) await work(next);
  };
  await Promise.all(Array.from({ length: atOnce }, worker));
}

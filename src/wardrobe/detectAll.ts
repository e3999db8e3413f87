import { thisUser } from '@/api/credentials';
import { RequestError } from '@/api/httpClient';
import { UploadError } from '@/api/uploadPhoto';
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

/** What a photo brought: garments, none, or no answer. One that got no answer can be sent again. */
export type PhotoResult =
  | ({ state: 'found' } & OneToManyResult)
  | { state: 'empty'; error: ClothesDetectionErrors; problem?: string }
  | { state: 'failed'; error: ClothesDetectionErrors };

type Options = {
  /** Fires when the user has left: the photo needn't go up any more. */
  signal: AbortSignal;
  uploadDirectly?: boolean;
  removeUnavailableForGen?: boolean;
};

/** Finds the garments on one photo. Never fails. */
export async function detect(original: DetectionUpload, options: Options): Promise<PhotoResult> {
  const { connectionError, processingError, noItemFound } = ClothesDetectionErrors;
  const user = thisUser();
  const upload = await madeSmaller(original).catch((error: unknown) =>
    crashReports.message('Error resizing wardrobe image photo', { error: String(error) }),
  );
  // no use in sending it again: only another photo helps
  if (!upload) return { state: 'empty', error: noItemFound, problem: strings.addItemsWithCards_resizeError };
  const post = options.uploadDirectly ? postOneToManyShotDirectly : postOneToManyShot;
  try {
    const { thumbnail, items } = await post(upload, user, options.signal);
    const usable = options.removeUnavailableForGen ? items.filter((item) => item.look_gen_available !== false) : items;
    return usable.length > 0
      ? { state: 'found', thumbnail, items: usable }
      : { state: 'empty', error: processingError };
  } catch (error) {
    const status = error instanceof RequestError ? (error.response?.status ?? 0) : 500;
    if (status >= 400 && status < 500) return { state: 'empty', error: noItemFound }; // the backend has looked at it
    // nobody has answered, or only a hotel's network
    const isLine = status < 400 || isAbortRequestError(error) || error instanceof UploadError;
    return { state: 'failed', error: isLine ? connectionError : processingError };
  }
}

const madeSmaller = async (upload: DetectionUpload) =>
  upload.isOriginal ? { ...upload, photo_url: await resizePhoto(upload.photo_url) } : upload;

/** So many photos are made smaller, sent and searched at a time. Upload itself takes them one by one. */
const atOnce = 4;

/** Does the work for every entry, a few at a time, in their order. */
export async function inTurns<Entry>(entries: Entry[], work: (entry: Entry) => Promise<void>): Promise<void> {
  const waiting = [...entries];
  const worker = async () => {
    for (let next = waiting.shift(); next !== undefined; next = waiting.shift()) await work(next);
  };
  await Promise.all(Array.from({ length: atOnce }, worker));
}

import { isAbortRequestError } from '@/general/retries';
import { limited, RequestError } from './httpClient';
import { uploadPhoto, type UploadUrl } from './uploadPhoto';

type Upload = {
  folder: string;
  photo: string;
  /** Fires once nobody wants the photo to go up any more: those that wait behind it needn't wait for it. */
  signal: AbortSignal;
};

/** Milliseconds for one photo to go up. */
const patienceMs = 30_000;

/** Resolves once no photo is on its way, and fails if the last one ran out of time. */
let free: Promise<void> = Promise.resolve();

/**
 * Uploads photos one after the other: on a slow line, several at once would all run out of time. If one does so alone, the
 * line is dead, and those that wait behind it fail as well.
 */
export function uploadInTurn({ folder, photo, signal }: Upload): Promise<UploadUrl> {
  const upload = free.then(async () => {
    if (signal.aborted) throw new RequestError('ERR_CANCELED');
    const limit = limited(signal, patienceMs);
    return uploadPhoto(folder, photo, limit.signal).finally(limit.release);
  });
  const end = upload.then(
    () => {},
    (error: unknown) => {
      if (isAbortRequestError(error) && !signal.aborted) throw error;
    },
  );
  end.catch(() => {
    if (free === end) free = Promise.resolve(); // the next photo tries again
  });
  free = end;
  return upload;
}

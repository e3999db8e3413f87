import { isAbortRequestError } from '@/general/retries';
import { limited, RequestError } from '../httpClient';
import { type UploadUrl, uploadPhoto } from '../uploadPhoto';

type Upload = {
  folder: string;
  photo: string;
  /** Aborts the upload when the photo is no longer wanted, so that the next photos needn't wait for it. */
  signal: AbortSignal;
};

/** Milliseconds for the upload of one photo. */
const patienceMs = 30_000;

/** Resolves when no photo is being uploaded. Rejects if the last one has run out of time. */
let free: Promise<void> = Promise.resolve();

/**
 * Uploads photos one after the other: on a slow line, several at once would all run out of time. If a single photo runs
 * out of time, the line is dead, and the uploads that wait behind it fail as well.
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

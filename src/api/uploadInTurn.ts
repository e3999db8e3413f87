import { isAbortRequestError, newAbortSignal } from '@/general/retries';
import { whenUserChanges } from '@/state/sharedState';
import type { User } from './api';
import { RequestError } from './httpClient';
import { uploadPhoto, type UploadUrl } from './uploadPhoto';

type Upload = { folder: string; photo: string; user: User };

/** Milliseconds for one photo to go up. */
const patienceMs = 30_000;

/** Resolves once no photo is on its way, and fails if the last one ran out of time. */
let free: Promise<void> = Promise.resolve();
whenUserChanges(() => (free = Promise.resolve()));

/**
 * Uploads photos one after the other: on a slow line, several at once would all run out of time. If one does so alone, the
 * line is dead, and those that wait behind it fail as well.
 */
export function uploadInTurn({ folder, photo, user }: Upload): Promise<UploadUrl> {
  const upload = free.then(() => {
    if (!user.isHere()) throw new RequestError('ERR_CANCELED');
    return uploadPhoto(folder, photo, newAbortSignal(patienceMs));
  });
  const end = upload.then(
    () => {},
    (error: unknown) => {
      if (isAbortRequestError(error)) throw error;
    },
  );
  end.catch(() => {
    if (free === end) free = Promise.resolve(); // the next photo tries again
  });
  free = end;
  return upload;
}

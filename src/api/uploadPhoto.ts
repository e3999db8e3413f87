import { photoBlob } from '@/device/photo';
import { fetchRetry, isAbortRequestError } from '@/general/retries';
import { api } from './api';
import { RequestError } from './httpClient';

export type UploadUrl = {
  /** The address to which the photo is uploaded. It contains its own authorisation. */
  presigned_url: string;
  /** The address at which the backend finds the photo afterwards. */
  url: string;
};

/** The photo didn't reach the storage. The message contains the storage's answer. */
export class UploadError extends Error {}

/** Refusals that aren't about the photo: no account yet or a rejected token, too slow a line, too many requests. */
const passing = [401, 408, 429];

/**
 * Whether the request failed without the photo being at fault: the backend was down, couldn't be reached, or a hotel's
 * network has replied in its place. Then the same photo can be sent again. Otherwise it would be refused again.
 */
export function isPhotoBlameless(error: unknown): boolean {
  if (!(error instanceof RequestError)) return error instanceof UploadError;
  const status = error.response?.status ?? 0;
  return status < 400 || status >= 500 || passing.includes(status);
}

/** Uploads the photo into a folder of the storage, in up to four attempts. Rejects if none succeeds. */
export async function uploadPhoto(
  folder: string,
  uri: string,
  signal: AbortSignal,
  extension?: string,
): Promise<UploadUrl> {
  const photo = await photoBlob(uri);
  const { data: place } = await api.get<UploadUrl>(
    `file_upload_url/${folder}/${extension ?? extensionOf(uri, photo)}`,
    {
      signal,
    },
  );
  const answer = await fetchRetry(place.presigned_url, { method: 'PUT', body: photo, signal }, 3).catch((error) => {
    throw isAbortRequestError(error) ? error : new UploadError(String(error));
  });
  if (!answer.ok) throw new UploadError(`Photo upload failed: ${(await answer.text()) || 'Unknown error'}`);
  return place;
}

/** In browsers the address of a chosen photo has no extension, so the photo's type is used. */
const extensionOf = (uri: string, { type }: Blob) =>
  /^(blob|data):/.test(uri) ? (type?.split('/')[1] ?? 'jpg') : (/\.(\w+)$/.exec(uri)?.[1] ?? 'jpg');

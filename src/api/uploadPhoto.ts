import { photoBlob } from '@/device/photo';
import { fetchRetry, isAbortRequestError } from '@/general/retries';
import { api } from './api';

export type UploadUrl = {
  /** Takes the photo; it carries its own authorisation. */
  presigned_url: string;
  /** Where the backend finds the photo afterwards. */
  url: string;
};

/** The photo never reached the storage. The message holds what the storage said. */
export class UploadError extends Error {}

/** Uploads the photo into a folder of the storage, which has four attempts to take it. Any other end is a failure. */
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

/** A browser's address of a picked photo has no extension: there the type tells it. */
const extensionOf = (uri: string, { type }: Blob) =>
  /^(blob|data):/.test(uri) ? (type?.split('/')[1] ?? 'jpg') : (/\.(\w+)$/.exec(uri)?.[1] ?? 'jpg');

import { RequestError } from '@/api/httpClient';
import { UploadError } from '@/api/uploadPhoto';

/**
 * Whether the request failed without the photo being at fault: the backend was down or couldn't be reached. Then the
 * same photo can be sent again. Requests that the backend refused would be refused again.
 */
export function isPhotoBlameless(error: unknown): boolean {
  if (error instanceof RequestError) return !error.response || error.response.status >= 500;
  return error instanceof UploadError;
}

/** Whether the photo of an analysis with this outcome can be sent again. */
export const canSendAgain = ({ kind, isPhotoFine }: { kind: string; isPhotoFine?: boolean }) =>
  kind === 'unreachable' || Boolean(isPhotoFine);

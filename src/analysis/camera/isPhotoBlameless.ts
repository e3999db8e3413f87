import { RequestError } from '@/api/httpClient';
import { UploadError } from '@/api/uploadPhoto';

/**
 * Whether the backend was out of order or out of reach, so that it never judged the photo: the same one is worth another
 * attempt. A question that it refused would be refused again.
 */
export function isPhotoBlameless(error: unknown): boolean {
  if (error instanceof RequestError) return !error.response || error.response.status >= 500;
  return error instanceof UploadError;
}

import type { ColortypeTask } from '@/api/tasksAPI';
import { photoError, unexpected } from './photoErrors';

export type Reason = {
  text: string;
  description: string;
  /** The backend gave no reason, or none that the app knows. */
  isUnexpected: boolean;
};

/**
 * Why a photo was declined, in the user's language. An error that the backend skipped comes before the one that stopped
 * the analysis, and the app's own text before the backend's.
 */
export function reasonOf({ ml_error_info: info, images }: ColortypeTask): Reason {
  const code = info?.ml_skipped_error_ids?.length ? info.ml_skipped_error_ids[0] : info?.ml_error_id || undefined;
  if (code === undefined) {
    const text = images?.[0]?.decline_reason;
    return { text: text || unexpected.photo, description: '', isUnexpected: !text };
  }
  if (!code) return { text: unexpected.error, description: '', isUnexpected: true };
  const known = photoError(code);
  const text = known?.error ?? (info?.skipped_errors?.[0] || info?.error_details?.en || unexpected.nameless);
  return { text, description: known?.description ?? '', isUnexpected: false };
}

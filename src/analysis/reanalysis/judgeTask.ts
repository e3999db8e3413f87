import type { ColortypeTask } from '@/api/tasksAPI';
import { photoError } from '../declined/photoErrors';

/** The error code for "the photo shows no white sheet of paper". */
const noWhiteSheetId = 11;

export type Verdict = 'underWay' | 'done' | 'declined' | 'noWhiteSheet' | 'useless';

/**
 * What a state of the analysis means. It is done only with a color type, and declined only if there is a text for the
 * fault.
 */
export function judgeTask({ status, color_type_id, ml_error_info }: ColortypeTask): Verdict {
  if (ml_error_info?.ml_error_id === noWhiteSheetId) return 'noWhiteSheet';
  if (ml_error_info?.error_details?.en || photoError(ml_error_info?.ml_error_id)) return 'declined';
  if (status === 'PROCESSING') return 'underWay';
  return status === 'FINISHED' && color_type_id ? 'done' : 'useless';
}

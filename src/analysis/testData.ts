import type { ColortypeTask } from '@/api/tasksAPI';

type ErrorInfo = NonNullable<ColortypeTask['ml_error_info']>;

/** The backend's error info for a photo without faults. */
export const makeErrorInfo = (parts: Partial<ErrorInfo> = {}): ErrorInfo => ({
  ml_error_id: null,
  ml_skipped_error_ids: [],
  skipped_errors: [],
  error_details: {},
  ...parts,
});

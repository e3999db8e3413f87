import type { ColortypeTask } from '@/api/tasksAPI';

type ErrorInfo = NonNullable<ColortypeTask['ml_error_info']>;

/** A finished analysis without a fault. */
export const makeTask = (parts: Partial<ColortypeTask> = {}): ColortypeTask => ({
  task_id: 7,
  task_type: 'CLASSIFY_COLOR_TYPE',
  status: 'FINISHED',
  image_url: 'http://storage/selfie.jpg',
  images: [],
  color_type_id: 33,
  archetype_id: 45,
  face_landmarks: { nose: [[0.5, 0.5]] },
  ml_color_palette: null,
  ml_error_info: null,
  time_created: 0,
  time_updated: 0,
  ...parts,
});

export const makeErrorInfo = (parts: Partial<ErrorInfo> = {}): ErrorInfo => ({
  ml_error_id: null,
  ml_skipped_error_ids: [],
  skipped_errors: [],
  error_details: {},
  ...parts,
});

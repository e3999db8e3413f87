import type { Task } from './task';

/** The faults that a selfie may have, by their ids. */
const photoErrors: Record<number, string> = {
  1: 'Unknown error',
  2: 'No face found',
  3: 'The face is cut off',
  4: 'Several people in the photo',
  5: 'The face is too far away',
  6: 'The face looks down',
  7: 'The eyes are half closed',
  8: 'Direct sunlight on the face',
  9: 'Poor light',
  10: 'Shadows on the face',
  11: 'No white sheet found',
  12: 'Glasses',
  13: 'Make-up',
  14: 'A hat',
  15: 'A smile',
};

type ErrorInfo = NonNullable<Task['ml_error_info']>;

/** A photo's faults in the form that a task has, without those that it was told to overlook; null if there are none. */
export function errorInfo(found: Partial<ErrorInfo>, overlooked: number[]): ErrorInfo | null {
  const stopping = found.ml_error_id && !overlooked.includes(found.ml_error_id) ? found.ml_error_id : null;
  const skipped = (found.ml_skipped_error_ids ?? []).filter((id) => !overlooked.includes(id));
  const texts = found.skipped_errors ?? skipped.map((id) => photoErrors[id] ?? photoErrors[1]);
  if (!stopping && !texts.length) return null;
  return {
    ml_error_id: stopping,
    ml_skipped_error_ids: skipped,
    skipped_errors: texts,
    error_details: found.error_details ?? { en: photoErrors[stopping ?? skipped[0]] ?? photoErrors[1] },
  };
}

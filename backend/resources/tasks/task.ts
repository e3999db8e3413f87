import { landmarks } from '../../../art/people/landmarks';
import type { Clock } from '../../clock';
import { demoAccount } from '../../demoUsers';
import { namedPicture } from '../../pictures/pictures';
import type { Pic } from '../../records';
import { userPart } from '../../users';

/** The colors of a face, "#RRGGBB", at least two for each part. Readers go by the order of the parts. */
export type FaceColors = Record<'lips' | 'eyes' | 'skin' | 'hair', { base: string[] }>;

export interface Task {
  task_id: number;
  task_type: 'CLASSIFY_COLOR_TYPE';
  status: 'PROCESSING' | 'FINISHED' | 'FROZEN';
  image_url: string;
  images: (Pic & { decline_reason: string | null })[];
  color_type_id: number | null;
  archetype_id: number | null;
  /** Fractions of the photo, y down; the first group frames the face. */
  face_landmarks: Record<string, [x: number, y: number][]> | null;
  ml_color_palette: FaceColors | null;
  ml_error_info: {
    ml_error_id: number | null;
    ml_skipped_error_ids: number[];
    skipped_errors: string[];
    error_details: { en: string };
  } | null;
  time_created: number;
  time_updated: number;
}

/** A task as the server keeps it: with its outcome, which nobody sees before it is ready. */
export interface StoredTask extends Task {
  ready: number;
  /** A second look at the colors, with a white sheet in the photo. */
  wb_alignment: boolean;
  /** Faults of a photo that this task overlooks. */
  disabled_error_ids: number[];
  /** Somebody heard that it isn't done yet, and will ask again. */
  isAwaited: boolean;
}

export const tasksOf = userPart<StoredTask[]>('tasks', {
  start: (user) =>
    (demoAccount(user)?.tasks ?? []).map((task) => ({
      ...(task as unknown as Task),
      images: [{ ...namedPicture(task.image_url), decline_reason: null }],
      image_url: namedPicture(task.image_url).slices_info[0].url,
      face_landmarks: landmarks(user.profile.gender),
      ready: 0,
      wb_alignment: false,
      disabled_error_ids: [],
      isAwaited: false,
    })),
  takeIn: (own, guest) => own.push(...guest),
});

const unseen = {
  status: 'PROCESSING',
  color_type_id: null,
  archetype_id: null,
  face_landmarks: null,
  ml_color_palette: null,
  ml_error_info: null,
} as const;

/** The task as everybody may see it now. */
export function taskNow(
  { ready, wb_alignment, disabled_error_ids, isAwaited, ...task }: StoredTask,
  clock: Clock,
): Task {
  return clock.now() < ready ? { ...task, ...unseen } : task;
}

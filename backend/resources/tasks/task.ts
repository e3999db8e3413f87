import { landmarks } from '../../../art/people/landmarks';
import type { Clock } from '../../clock';
import { demoAccount } from '../../demoUsers';
import { namedPicture } from '../../pictures/pictures';
import type { Pic } from '../../records';
import { userPart } from '../../users';

/** The colors of a face, "#RRGGBB", at least two for each part. The order of the parts matters to readers. */
export type FaceColors = Record<'lips' | 'eyes' | 'skin' | 'hair', { base: string[] }>;

export interface Task {
  task_id: number;
  task_type: 'CLASSIFY_COLOR_TYPE';
  status: 'PROCESSING' | 'FINISHED' | 'FROZEN';
  image_url: string;
  images: (Pic & { decline_reason: string | null })[];
  color_type_id: number | null;
  archetype_id: number | null;
  /** In fractions of the photo, y downwards. The first group is the outline of the face. */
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

/** A task with its result, as it is stored. The result stays hidden until `ready`. */
export interface StoredTask extends Task {
  ready: number;
  /** Whether it is a second analysis, with a white sheet in the photo. */
  wb_alignment: boolean;
  /** The ids of faults that this task overlooks. */
  disabled_error_ids: number[];
  /** Whether the app was told that the analysis isn't done yet, and so will ask again. */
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

/** The task in the form that replies have: without its result until it is ready. */
export function taskNow(
  { ready, wb_alignment, disabled_error_ids, isAwaited, ...task }: StoredTask,
  clock: Clock,
): Task {
  return clock.now() < ready ? { ...task, ...unseen } : task;
}

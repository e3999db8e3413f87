import type { ColortypeTask, CreatedTasks } from '@/api/tasksAPI';

export type Verdict =
  | { kind: 'done'; task: ColortypeTask }
  /** `isUsable`: the user decides whether the result is good enough. */
  | { kind: 'declined'; task: ColortypeTask; isUsable: boolean }
  | { kind: 'useless' };

/** The outcome of a selfie, from the backend's reply. */
export function judgeReply(reply: Partial<CreatedTasks> | null): Verdict {
  const task = reply?.task_group_id && reply.tasks?.find(({ task_type }) => task_type === 'CLASSIFY_COLOR_TYPE');
  if (!task) return { kind: 'useless' };
  const faults = task.ml_error_info;
  if (faults?.ml_error_id && task.status === 'FROZEN') return { kind: 'declined', task, isUsable: false };
  if (faults?.skipped_errors?.length && task.status === 'FINISHED') return { kind: 'declined', task, isUsable: true };
  return isComplete(task) ? { kind: 'done', task } : { kind: 'useless' };
}

/** An incomplete result would delete a type that the user has, or show a face without landmarks. */
export const isComplete = ({ archetype_id, color_type_id, face_landmarks }: ColortypeTask) =>
  Boolean(archetype_id && color_type_id && face_landmarks);

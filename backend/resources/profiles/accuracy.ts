import type { User } from '../../users';
import { hasAllSections } from '../quizzes/styleLetters';
import { hasDoneStyleQuiz } from '../quizzes/styleQuiz';
import { tasksOf } from '../tasks/task';

const measurements = [
  ...['height', 'neck', 'shoulders', 'chest', 'waist'],
  ...['hips', 'leg_circumference', 'leg_length', 'hand_girth', 'wrist'],
];

export interface Accuracy {
  /** Percent. */
  score: number;
  personal_style: boolean;
  color_analysis: boolean;
  style_quiz: boolean;
  body_measurements: boolean;
  bad_selfie: boolean;
}

/** Whether the selfie behind the user's color type had no faults; undefined if there is none. */
export function isSelfieGood(user: User) {
  const task = tasksOf(user).find(({ task_id }) => task_id === user.profile.favorite_ct_task_id);
  return task && !task.ml_error_info?.skipped_errors.length;
}

/** How complete a profile is, worked out from what the user has done. */
export function accuracyOf(user: User): Accuracy {
  const { profile } = user;
  const done = {
    personal_style: profile.color_type_id !== null && profile.archetype_id !== null,
    color_analysis: tasksOf(user).some((task) => task.wb_alignment && task.status === 'FINISHED'),
    style_quiz: hasDoneStyleQuiz(user) || hasAllSections(user),
    body_measurements: measurements.every((name) => profile.body_measurements[name]),
  };
  const score =
    (done.personal_style ? 40 : 0) +
    20 * [done.color_analysis, done.style_quiz, done.body_measurements].filter(Boolean).length;
  return { score, ...done, bad_selfie: isSelfieGood(user) === false, ...user.accuracy };
}

import type { User } from '@/api/api';
import { thisUser } from '@/api/credentials';
import type { Turn } from '@/api/latest';
import { type ColortypeTask, createWBColortypeTask, getTaskFromServer } from '@/api/tasksAPI';
import { fitPhoto, type Photo } from '@/device/photo';
import { isAbortRequestError, sleep } from '@/general/retries';
import { isPhotoBlameless } from '../camera/isPhotoBlameless';
import { judgeTask } from './judgeTask';

export type Outcome =
  | { kind: 'done' | 'declined'; task: ColortypeTask; photo: Photo }
  | { kind: 'noWhiteSheet' }
  /** With `isPhotoFine` the same photo is worth another attempt, too. */
  | { kind: 'failed'; isPhotoFine: boolean }
  /** The line is too slow: the same photo is worth another attempt. */
  | { kind: 'unreachable'; error: unknown };

type Options = {
  preventSaving: boolean;
  /** Faults of the photo that the backend overlooks. */
  disabledErrorsIds: number[];
  /** The photo is ready and goes out now. */
  onPhoto: (photo: Photo) => void;
  /** The backend has told how the analysis stands. */
  onTask: (task: ColortypeTask) => void;
};

const pollMs = 1000;
/** Milliseconds for one answer, attempts over a poor line included. */
const answerMs = 10_000;
/** Milliseconds, from the first answer on, that a result without landmarks keeps the user waiting. */
const landmarksMs = 10_000;

/** Sends a photo and asks how its analysis stands until there is an outcome; without one, nobody wants it any more. */
export async function analyzeColors(uri: string, turn: Turn, options: Options): Promise<Outcome | undefined> {
  const user = thisUser();
  try {
    const photo = await fitPhoto(uri, { max: 1200, quality: 0.87 });
    if (!turn.isCurrent()) return;
    options.onPhoto(photo);
    const task = await analyze(photo, user, turn, options);
    return turn.isCurrent() ? judge(task, photo) : undefined;
  } catch (error) {
    if (!turn.isCurrent()) return;
    return isAbortRequestError(error)
      ? { kind: 'unreachable', error }
      : { kind: 'failed', isPhotoFine: isPhotoBlameless(error) };
  }
}

function judge(task: ColortypeTask, photo: Photo): Outcome {
  const verdict = judgeTask(task);
  if (verdict === 'done' || verdict === 'declined') return { kind: verdict, task, photo };
  return verdict === 'noWhiteSheet' ? { kind: verdict } : { kind: 'failed', isPhotoFine: false };
}

/** Answers the task as it stands at the end. */
async function analyze(photo: Photo, user: User, turn: Turn, { preventSaving, disabledErrorsIds, onTask }: Options) {
  const { tasks } = await createWBColortypeTask({ imageUri: photo.uri, preventSaving, disabledErrorsIds }, user);
  const [created] = tasks;
  if (created.ml_error_info) return created;

  async function ask() {
    const task = await getTaskFromServer(created.task_id, turn.signal, answerMs);
    if (turn.isCurrent()) onTask(task);
    return task;
  }
  let task = await ask();
  const landmarksDue = Date.now() + landmarksMs;
  while (judgeTask(task) === 'underWay') {
    await sleep(pollMs);
    task = await ask();
  }
  if (judgeTask(task) === 'done' && !task.face_landmarks) await sleep(landmarksDue - Date.now());
  return task;
}

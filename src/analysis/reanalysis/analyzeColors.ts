import type { User } from '@/api/api';
import { thisUser } from '@/api/credentials';
import type { Turn } from '@/api/latest';
import { type ColortypeTask, createWBColortypeTask, getTaskFromServer } from '@/api/tasksAPI';
import { isPhotoBlameless } from '@/api/uploadPhoto';
import { fitPhoto, type Photo } from '@/device/photo';
import { isAbortRequestError, sleep } from '@/general/retries';
import { judgeTask } from './judgeTask';

export type Outcome =
  | { kind: 'done' | 'declined'; task: ColortypeTask; photo: Photo }
  | { kind: 'noWhiteSheet' }
  /** `isPhotoFine`: the same photo can be sent again. */
  | { kind: 'failed'; isPhotoFine: boolean }
  /** The connection is too slow. The same photo can be sent again. */
  | { kind: 'unreachable'; error: unknown };

type Options = {
  preventSaving: boolean;
  /** Error codes of faults that the backend should ignore. */
  disabledErrorsIds: number[];
  /** Called when the photo has been resized and is about to be sent. */
  onPhoto: (photo: Photo) => void;
  /** Called with each new state of the analysis. */
  onTask: (task: ColortypeTask) => void;
};

const pollMs = 1000;
/** Milliseconds for each request, including its retries over a poor connection. */
const answerMs = 10_000;
/** Milliseconds after the first answer before which a result without landmarks isn’t shown. */
const landmarksMs = 10_000;

/**
 * Sends a photo and asks for the state of its analysis until there is an outcome. Resolves to undefined if the user has
 * left or taken another photo meanwhile.
 */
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

/** Resolves to the task in its final state. */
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

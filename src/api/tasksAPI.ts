import { inShape } from '@/general/inShape';
import { newAbortSignal } from '@/general/retries';
import type { Picture } from './account';
import { ANALYSIS_TIMEOUT, api, type User } from './api';
import { uploadPhoto } from './uploadPhoto';

/** The backend's analysis of a selfie. */
export type ColortypeTask = {
  task_id: number;
  task_type: 'CLASSIFY_COLOR_TYPE';
  status: 'INITIAL' | 'PROCESSING' | 'CHECK_REQUIRED' | 'FINISHED' | 'FROZEN';
  image_url: string;
  images: (Picture & { decline_reason: string | null })[];
  color_type_id: number | null;
  archetype_id: number | null;
  /** Groups of points, each [x, y] as fractions of the photo's width and height. */
  face_landmarks: Record<string, [number, number][] | null> | null;
  /** Colors found in the face, each "#RRGGBB". */
  ml_color_palette: Record<'lips' | 'eyes' | 'skin' | 'hair', { base: string[] }> | null;
  ml_error_info: {
    /** Why the photo was refused. */
    ml_error_id: number | null;
    /** Problems that the backend has tolerated. */
    ml_skipped_error_ids: number[];
    skipped_errors: string[];
    error_details: Record<string, string>;
  } | null;
  /** Unix seconds. */
  time_created: number;
  time_updated: number;
  /** How many analyses the user has. Only the task in the store has this field. */
  total_services?: number;
};

const recordOrNull = <Value>(value: Value) => (Object(value) === value && !Array.isArray(value) ? value : null);

/** Completes a task from the backend with all fields that screens need. */
export function readTask(given: unknown): ColortypeTask {
  const task = inShape(given, { images: [] as ColortypeTask['images'] }) as ColortypeTask;
  return {
    ...task,
    images: task.images.map((image) => inShape(image, { decline_reason: null, slices_info: [] })),
    face_landmarks: recordOrNull(task.face_landmarks),
    ml_color_palette: recordOrNull(task.ml_color_palette),
    ml_error_info: recordOrNull(task.ml_error_info),
  };
}

const readTasks = (body: unknown) => inShape(body, { tasks: [] }).tasks.map(readTask);

export type CreatedTasks = { task_group_id: number; tasks: ColortypeTask[] };

/** Milliseconds to get the address for a guided selfie and to upload it. */
const uploadMs = 15_000;
/** Milliseconds for a whole re-analysis, including the request for the task. */
const reanalysisMs = 10_000;

/**
 * Uploads the guided selfie and has it analysed. Resolves when the analysis is done. `abortController` cancels the
 * analysis, but not the upload.
 */
export async function createTaskWithPreSignedUrl(
  selfie: { photo: string; ignoreErrors: boolean; preventSaving: boolean; abortController?: { signal: AbortSignal } },
  user: User,
): Promise<CreatedTasks> {
  const { url: image_url } = await uploadPhoto('face_magic', selfie.photo, newAbortSignal(uploadMs), 'jpg');
  const params = {
    classify_archetype: true,
    ignore_errors: selfie.ignoreErrors,
    do_not_store_result: true,
    disabled_error_ids: selfie.preventSaving ? [9, 10] : null,
  };
  const tasks = [{ task_type: 'CLASSIFY_COLOR_TYPE', image_url, params }];
  const body = { tasks, immediate_start: true, long_polling_classify: true };
  const options = { user, signal: selfie.abortController?.signal, timeout: ANALYSIS_TIMEOUT };
  const { data } = await api.post<CreatedTasks>('crm/tasks', body, options);
  return { ...data, tasks: readTasks(data) };
}

/**
 * Uploads a photo taken next to a white sheet of paper, and starts its analysis. `getTaskFromServer` tells how far
 * that is.
 */
export async function createWBColortypeTask(
  photo: { imageUri: string; preventSaving: boolean; disabledErrorsIds: number[] },
  user: User,
): Promise<CreatedTasks> {
  const signal = newAbortSignal(reanalysisMs);
  const { url: image_url } = await uploadPhoto('color_analysis_face', photo.imageUri, signal, 'jpg');
  const params = { do_not_store_result: photo.preventSaving, disabled_error_ids: photo.disabledErrorsIds };
  const tasks = [{ task_type: 'CLASSIFY_COLOR_TYPE', wb_alignment: true, image_url, params }];
  const { data } = await api.post<CreatedTasks>('crm/tasks', { tasks, immediate_start: true }, { user, signal });
  return { ...data, tasks: readTasks(data) };
}

/** `abortAfter` is the number of milliseconds after which the caller gives up. */
export async function getTaskFromServer(
  taskId: number,
  signal?: AbortSignal,
  abortAfter?: number,
): Promise<ColortypeTask> {
  return readTask((await api.get(`/crm/tasks/${taskId}`, { signal, abortAfter })).data);
}

/** Resolves to the newest finished analysis, or to undefined if there is none. */
export async function getLastCTTask(signal?: AbortSignal): Promise<ColortypeTask | undefined> {
  const params = { status: 'FINISHED', task_type: 'CLASSIFY_COLOR_TYPE', sorting: 'time_updated{desc}', limit: 1 };
  const [newest] = inShape((await api.get('/crm/tasks', { params, signal })).data, { items: [] }).items;
  return newest && readTask(newest);
}

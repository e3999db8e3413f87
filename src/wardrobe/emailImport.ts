import { useEffect } from 'react';
import { api, type User } from '@/api/api';
import { currentUser, thisUser } from '@/api/credentials';
import { readItems } from '@/api/garmentRecords';
import { RequestError } from '@/api/httpClient';
import { latest } from '@/api/latest';
import type { UserClothingItem } from '@/api/records';
import { setShotLikes } from '@/api/userClothingItemsAPI';
import { signInToMailbox } from '@/device/socialSignIn';
import { inShape } from '@/general/inShape';
import { strings } from '@/i18n/strings';
import { hideError, showError } from '@/state/events';
import { useHint } from '@/state/hint';
import { sharedState, useShared } from '@/state/sharedState';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { userTimer } from '@/state/userTimer';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

/** The backend's search of the user's mailbox for clothes that they have bought. */
export type EmailParseTask = {
  task_id: number;
  /** An `EmailTaskState`. Any other number is a step in between. */
  state: number;
  /** Percent. */
  global_progress: number;
  user_clothing_item_ids: number[];
  user_clothing_items: UserClothingItem[];
};

export const EmailTaskState = { ITEMS_PROCESSED: 5, FAILED: -1 } as const;

/** Where the user began, for analytics. */
export const EmailParseFlow = { banner: 'wardrobe sync banner', addItem: 'add item' } as const;
export type EmailParseFlow = (typeof EmailParseFlow)[keyof typeof EmailParseFlow];

export const shouldPollTask = ({ state }: EmailParseTask) =>
  state !== EmailTaskState.ITEMS_PROCESSED && state !== EmailTaskState.FAILED;

const task = sharedState<EmailParseTask | null>(null);
const flow = sharedState<EmailParseFlow | null>(null);
export const useEmailParseTask = () => useShared(task);
export const setEmailParseFlow = (from: EmailParseFlow) => flow.set(from);

type EventName = (typeof AnalyticsEventsEnum)[keyof typeof AnalyticsEventsEnum];
export const sendEmailParseEvent = (name: EventName, params?: object) =>
  KivAnalytics.sendEvent(name, { from: flow.get(), ...params });

const pollMs = 3_000;
const retryMs = 10_000;
const polls = latest();
const nextPoll = userTimer();

/**
 * Resumes an import that was running when the app was last closed. Users who have had an import, wherever they began
 * it, aren't invited to it any more. Used once, outside of all screens.
 */
export function useResumeEmailImport() {
  const user = useShared(currentUser);
  useEffect(() => {
    if (user) void pollEmailParseTask();
  }, [user]);

  const hasTask = useEmailParseTask() !== null;
  const { close: endInvitation } = useHint(AsyncStorageKeys.emailParseInstructionHidden);
  useEffect(() => {
    if (hasTask) endInvitation();
  }, [hasTask, endInvitation]);
}

/** Polls the import until it has ended. After a failed request it asks again. */
async function pollEmailParseTask() {
  nextPoll.stop();
  const turn = polls.start();
  const newest = await fetchLatestEmailParseTask().catch(() => undefined);
  if (!turn.isCurrent()) return;
  if (newest !== undefined) take(newest);
  if (newest === undefined || (newest && shouldPollTask(newest)))
    nextPoll.start(pollEmailParseTask, newest ? pollMs : retryMs);
}

function take(newest: EmailParseTask | null) {
  const before = task.get();
  task.set(newest);
  if (!newest || !before || !shouldPollTask(before) || shouldPollTask(newest)) return;
  const { wardrobeEmailSyncCompleteFail: failed, wardrobeEmailSyncCompleteSuccess: done } = AnalyticsEventsEnum;
  sendEmailParseEvent(newest.state === EmailTaskState.FAILED ? failed : done);
}

/** Follows the running import, or lets the user open a mailbox and starts a new one. Shows an error when that fails. */
export async function checkTaskAndCreate(): Promise<void> {
  const user = thisUser();
  hideError();
  try {
    const newest = await fetchLatestEmailParseTask();
    if (!user.isHere()) return;
    task.set(newest);
    if (newest && shouldPollTask(newest)) void pollEmailParseTask();
    else await startEmailParseTask(user);
  } catch {
    if (user.isHere()) showError(strings.somethingWentWrong);
  }
}

async function startEmailParseTask(user: User, isSecondTry = false): Promise<void> {
  const account = await signInToMailbox();
  if (!account) return;
  try {
    await api.post('email_parse_tasks/google_oauth/', account, { user });
    if (!user.isHere()) return;
    sendEmailParseEvent(AnalyticsEventsEnum.wardrobeEmailSyncStart);
    const { data } = await api.post('email_parse_tasks/', undefined, { user });
    if (!user.isHere()) return;
    const created = readTask(data);
    if (created) task.set(created);
    void pollEmailParseTask();
  } catch (error) {
    if (!isMissing(error) || isSecondTry) throw error;
    await startEmailParseTask(user, true); // the backend no longer knows the sign-in
  }
}

/**
 * Ends the import without keeping any of its garments. Never rejects: if the backend doesn't receive this, the import
 * shows again at the next start.
 */
export async function markTaskAsPassed(): Promise<void> {
  const passed = task.get();
  clearTask();
  if (!passed) return;
  const { task_id: email_parse_task_id, user_clothing_item_ids: unselected } = passed;
  await setShotLikes({ selected: [], unselected, email_parse_task_id }, thisUser()).catch(() => {});
}

/** Forgets the import. Called once the backend knows which garments the user keeps. */
export function clearTask() {
  polls.drop();
  nextPoll.stop();
  task.set(null);
}

async function fetchLatestEmailParseTask(): Promise<EmailParseTask | null> {
  try {
    const { data } = await api.get('email_parse_tasks/', { params: { limit: 1, offset: 0 } });
    return readTask(Array.isArray(data) ? data[0] : null);
  } catch (error) {
    if (isMissing(error)) return null;
    throw error;
  }
}

const isMissing = (error: unknown) => error instanceof RequestError && error.response?.status === 404;

function readTask(value: unknown): EmailParseTask | null {
  const read = inShape(value, {
    task_id: 0,
    state: 0,
    global_progress: 0,
    user_clothing_item_ids: [] as number[],
    user_clothing_items: [] as unknown[],
  });
  return read.task_id ? { ...read, user_clothing_items: readItems(read.user_clothing_items) } : null;
}

import { thisUser } from '@/api/credentials';
import { RequestError } from '@/api/httpClient';
import type { Turn } from '@/api/latest';
import { setIsPoorNetworkRef } from '@/api/networkFlags';
import { createTaskWithPreSignedUrl } from '@/api/tasksAPI';
import { isPhotoBlameless, UploadError } from '@/api/uploadPhoto';
import { fitPhoto } from '@/device/photo';
import { isAbortRequestError } from '@/general/retries';
import { strings } from '@/i18n/strings';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { judgeReply, type Verdict } from './judgeReply';

export type Outcome =
  /** `photo`: the address of the photo as it was sent. */
  | (Exclude<Verdict, { kind: 'useless' }> & { photo: string })
  /** `isPhotoFine`: the same photo can be sent again. */
  | { kind: 'failed'; message: string; isPhotoFine?: boolean }
  /** The photo or the request didn't get through. The same photo can be sent again. */
  | { kind: 'unreachable'; message: string };

type Options = {
  ignoreErrors: boolean;
  isRetake: boolean;
  /** Called when the photo has been resized and is about to be sent. */
  onSend: () => void;
  /** Called with the address of the sent photo when the backend has replied, whatever the result. */
  onAnswer: (photo: string) => void;
};

/**
 * Sends a selfie and waits for its analysis. Resolves to undefined if the user has left or taken another photo
 * meanwhile.
 */
export async function analyzeSelfie(photo: string, turn: Turn, options: Options): Promise<Outcome | undefined> {
  const user = thisUser();
  try {
    const { uri } = await fitPhoto(photo, { max: 1200, quality: 0.87 });
    if (!turn.isCurrent()) return;
    options.onSend();
    const { ignoreErrors, isRetake: preventSaving } = options;
    const selfie = { photo: uri, ignoreErrors, preventSaving, abortController: turn };
    const reply = await withWatchOnLine(turn, () => createTaskWithPreSignedUrl(selfie, user));
    if (!turn.isCurrent()) return;
    if (reply) options.onAnswer(uri);
    const verdict = judgeReply(reply);
    if (verdict.kind === 'useless') return failed(undefined, reply.tasks.length === 0);
    return { ...verdict, photo: uri };
  } catch (error) {
    return turn.isCurrent() ? explain(error) : undefined;
  }
}

const failed = (message = strings.somethingWentWrong, isPhotoFine = false): Outcome => ({
  kind: 'failed',
  message,
  isPhotoFine,
});

function explain(error: unknown): Outcome {
  if (isAbortRequestError(error)) return { kind: 'unreachable', message: strings.somethingWentWrong };
  if (error instanceof UploadError) return { kind: 'unreachable', message: strings.connectionError };
  const status = error instanceof RequestError ? error.response?.status : undefined;
  const message = error instanceof RequestError ? `Something went wrong: ${status}` : String(error);
  KivAnalytics.sendEvent(AnalyticsEventsEnum.magic_unexpected_error_view, { message });
  return failed(status && status < 500 ? strings.badConnection2 : undefined, isPhotoBlameless(error));
}

const patienceMs = 30_000;

/** Marks the network as poor for the whole app, if the work takes longer than 30 s and hasn't been cancelled. */
async function withWatchOnLine<Answer>({ signal }: Turn, work: () => Promise<Answer>): Promise<Answer> {
  const timer = setTimeout(() => setIsPoorNetworkRef(true), patienceMs);
  const stop = () => {
    clearTimeout(timer);
    setIsPoorNetworkRef(false);
  };
  signal.addEventListener('abort', stop);
  try {
    return await work();
  } finally {
    signal.removeEventListener('abort', stop);
    stop();
  }
}

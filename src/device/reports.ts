import { askOutside } from './outside';

type Service =
  'productAnalytics' | 'appAnalytics' | 'crashReports' | 'attribution' | 'sessionRecording' | 'pushMessages';
type Report = {
  kind: 'start' | 'event' | 'identify' | 'user' | 'screen' | 'message';
  name?: string;
  params?: unknown;
};
/** A service's answer to a report. 200 means that it has taken it. */
export type Receipt = { code: number };

const refused: Receipt = { code: 0 };

/**
 * Milliseconds in which nothing is sent, as the first screen needs them. Later, reports of the same half second go out
 * together.
 */
const startMs = 3_000;
const gatherMs = 500;
const startedAt = Date.now();

let waiting: { text: string; answer: (receipt: Receipt) => void }[] = [];

/** Sends a report to a service as soon as the app has a moment to spare. Without a connection it counts as refused. */
export const report = (service: Service, what: Report) =>
  new Promise<Receipt>((answer) => {
    const text = textOf({ service, ...what, time: Date.now() });
    if (!text) return answer(refused);
    waiting.push({ text, answer });
    if (waiting.length > 1) return;
    setTimeout(() => whenIdle(sendReports), Math.max(gatherMs, startedAt + startMs - Date.now()));
  });

/** Sends all waiting reports at once and in order. Call it when the app may be about to end. */
export async function sendReports() {
  const sent = waiting;
  if (sent.length === 0) return;
  waiting = [];
  const list = `[${sent.map(({ text }) => text).join()}]`;
  const receipt = await askOutside<Receipt>('events', list).catch(() => undefined);
  for (const { answer } of sent) answer(receipt ?? refused);
}

/**
 * Turns a report into text at once, as its records may change before it is sent. A report that can't be written as
 * JSON is dropped alone.
 */
function textOf(report: object) {
  try {
    return JSON.stringify(report);
  } catch {
    return undefined;
  }
}

function whenIdle(work: () => void) {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(work, { timeout: 2_000 });
  else work();
}

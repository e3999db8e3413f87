import { askOutside } from './outside';

type Service =
  'productAnalytics' | 'appAnalytics' | 'crashReports' | 'attribution' | 'sessionRecording' | 'pushMessages';
type Report = {
  kind: 'start' | 'event' | 'identify' | 'user' | 'screen' | 'message';
  name?: string;
  params?: unknown;
};
/** What a service says to a report; 200 means that it took it. */
export type Receipt = { code: number };

const refused: Receipt = { code: 0 };

/** The first seconds belong to the first screen. After them, what happens in one moment goes out together. */
const startMs = 3_000;
const gatherMs = 500;
const startedAt = Date.now();

let waiting: { text: string; answer: (receipt: Receipt) => void }[] = [];

/** Hands a report to a service, as soon as the app has a moment to spare. A dead line counts as refused. */
export const report = (service: Service, what: Report) =>
  new Promise<Receipt>((answer) => {
    const text = textOf({ service, ...what, time: Date.now() });
    if (!text) return answer(refused);
    waiting.push({ text, answer });
    if (waiting.length > 1) return;
    setTimeout(() => whenIdle(sendReports), Math.max(gatherMs, startedAt + startMs - Date.now()));
  });

/** Sends all that waits, at once and in order: for moments after which the app may be gone. */
export async function sendReports() {
  const sent = waiting;
  if (sent.length === 0) return;
  waiting = [];
  const list = `[${sent.map(({ text }) => text).join()}]`;
  const receipt = await askOutside<Receipt>('events', list).catch(() => undefined);
  for (const { answer } of sent) answer(receipt ?? refused);
}

/** As it is now, whatever becomes of its records until it leaves. What can't be written down fails alone. */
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

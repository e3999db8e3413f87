import { newAbortSignal, sleep } from '@/general/retries';
import { randomUuid } from './uuid';

/** This tab's name, a new one after each reload. The tab holds a lock of this name as long as it is open. */
export const tabName = randomUuid();
const { locks } = navigator as { locks?: LockManager }; // undefined without https
void locks?.request(tabName, () => new Promise(() => {}));

export const isTabOpen = async (name: string): Promise<boolean> =>
  Boolean((await locks?.query())?.held?.some((lock) => lock.name === name));

/**
 * Calls `hear` when another tab of the browser has written to the key-value store. The text is null if the key was
 * deleted.
 */
export function onOtherTab(hear: (key: string, text: string | null) => void) {
  addEventListener('storage', ({ key, newValue }) => {
    if (key !== null) hear(key, newValue);
  });
}

/** Milliseconds until the next tab's turn: by then it has received the result of this tab's work. */
const settleMs = 1000;
/** Milliseconds to wait for another tab before starting anyway: the browser may have put that tab to sleep. */
const patienceMs = 30_000;

/**
 * Runs the work at once or, if another tab is at work under the same name, when that one has finished or was closed.
 */
export async function oneTabAtATime(name: string, work: () => unknown): Promise<void> {
  let isBegun = false;
  async function takeTurn() {
    isBegun = true;
    await work();
    await sleep(settleMs);
  }
  await locks?.request(name, { signal: newAbortSignal(patienceMs) }, takeTurn).catch(() => {});
  if (!isBegun) await work();
}

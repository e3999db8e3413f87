import { newAbortSignal, sleep } from '@/general/retries';
import { randomUuid } from './uuid';

/** Another one after each reload. The tab holds a lock of this name as long as it is open. */
export const tabName = randomUuid();
const { locks } = navigator as { locks?: LockManager }; // none without https
void locks?.request(tabName, () => new Promise(() => {}));

export const isTabOpen = async (name: string): Promise<boolean> =>
  Boolean((await locks?.query())?.held?.some((lock) => lock.name === name));

/** Called when another tab of the browser has written to the key-value store; null: it has deleted the key. */
export function onOtherTab(hear: (key: string, text: string | null) => void) {
  addEventListener('storage', ({ key, newValue }) => {
    if (key !== null) hear(key, newValue);
  });
}

/** Until the next tab's turn: by then it has heard what came of the work. */
const settleMs = 1000;
/** Nobody waits longer for a tab that the browser may have put to sleep. */
const patienceMs = 30_000;

/** Does work of this name at once, or after the tab that is at it already: once that one is done, or was closed. */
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

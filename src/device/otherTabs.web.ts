import { sleep } from '@/general/retries';

/** Called when another tab of the browser has written to the key-value store; null: it has deleted the key. */
export function onOtherTab(hear: (key: string, text: string | null) => void) {
  addEventListener('storage', ({ key, newValue }) => {
    if (key !== null) hear(key, newValue);
  });
}

/** Until the next tab's turn: by then it has heard what came of the work. */
const settleMs = 1000;

/** Does work of this name at once, or after the tab that is at it already: once that one is done, or was closed. */
export function oneTabAtATime(name: string, work: () => unknown): unknown {
  if (!('locks' in navigator)) return work(); // an address without https
  return navigator.locks.request(name, async () => {
    await work();
    await sleep(settleMs);
  });
}

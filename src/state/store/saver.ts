import { sleep, withTimeLimit } from '@/general/retries';

const limitMs = 10_000;
const pauseMs = 5_000;

/**
 * Returns a function that saves the newest value. Only one write runs at a time. After a write that fails or hangs, it
 * pauses and tries again.
 */
export function saver<Value>(write: (value: Value) => Promise<unknown>) {
  let waiting: Value | undefined;
  let isBusy = false;

  async function save() {
    isBusy = true;
    while (waiting !== undefined) {
      const value = waiting;
      waiting = undefined;
      try {
        await withTimeLimit(write(value), limitMs);
      } catch {
        await sleep(pauseMs);
        waiting ??= value;
      }
    }
    isBusy = false;
  }

  return (value: Value) => {
    waiting = value;
    if (!isBusy) void save();
  };
}

import { sleep, withTimeLimit } from '@/general/retries';

const limitMs = 10_000;
const pauseMs = 5_000;

/** Saves the newest value it was given: one write at a time, again after a pause when one failed or hangs. */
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

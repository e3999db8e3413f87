import { sleep, withTimeLimit } from '../retries';

const limitMs = 10_000;
const pauseMs = 5_000;

/** Saves the newest text it was given: one write at a time, again after a pause when one failed or hangs. */
export function saver(write: (text: string) => Promise<unknown>) {
  let waiting: string | undefined;
  let isBusy = false;

  async function save() {
    isBusy = true;
    while (waiting !== undefined) {
      const text = waiting;
      waiting = undefined;
      try {
        await withTimeLimit(write(text), limitMs);
      } catch {
        await sleep(pauseMs);
        waiting ??= text;
      }
    }
    isBusy = false;
  }

  return (text: string) => {
    waiting = text;
    if (!isBusy) void save();
  };
}

import { sleep, withTimeLimit } from '../retries';

const limitMs = 10_000;
const pauseMs = 5_000;

/** Saves the newest text it was given: one write at a time, again after a pause when one failed or hangs. */
export function saver(write: (text: string) => Promise<unknown>) {
  let newest: string | undefined;
  let saved: string | undefined;
  let isBusy = false;

  async function save() {
    isBusy = true;
    while (newest !== undefined && newest !== saved) {
      const text = newest;
      try {
        await withTimeLimit(write(text), limitMs);
        saved = text;
      } catch {
        await sleep(pauseMs);
      }
    }
    isBusy = false;
  }

  return (text: string) => {
    newest = text;
    if (!isBusy) void save();
  };
}

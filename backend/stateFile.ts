import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

const writeAfterMs = 100;

/** Keeps a value in one JSON file. Written a moment after a change, and whole or not at all. */
export function stateFile<T>(path: string, current: () => T) {
  let timer: NodeJS.Timeout | undefined;

  function write() {
    clearTimeout(timer);
    timer = undefined;
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(`${path}.new`, JSON.stringify(current()), { mode: 0o600 });
    renameSync(`${path}.new`, path);
  }

  return {
    read: () => (existsSync(path) ? (JSON.parse(readFileSync(path, 'utf8')) as T) : undefined),
    changed: () => {
      timer ??= setTimeout(write, writeAfterMs);
    },
    /** Writes at once what is still to be written. */
    flush: () => {
      if (timer) write();
    },
  };
}

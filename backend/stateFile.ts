import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

const writeAfterMs = 100;

/** Keeps a value in one JSON file, written whole or not at all. */
export function stateFile<T>(path: string, current: () => T, tell: (text: string) => void) {
  let timer: NodeJS.Timeout | undefined;

  function write() {
    clearTimeout(timer);
    timer = undefined;
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(`${path}.new`, JSON.stringify(current()), { mode: 0o600 });
    renameSync(`${path}.new`, path);
  }

  return {
    /** What was kept; a file that nobody can read is put aside. */
    read() {
      if (!existsSync(path)) return undefined;
      try {
        return JSON.parse(readFileSync(path, 'utf8')) as T;
      } catch {
        renameSync(path, `${path}.broken`);
        tell(`${path} was broken: it's "${path}.broken" now, and everything begins anew`);
        return undefined;
      }
    },
    write,
    /** Writes in a moment, for changes that nobody waits for. */
    changed: () => {
      timer ??= setTimeout(() => {
        try {
          write();
        } catch (error) {
          console.error('The state could not be kept', error);
        }
      }, writeAfterMs);
    },
    /** Writes at once what is still to be written. */
    flush: () => {
      if (timer) write();
    },
  };
}

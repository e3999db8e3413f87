import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

const writeAfterMs = 100;

/** Stores a value in a JSON file. The file is written whole or not at all. */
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
    /** The stored value. A file that can't be read is renamed, and undefined is returned. */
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
    /** Writes a moment later, for changes that no reply waits for. */
    changed: () => {
      timer ??= setTimeout(() => {
        try {
          write();
        } catch (error) {
          console.error('The state could not be kept', error);
        }
      }, writeAfterMs);
    },
    /** Writes at once if a change hasn't been written yet. */
    flush: () => {
      if (timer) write();
    },
  };
}

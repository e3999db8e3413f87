import { createStorage, parseStored, storeData } from './keyValue';
import { type Readable, sharedState, whenUserChanges } from './sharedState';

/**
 * A JSON value on the phone that several screens share. It is read when it is first needed, and there is one copy for
 * all. undefined: not read yet; null: there is none.
 *
 *     const disliked = storedState<number[]>('cachedDislikedOutfitsIds'); // at the top of a file, alone for this key
 *     const ids = useShared(disliked);                                    // in a component
 *     disliked.change((ids) => [...(ids ?? []), id]);                     // from anywhere, always on the newest value
 *
 * Signing out clears the phone's store, and this value with it.
 */
export type StoredState<Value> = Readable<Value | null | undefined> & {
  read: () => Promise<Value | null>;
  /**
   * Changes the newest value. If it can't be written, it stays in memory until the app ends. If the user changes
   * before the value has been read, the change is dropped.
   */
  change: (next: (now: Value | null) => Value) => Promise<void>;
};

type Format<Value> = { parse: (text: string | null) => Value | null; write: (value: Value) => string };
const json = { parse: parseStored, write: JSON.stringify };
export const plainText: Format<string> = { parse: (text) => text, write: (text) => text };

export function storedState<Value>(
  key: string,
  { parse, write }: Format<Value> = json as Format<Value>,
): StoredState<Value> {
  const storage = createStorage(key);
  const state = sharedState<Value | null | undefined>(undefined);
  storage.subscribe((text) => state.set(parse(text)));

  let reading: Promise<void> | undefined;
  async function load() {
    const text = await storage.getItem().catch(() => null);
    state.set((now) => (now === undefined ? parse(text) : now)); // a value that has come meanwhile is newer
  }
  async function read() {
    await (reading ??= load());
    return state.get() ?? null;
  }
  let users = 0;
  whenUserChanges(() => {
    users++;
    if (!reading) return;
    reading = undefined;
    void read();
  });
  return {
    get: state.get,
    read,
    subscribe(listener) {
      void read();
      return state.subscribe(listener);
    },
    async change(next) {
      const user = users;
      await read();
      if (user !== users) return;
      const value = next(state.get() ?? null);
      state.set(() => value);
      await storeData(key, write(value));
    },
  };
}

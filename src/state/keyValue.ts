import AsyncStorage from '@react-native-async-storage/async-storage';
import { useCallback, useEffect, useMemo, useSyncExternalStore } from 'react';
import { onOtherTab } from '@/device/otherTabs';

/** undefined: not loaded yet; null: nothing is stored. */
export type StoredText = string | null | undefined;
type Listener = (text: string | null) => void;

/** Listeners for writes, by key. */
const listeners = new Map<string, Set<Listener>>();

function announce(key: string, text: string | null) {
  for (const listener of [...(listeners.get(key) ?? [])]) listener(text);
}

onOtherTab(announce);

/**
 * One key of the device's key-value store. Writing through any object that this returns updates all live views of the
 * key.
 */
export const createStorage = (key: string) => ({
  getItem: () => AsyncStorage.getItem(key),
  setItem: (text: string) => mayBeIgnored(AsyncStorage.setItem(key, text).then(() => announce(key, text))),
  removeItem: () => mayBeIgnored(AsyncStorage.removeItem(key).then(() => announce(key, null))),
  subscribe(listener: Listener) {
    const those = listeners.get(key) ?? new Set();
    listeners.set(key, those.add(listener));
    return () => {
      those.delete(listener);
      if (those.size === 0 && listeners.get(key) === those) listeners.delete(key);
    };
  },
});

/** Lets callers ignore a failure. Callers that await the work still get it. */
function mayBeIgnored(work: Promise<void>) {
  work.catch(() => {});
  return work;
}

/** Writes without telling live views: they show the new text only at their next render. Never rejects. */
export const storeData = (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text).catch(() => {});

/** Resolves to null if nothing is stored or the read failed. */
export const retrieveData = (key: string): Promise<string | null> => AsyncStorage.getItem(key).catch(() => null);

/** Empties the whole store. Live views update, so that nothing of a user stays on the next user's screens. */
export async function clearStorage(): Promise<void> {
  await AsyncStorage.clear();
  for (const key of [...listeners.keys()]) announce(key, null);
}

/**
 * A live view of one key: its text, a setter and a remover. What `storeData` writes shows only at the component's next
 * render.
 */
export function useCustomAsyncStorage(key: string) {
  const view = useMemo(() => createView(key), [key]); // the setter stays the same, and another key starts as not loaded
  const text = useSyncExternalStore(view.subscribe, view.text);
  useEffect(() => view.read());
  return [text, view.setItem, view.removeItem] as const;
}

/**
 * The same for a JSON value. It stays the same object until its text changes. A text that isn't JSON counts as absent.
 */
export function useParsedStorage<Value>(key: string) {
  const [text, setText, remove] = useCustomAsyncStorage(key);
  const value = useMemo(() => (text === undefined ? undefined : parseStored<Value>(text)), [text]);
  const setValue = useCallback((value: Value) => setText(JSON.stringify(value)), [setText]);
  return [value, setValue, remove] as const;
}

/** Returns the value of a stored JSON text, or null if there is none. */
export function parseStored<Value>(text: StoredText): Value | null {
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    return null;
  }
}

function createView(key: string) {
  const storage = createStorage(key);
  let text: StoredText;
  let redraw = () => {};
  /** Numbers reads and writes, so that a slow read never replaces something newer. */
  let count = 0;
  let shown = 0;

  function show(found: string | null, turn: number) {
    if (turn < shown) return;
    shown = turn;
    if (found === text) return;
    text = found;
    redraw();
  }

  return {
    ...storage,
    text: () => text,
    read() {
      const turn = ++count;
      storage.getItem().then(
        (found) => show(found, turn),
        () => {}, // the view keeps what it shows
      );
    },
    subscribe(listener: () => void) {
      redraw = listener;
      return storage.subscribe((written) => show(written, ++count));
    },
  };
}

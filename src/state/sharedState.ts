import { useSyncExternalStore } from 'react';

type Listener = () => void;

/** Signing out, or a guest who signs in to an account of theirs. */
type Change = { hasSignedOut: boolean };
type Forget = (change: Change) => void;

/** What to do as soon as the user signs out or is another one. */
const forgetting = new Set<Forget>();

/**
 * State that several screens share while the app runs, kept outside React: no provider around all screens, and only who
 * reads a value is redrawn when it changes. It begins anew when the user changes, so no feature has to think of that.
 *
 *     const favorites = sharedState<Favorites>({ items: [], looks: [] }); // at the top of a file
 *     const { items } = useShared(favorites);                             // in a component
 *     const isLiked = useShared(favorites, ({ items }) => items.includes(id)); // redrawn only when the answer differs
 *     favorites.set((now) => ({ ...now, items: [...now.items, id] }));    // from anywhere
 *
 * A late reply of the last user's is no matter of this file: guard the question with `latest()`.
 */
export interface SharedState<Value> {
  get: () => Value;
  set: (next: Value | ((now: Value) => Value)) => void;
  subscribe: (listener: Listener) => () => void;
  /** Back to the first value. */
  reset: () => void;
}

/** What `useShared` needs: a state that only its own file changes hands out no more. */
export type Readable<Value> = Pick<SharedState<Value>, 'get' | 'subscribe'>;

type Options = {
  /** The value is the phone's or the run's, not the user's: it stays when the user changes. */
  outlastsUser?: true;
};

export function sharedState<Value>(initial: Value, { outlastsUser }: Options = {}): SharedState<Value> {
  let value = initial;
  const listeners = new Set<Listener>();
  function set(next: Value | ((now: Value) => Value)) {
    const found = typeof next === 'function' ? (next as (now: Value) => Value)(value) : next;
    if (Object.is(found, value)) return;
    value = found;
    for (const listener of [...listeners]) listener();
  }
  const reset = () => set(() => initial);
  if (!outlastsUser) forgetting.add(reset);
  return {
    get: () => value,
    set,
    reset,
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** The value now, and a redraw when it changes. `pick` takes a part of it: one that stays the same object or text. */
export function useShared<Value>(state: Readable<Value>): Value;
export function useShared<Value, Part>(state: Readable<Value>, pick: (value: Value) => Part): Part;
export function useShared<Value, Part>(state: Readable<Value>, pick?: (value: Value) => Part) {
  const read = () => (pick ? pick(state.get()) : state.get());
  return useSyncExternalStore(state.subscribe, read, read);
}

/** For what a feature holds of a user in another way: a timer, a flow, a map of its own. */
export function whenUserChanges(forget: Forget): () => void {
  forgetting.add(forget);
  return () => void forgetting.delete(forget);
}

/** Empties all that features hold of the user in memory. Only `setCredentials` and tests call it. */
export function forgetInMemory(change: Change = { hasSignedOut: true }) {
  for (const forget of [...forgetting]) forget(change);
}

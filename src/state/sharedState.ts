import { useSyncExternalStore } from 'react';

type Listener = () => void;

/** `hasSignedOut` is false when a guest signs in to an existing account. */
type Change = { hasSignedOut: boolean };
type Forget = (change: Change) => void;

/** Functions to call as soon as the user signs out or another one signs in. */
const forgetting = new Set<Forget>();

/**
 * State that several screens share while the app runs. It is kept outside React: there is no provider around all
 * screens, and only components that read a value render when it changes. It starts anew when the user changes, so no
 * feature has to take care of that.
 *
 *     const favorites = sharedState<Favorites>({ items: [], looks: [] }); // at the top of a file
 *     const { items } = useShared(favorites);                             // in a component
 *     const isLiked = useShared(favorites, ({ items }) => items.includes(id)); // renders only when the result differs
 *     favorites.set((now) => ({ ...now, items: [...now.items, id] }));    // from anywhere
 *
 * It doesn't stop late replies to the last user's requests: guard those requests with `latest()`.
 */
export interface SharedState<Value> {
  get: () => Value;
  set: (next: Value | ((now: Value) => Value)) => void;
  subscribe: (listener: Listener) => () => void;
  /** Sets the initial value again. */
  reset: () => void;
}

/** What `useShared` needs. A file that alone may change its state exports only this. */
export type Readable<Value> = Pick<SharedState<Value>, 'get' | 'subscribe'>;

type Options = {
  /** The value belongs to the phone or to this run of the app, not to the user: it stays when the user changes. */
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

/**
 * Returns the current value, and renders the component when it changes. `pick` selects a part of the value. The part
 * must stay the same text or object as long as it hasn't changed.
 */
export function useShared<Value>(state: Readable<Value>): Value;
export function useShared<Value, Part>(state: Readable<Value>, pick: (value: Value) => Part): Part;
export function useShared<Value, Part>(state: Readable<Value>, pick?: (value: Value) => Part) {
  const read = () => (pick ? pick(state.get()) : state.get());
  return useSyncExternalStore(state.subscribe, read, read);
}

/**
 * Calls `forget` when the user changes. For what a feature holds of a user outside of `sharedState`: a timer, a flow,
 * a map. Returns a function that stops this.
 */
export function whenUserChanges(forget: Forget): () => void {
  forgetting.add(forget);
  return () => void forgetting.delete(forget);
}

/** Clears all data of the user that features hold in memory. Only `setCredentials` and tests may call it. */
export function forgetInMemory(change: Change = { hasSignedOut: true }) {
  for (const forget of [...forgetting]) forget(change);
}

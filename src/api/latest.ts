import { useEffect, useState } from 'react';

/**
 * Guards against late replies. When the user searches again, leaves the screen or signs out, the answer to the old
 * request is no longer wanted. So each request takes a turn, and only the newest turn counts.
 *
 *     const search = useLatest(); // in a screen or provider; `const search = latest();` outside React
 *
 *     async function find(text: string) {
 *       const turn = search.start(); // cancels the last request: its answer is out of date
 *       const page = await searchItems(text, { signal: turn.signal });
 *       if (turn.isCurrent()) setPage(page);
 *     }
 *
 * Use one guard per list if a screen has several. Don't guard what must happen in any case, like saving.
 */
export type Latest = {
  /** Begins a request. All earlier requests of this guard are out of date from now on. */
  start: () => Turn;
  /** Cancels the current request without beginning a new one. */
  drop: () => void;
};

export type Turn = {
  /** False as soon as a newer request has begun, the screen has closed or the user has changed. */
  isCurrent: () => boolean;
  /** Aborts at that same moment. Pass it to the request if that accepts a signal. */
  signal: AbortSignal;
};

/** The current turn of each guard that has one. */
const current = new Set<AbortController>();

export function latest(): Latest {
  let turn: AbortController | undefined;
  const drop = () => {
    if (turn) end(turn);
  };
  const start = () => {
    drop();
    const own = (turn = new AbortController());
    current.add(own);
    return { isCurrent: () => !own.signal.aborted, signal: own.signal };
  };
  return { start, drop };
}

/** Returns a guard that ends when its component unmounts. It is the same object at every render. */
export function useLatest(): Latest {
  const [guard] = useState(guardOfComponent);
  useEffect(() => guard.open(), [guard]);
  return guard.latest;
}

/** Call it when the user changes: the answers to all requests for the previous user are out of date. */
export function dropRepliesOfAccount() {
  [...current].forEach(end);
}

function end(turn: AbortController) {
  current.delete(turn);
  turn.abort();
}

/** Like `latest`, but once the component has unmounted, even requests that begin only then are out of date. */
function guardOfComponent() {
  const guard = latest();
  let closed = false;
  const start = () => {
    const turn = guard.start();
    if (closed) guard.drop();
    return turn;
  };
  const open = () => {
    closed = false;
    return () => {
      closed = true;
      guard.drop();
    };
  };
  return { latest: { start, drop: guard.drop }, open };
}

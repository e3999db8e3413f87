import { useEffect, useState } from 'react';

/**
 * Guards against late replies. When the user searches again, leaves the screen or signs out, the answer to the old
 * request is no longer wanted. So each request takes a turn, and only the newest turn counts.
 *
 *     const search = useLatest(); // in a screen or provider; `const search = latest();` outside React
 *
 *     async function find(text: string) {
 *       const turn = search.start(); // the question before it is cancelled and out of date
 *       const page = await searchItems(text, { signal: turn.signal });
 *       if (turn.isCurrent()) setPage(page);
 *     }
 *
 * Several lists in one screen take a guard each. Don't guard what must happen in any case, like saving.
 */
export type Latest = {
  /** Begins a question: all earlier ones of this guard are out of date from here on. */
  start: () => Turn;
  /** Drops the question under way, without a new one. */
  drop: () => void;
};

export type Turn = {
  /** False as soon as a newer question began, the screen closed or the user changed. */
  isCurrent: () => boolean;
  /** Cancels the request at that moment: hand it to the call, where the call takes one. */
  signal: AbortSignal;
};

/** The turns that count, one for each guard that has asked anything. */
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

/** A guard that ends with the component that holds it. It is the same object at every draw. */
export function useLatest(): Latest {
  const [guard] = useState(guardOfComponent);
  useEffect(() => guard.open(), [guard]);
  return guard.latest;
}

/** The user has signed out or is another one: what was asked for the one before is out of date everywhere. */
export function dropRepliesOfAccount() {
  [...current].forEach(end);
}

function end(turn: AbortController) {
  current.delete(turn);
  turn.abort();
}

/** As `latest`, but once its component has closed, even a question that begins only then is out of date. */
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

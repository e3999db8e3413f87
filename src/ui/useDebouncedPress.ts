import { useState } from 'react';

export const pressWindowMs = 1000;

/**
 * Returns a function that runs the action at once, and ignores every press less than `windowMs` after the one before.
 */
export function debouncePress<Event>(action: (event: Event) => void, windowMs = pressWindowMs) {
  let pressedAt = -Infinity;
  return (event: Event) => {
    const now = Date.now();
    const isFirst = now - pressedAt >= windowMs;
    pressedAt = now;
    if (isFirst) action(event);
  };
}

/** Returns the debounced form of an action. A new action starts afresh: its first press always counts. */
export function useDebouncedPress<Event>(action: (event: Event) => void, windowMs?: number) {
  const [debounced, setDebounced] = useState(() => ({ action, press: debouncePress(action, windowMs) }));
  if (debounced.action === action) return debounced.press;
  const next = { action, press: debouncePress(action, windowMs) };
  setDebounced(next);
  return next.press;
}

import { useState } from 'react';

export const pressWindowMs = 1000;

/** Runs the action at once, then drops every press that comes less than `windowMs` after the one before. */
export function debouncePress<Event>(action: (event: Event) => void, windowMs = pressWindowMs) {
  let pressedAt = -Infinity;
  return (event: Event) => {
    const now = Date.now();
    const isFirst = now - pressedAt >= windowMs;
    pressedAt = now;
    if (isFirst) action(event);
  };
}

/** The debounced form of an action. Another action starts afresh: its first press counts whatever came before. */
export function useDebouncedPress<Event>(action: (event: Event) => void, windowMs?: number) {
  const [debounced, setDebounced] = useState(() => ({ action, press: debouncePress(action, windowMs) }));
  if (debounced.action === action) return debounced.press;
  const next = { action, press: debouncePress(action, windowMs) };
  setDebounced(next);
  return next.press;
}

import { useRef } from 'react';

const restMs = 300;

/**
 * Returns a function that tells whether a press comes within 300 ms of the last accepted one: it was meant for the
 * slide before.
 */
export function useRest() {
  const restUntil = useRef(0);
  return function isTooSoon(): boolean {
    const now = Date.now();
    if (now < restUntil.current) return true;
    restUntil.current = now + restMs;
    return false;
  };
}

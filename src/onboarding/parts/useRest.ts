import { useRef } from 'react';

const restMs = 300;

/** Tells whether a press comes too soon after the last one: then it was meant for the slide before. */
export function useRest() {
  const restUntil = useRef(0);
  return function isTooSoon(): boolean {
    const now = Date.now();
    if (now < restUntil.current) return true;
    restUntil.current = now + restMs;
    return false;
  };
}

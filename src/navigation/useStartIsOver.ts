import { startTransition, useEffect, useState } from 'react';

const startMs = 1000;

/** False in the first second, which belongs to the first screen. Render later what the user can't see yet. */
export function useStartIsOver(): boolean {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setIsOver(true)), startMs);
    return () => clearTimeout(timer);
  }, []);
  return isOver;
}

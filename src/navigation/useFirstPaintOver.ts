import { startTransition, useEffect, useState } from 'react';

/** False until what is drawn now can be seen: the rest of the page is drawn after that, and yields to the user's taps. */
export function useFirstPaintOver(): boolean {
  const [over, setOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setOver(true)));
    return () => clearTimeout(timer);
  }, []);
  return over;
}

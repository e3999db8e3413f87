import { useState } from 'react';
import { useTimer } from '@/general/timers';
import { OverlayedActivityIndicator } from '@/ui/OverlayedActivityIndicator';

const calmMs = 600;

/** Covers the quiz if loading the stored answers takes long. After a while, a tap closes the quiz. */
export function QuizLoader({ isVisible }: { isVisible: boolean }) {
  const [isLong, setIsLong] = useState(false);
  useTimer(() => setIsLong(true), isVisible ? calmMs : null);
  return <OverlayedActivityIndicator visible={isVisible && isLong} goBackOnPress patienceMs={1700} />;
}

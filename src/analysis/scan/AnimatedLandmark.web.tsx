import { type CSSProperties, useEffect, useRef } from 'react';
import { useTheme } from '@/ui/UserThemeProvider';
import { brightMs, type Dot, swellMs, waveMs } from './dots';

const cycleMs = 2 * swellMs + brightMs + waveMs;
const dim = { opacity: 0.2, transform: 'scale(0.5)' };
const bright = { opacity: 0.9, transform: 'scale(1)' };
const pulse: Keyframe[] = [
  dim,
  { ...bright, offset: swellMs / cycleMs },
  { ...bright, offset: (swellMs + brightMs) / cycleMs },
  { ...dim, offset: (2 * swellMs + brightMs) / cycleMs },
  dim,
];

/**
 * A point of light that keeps growing and fading. A face has many of them, and only the browser's own animations run
 * smoothly then.
 */
export function AnimatedLandmark({ x, y, delay }: Dot) {
  const { colors } = useTheme();
  const dot = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const light = dot.current!.animate(pulse, {
      delay,
      duration: cycleMs,
      iterations: Infinity,
      easing: 'linear',
    });
    return () => light.cancel();
  }, [delay]);
  const look = { backgroundColor: colors.white, boxShadow: `0 1px 2px ${colors.gray3}` };
  return <div ref={dot} style={{ ...place, ...dim, ...look, left: x - 3, top: y - 3 }} />;
}

const place: CSSProperties = { position: 'absolute', width: 4, height: 4, borderRadius: 2 };

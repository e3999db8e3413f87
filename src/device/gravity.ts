import { Accelerometer } from 'expo-sensors';

/** Where down is, in g along the phone's short (x) and long (y) side, every `ms`. Upright is x 0, y -1. */
export function watchGravity(report: (gravity: { x: number; y: number }) => void, ms = 500): () => void {
  Accelerometer.setUpdateInterval(ms);
  const subscription = Accelerometer.addListener(({ x, y }) => report({ x, y }));
  return () => subscription.remove();
}

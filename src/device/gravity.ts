import { Accelerometer } from 'expo-sensors';

/** Where down is, in g along the phone's short (x) and long (y) side and through its screen (z). */
export type Gravity = { x: number; y: number; z: number };

/** Reports gravity every `ms`. Upright is y -1, flat on a table z -1. */
export function watchGravity(report: (gravity: Gravity) => void, ms = 500): () => void {
  Accelerometer.setUpdateInterval(ms);
  const subscription = Accelerometer.addListener(({ x, y, z }) => report({ x, y, z }));
  return () => subscription.remove();
}

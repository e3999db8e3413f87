import { Accelerometer } from 'expo-sensors';
import { isAndroid } from './platform';

/** Where down is, in g along the phone's short (x) and long (y) side and through its screen (z). */
export type Gravity = { x: number; y: number; z: number };

/** iPhones measure towards the ground, Android phones away from it. */
const down = isAndroid ? -1 : 1;

/** Reports gravity every `ms`. Upright is y -1, flat on a table z -1. */
export function watchGravity(report: (gravity: Gravity) => void, ms = 500): () => void {
  Accelerometer.setUpdateInterval(ms);
  const subscription = Accelerometer.addListener(({ x, y, z }) => report({ x: down * x, y: down * y, z: down * z }));
  return () => subscription.remove();
}

import { Accelerometer } from 'expo-sensors';
import { isAndroid } from './platform';

/** Where down is, in g along the phone's short (x) and long (y) side and through its screen (z). */
export type Gravity = { x: number; y: number; z: number };

/** iPhones measure towards the ground, Android phones away from it. */
const down = isAndroid ? -1 : 1;

/** Milliseconds for the first reading. None ever comes in a simulator, or while Android's "Sensors off" is on. */
const patienceMs = 1000;

/** Reports gravity every `ms`. Upright is y -1, flat on a table z -1. Without a sensor the phone counts as held upright. */
export function watchGravity(report: (gravity: Gravity) => void, ms = 500): () => void {
  const withoutSensor = setTimeout(() => report({ x: 0, y: -1, z: 0 }), patienceMs);
  Accelerometer.setUpdateInterval(ms);
  const subscription = Accelerometer.addListener(({ x, y, z }) => {
    clearTimeout(withoutSensor);
    report({ x: down * x, y: down * y, z: down * z });
  });
  return () => {
    clearTimeout(withoutSensor);
    subscription.remove();
  };
}

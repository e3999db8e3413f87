import { Accelerometer } from 'expo-sensors';
import { isAndroid } from './platform';

/** The direction of gravity, in g: along the phone's short side (x), its long side (y) and through its screen (z). */
export type Gravity = { x: number; y: number; z: number };

/** iPhones report the direction towards the ground, Android phones the opposite one. */
const down = isAndroid ? -1 : 1;

/**
 * Milliseconds to wait for the first reading. None ever comes in a simulator, or while Android's "Sensors off" is on.
 */
const patienceMs = 1000;

/**
 * Reports gravity every `ms` milliseconds: an upright phone has y -1, one that lies flat on a table z -1. A phone
 * without a sensor counts as upright. Returns a function that stops the reports.
 */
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

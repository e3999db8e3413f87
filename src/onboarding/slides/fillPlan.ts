import { getRandomInRange } from '@/general/lists';

/** One stretch of a progress bar: a pause, then a move on to `toValue` percent. */
export type Stretch = { delay: number; duration: number; toValue: number };

/** Plans how a bar fills in two to three seconds: unevenly, as real work would. */
export function planFill(): Stretch[] {
  const total = getRandomInRange(2000, 3000);
  const count = Math.round(getRandomInRange(3, 7));
  return Array.from({ length: count }, (_, i) => ({
    delay: getRandomInRange(100, 150),
    duration: Math.max(0, total / count + getRandomInRange(-400, 400)),
    toValue: (100 * (i + 1)) / count,
  }));
}

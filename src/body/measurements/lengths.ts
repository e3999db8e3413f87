import { deviceLocale } from '@/device/locale';
import { heightInCm } from '@/general/height';
import { convertCMToInch } from '@/general/units';
import type { Measurement } from './measurementSlidesConfig';

/** The smallest and the largest height accepted, in centimetres. */
const heights = { min: 60, max: 260 };

/** A stored measurement in the phone's unit. Empty if it is missing. */
export function shownLength(cm: number | undefined): string {
  if (!cm) return '';
  return String(deviceLocale.metric ? cm : convertCMToInch({ CMValue: cm }).onlyInches);
}

/**
 * The value of a slide's field in whole centimetres, or null if the field is empty. Until the user types, the field
 * shows the stored value rounded to the phone's unit, and that is what is saved: 35 inches, not the 90 cm behind them.
 * Only heights are shown exactly, so they stay as stored.
 */
export function lengthOf(measurement: Measurement, typed: string | undefined, stored: number | undefined) {
  const isHeight = measurement === 'height';
  if (typed === undefined && isHeight) return stored || null;
  const inches = deviceLocale.metric ? '' : '.';
  const text = typed ?? (stored ? inches + shownLength(stored) : '');
  return /\d/.test(text) ? heightInCm(text) : null;
}

/** Whether the user may go on: after any entry, even one that was deleted again, unless the height is impossible. */
export function isValid(measurement: Measurement, typed: string | undefined, stored: number | undefined): boolean {
  if (typed === undefined) return Boolean(stored);
  const cm = lengthOf(measurement, typed, stored) ?? 0;
  return measurement !== 'height' || (cm >= heights.min && cm <= heights.max);
}

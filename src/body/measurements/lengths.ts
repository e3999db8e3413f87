import { deviceLocale } from '@/device/locale';
import { heightInCm } from '@/general/height';
import { convertCMToInch } from '@/general/units';
import type { Measurement } from './measurementSlidesConfig';

/** The shortest and the tallest user, in centimetres. */
const heights = { min: 60, max: 260 };

/** A stored measurement in the device's unit; nothing for one that wasn't given. */
export function shownLength(cm: number | undefined): string {
  if (!cm) return '';
  return String(deviceLocale.metric ? cm : convertCMToInch({ CMValue: cm }).onlyInches);
}

/**
 * What a slide's fields hold, in whole centimetres: null when they are empty. Until the user types, that is what they
 * begin with, so that what is read is what is saved: 35 inches, and not the 90 cm that they stand for. Only a height
 * is shown in full.
 */
export function lengthOf(measurement: Measurement, typed: string | undefined, stored: number | undefined) {
  const isHeight = measurement === 'height';
  if (typed === undefined && isHeight) return stored || null;
  const inches = deviceLocale.metric ? '' : '.';
  const text = typed ?? (stored ? inches + shownLength(stored) : '');
  return /\d/.test(text) ? heightInCm(text) : null;
}

/** Whether the slide lets the user go on: with any entry, even one that was deleted again, but no impossible height. */
export function isValid(measurement: Measurement, typed: string | undefined, stored: number | undefined): boolean {
  if (typed === undefined) return Boolean(stored);
  const cm = lengthOf(measurement, typed, stored) ?? 0;
  return measurement !== 'height' || (cm >= heights.min && cm <= heights.max);
}

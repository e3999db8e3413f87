import { deviceLocale } from '@/device/locale';
import { WeightMeasurementSystem } from '@/state/enums';

/**
 * Lengths travel to the backend in whole centimetres. A height in feet and inches is one text inside the app: "5.10" is
 * 5 ft 10 in, "5.1" is 5 ft 1 in.
 */
const cmPerInch = 2.54;
const inchesPerCm = 0.3937; // not 1 / 2.54: other apps of the backend count so too
const poundsPerKg = 2.20462;

export function convertCMToInch({ CMValue }: { CMValue: number | string }) {
  const onlyInches = Math.round(Number(CMValue) * inchesPerCm);
  const ft = Math.floor(onlyInches / 12);
  const inch = onlyInches % 12;
  return { onlyInches, ft, inch, ftAndInch: onlyInches / 12, ftAndInchForServer: `${ft}.${inch}` };
}

/** Centimetres with their fraction. */
export const convertFTAndInchToCM = ({ ft, inch }: { ft: number; inch: number }) => (ft * 12 + inch) * cmPerInch;

/** A whole number in the target unit. */
export function poundsKgConvert<Weight extends number | null | undefined>(
  weight: Weight,
  target: WeightMeasurementSystem,
) {
  if (!weight) return weight;
  return Math.round(target === WeightMeasurementSystem.lb ? weight * poundsPerKg : weight / poundsPerKg);
}

/** What the user typed, in the device's unit, as centimetres. */
export function revealCm(typed: string, isFeetAllowed = false): number {
  if (deviceLocale.metric) return parseInt(typed, 10);
  if (!isFeetAllowed || !typed.includes('.')) return parseFloat(typed) * cmPerInch;
  const [ft, inch] = typed.split('.').map((part) => parseInt(part, 10));
  return convertFTAndInchToCM({ ft, inch });
}

/** Centimetres as the user reads them, in the device's unit; nothing for no length. */
export function revealMeasurementLocalizedString(cm: number | null | undefined, isFeetAllowed = false): string {
  if (!cm) return '';
  if (deviceLocale.metric) return String(Math.floor(cm));
  if (!isFeetAllowed) return String(Math.floor(cm / cmPerInch));
  const inches = Math.round(cm / cmPerInch);
  return `${Math.floor(inches / 12)}.${inches % 12}`;
}

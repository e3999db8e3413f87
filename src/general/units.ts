import { deviceLocale } from '@/device/locale';
import { WeightMeasurementSystem } from '@/state/enums';

/**
 * Lengths travel to the backend in whole centimetres. A height in feet and inches is one text inside the app: "5.10" is
 * 5 ft 10 in, "5.1" is 5 ft 1 in.
 */
const cmPerInch = 2.54;
const inchesPerCm = 0.3937; // not 1 / 2.54, as the backend's other apps use this number, too
const poundsPerKg = 2.20462;

export function convertCMToInch({ CMValue }: { CMValue: number | string }) {
  const onlyInches = Math.round(Number(CMValue) * inchesPerCm);
  const ft = Math.floor(onlyInches / 12);
  const inch = onlyInches % 12;
  return { onlyInches, ft, inch, ftAndInch: onlyInches / 12, ftAndInchForServer: `${ft}.${inch}` };
}

/** Returns centimetres with decimals. */
export const convertFTAndInchToCM = ({ ft, inch }: { ft: number; inch: number }) => (ft * 12 + inch) * cmPerInch;

/** Converts a weight to the target unit, as a whole number. */
export function poundsKgConvert<Weight extends number | null | undefined>(
  weight: Weight,
  target: WeightMeasurementSystem,
) {
  if (!weight) return weight;
  return Math.round(target === WeightMeasurementSystem.lb ? weight * poundsPerKg : weight / poundsPerKg);
}

/** Converts what the user typed, in the device's unit, to centimetres. */
export function revealCm(typed: string, isFeetAllowed = false): number {
  if (deviceLocale.metric) return parseInt(typed, 10);
  if (!isFeetAllowed || !typed.includes('.')) return parseFloat(typed) * cmPerInch;
  const [ft, inch] = typed.split('.').map((part) => parseInt(part, 10));
  return convertFTAndInchToCM({ ft, inch });
}

/** Converts centimetres to text in the device's unit. Returns "" if there is no length. */
export function revealMeasurementLocalizedString(cm: number | null | undefined, isFeetAllowed = false): string {
  if (!cm) return '';
  if (deviceLocale.metric) return String(Math.floor(cm));
  if (!isFeetAllowed) return String(Math.floor(cm / cmPerInch));
  const inches = Math.round(cm / cmPerInch);
  return `${Math.floor(inches / 12)}.${inches % 12}`;
}

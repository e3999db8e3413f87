import { convertCMToInch, convertFTAndInchToCM } from './units';

/**
 * Whether a height is in feet. The height field reports centimetres as typed, or feet and inches with a point between
 * them, such as "5.10".
 */
const inFeet = (height: string) => height.includes('.');

const feetAndInches = (height: string) => height.split('.').map(Number);

/** Whether a text is a height from 60 to 240 cm, or from 2 ft to 7 ft 10 in. */
export function isHeight(height: string): boolean {
  if (!inFeet(height)) return Number(height) >= 60 && Number(height) <= 240;
  const [ft, inch] = feetAndInches(height);
  return ft >= 2 && ft <= 7 && inch <= 12 && Number(height.replace('.', '')) <= 710;
}

/** Returns whole centimetres, or 0 for a text that is no height. */
export function heightInCm(height: string): number {
  const [ft, inch] = feetAndInches(height);
  return Math.trunc(inFeet(height) ? convertFTAndInchToCM({ ft, inch }) : Number(height)) || 0;
}

/**
 * Converts a height to the text that users type: in centimetres or, if `isCM` is false, in feet and inches. Returns ""
 * for a text that is no height.
 */
export function heightAsTyped(height: string, isCM: boolean): string {
  if (!isHeight(height)) return '';
  if (inFeet(height) !== isCM) return height;
  if (!isCM) return convertCMToInch({ CMValue: height }).ftAndInchForServer;
  const [ft, inch] = feetAndInches(height);
  return String(Math.round(convertFTAndInchToCM({ ft, inch })));
}

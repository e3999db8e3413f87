import { convertCMToInch, convertFTAndInchToCM } from './units';

/** What the height entry reports: centimetres as typed, or feet and inches with a point between, as "5.10". */
const inFeet = (height: string) => height.includes('.');

const feetAndInches = (height: string) => height.split('.').map(Number);

/** From 60 to 240 cm, or from 2 ft to 7 ft 10 in. */
export function isHeight(height: string): boolean {
  if (!inFeet(height)) return Number(height) >= 60 && Number(height) <= 240;
  const [ft, inch] = feetAndInches(height);
  return ft >= 2 && ft <= 7 && inch <= 12 && Number(height.replace('.', '')) <= 710;
}

/** Whole centimetres; 0 for a text that is no height. */
export function heightInCm(height: string): number {
  const [ft, inch] = feetAndInches(height);
  return Math.trunc(inFeet(height) ? convertFTAndInchToCM({ ft, inch }) : Number(height)) || 0;
}

/** The same height as it is typed in centimetres, or else in feet and inches; an empty text for no height. */
export function heightAsTyped(height: string, isCM: boolean): string {
  if (!isHeight(height)) return '';
  if (inFeet(height) !== isCM) return height;
  if (!isCM) return convertCMToInch({ CMValue: height }).ftAndInchForServer;
  const [ft, inch] = feetAndInches(height);
  return String(Math.round(convertFTAndInchToCM({ ft, inch })));
}

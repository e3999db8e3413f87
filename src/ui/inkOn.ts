import { basicColors } from './colors';

/** Returns the text color for a background such as "#RRGGBB": white, or black where white would be hard to read. */
export function inkOn(color: string): string {
  const [red, green, blue] = [1, 3, 5].map((i) => Number.parseInt(color.slice(i, i + 2), 16));
  return 0.299 * red + 0.587 * green + 0.114 * blue > 165 ? basicColors.black1 : basicColors.white;
}

import { colorValue } from '../../content/catalog';
import catalog from '../../content/catalog.json';
import { colorDistance } from '../score';
import type { Pixels } from './pixels';
import type { Box } from './shapes';

const names = new Map<string, string>();

/** The name that the shops use for the nearest color to "RRGGBB". */
function nameOf(color: string) {
  const known = names.get(color);
  if (known) return known;
  const named = Object.keys(catalog.colors).map((name) => ({ name, distance: colorDistance(colorValue(name), color) }));
  const { name } = named.reduce((best, other) => (other.distance < best.distance ? other : best));
  names.set(color, name);
  return name;
}

/** The name of the most frequent color in the middle of a box, by the pixels that count. */
function mainColor({ width, data }: Pixels, { left, top, right, bottom }: Box, counts: (at: number) => boolean) {
  const margin = (right - left) / 4;
  const votes: Record<string, number> = {};
  for (let y = Math.floor(top); y < bottom; y++) {
    for (let x = Math.floor(left + margin); x < right - margin; x++) {
      const at = y * width + x;
      if (!counts(at)) continue;
      // nobody sees a difference of less than 4, and fewer shades are quicker to name
      const channels = [0, 1, 2].map((channel) => data[3 * at + channel] | 3);
      const name = nameOf(channels.map((value) => value.toString(16).padStart(2, '0')).join(''));
      votes[name] = (votes[name] ?? 0) + 1;
    }
  }
  return Object.entries(votes).reduce((best, other) => (other[1] > best[1] ? other : best), ['', 0])[0];
}

/** The main color of a garment. If all of it looks like the background, it has the background's color. */
export const colorIn = (pixels: Pixels, box: Box, isCloth: (at: number) => boolean) =>
  mainColor(pixels, box, isCloth) || mainColor(pixels, box, () => true);

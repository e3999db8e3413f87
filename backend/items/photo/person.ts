import { toLab } from '../../../art/people/color';
import type { Pixels } from './pixels';
import type { Box } from './shapes';

/** Light or dark, all skin has nearly the same hue. */
function isSkin({ data }: Pixels, at: number) {
  const hex = [0, 1, 2].map((channel) => data[3 * at + channel].toString(16).padStart(2, '0')).join('');
  const [lightness, a, b] = toLab(`#${hex}`);
  const [hue, clearness] = [(Math.atan2(b, a) * 180) / Math.PI, Math.hypot(a, b)];
  return lightness > 0.35 && hue > 20 && hue < 85 && clearness > 0.025 && clearness < 0.13;
}

/** Where the face of the person in a box ends, in pixels from the top; undefined if there is no person. */
export function chinOf(pixels: Pixels, { left, top, right, bottom }: Box): number | undefined {
  const middle = Math.round((left + right) / 2);
  const half = Math.max(1, Math.round((right - left) / 20));
  const isSkinRow = (y: number) => {
    let count = 0;
    for (let x = middle - half; x <= middle + half; x++) if (isSkin(pixels, y * pixels.width + x)) count++;
    return count > half;
  };
  const height = bottom - top;
  const rows = Array.from({ length: height }, (_, n) => isSkinRow(top + n));
  const first = rows.indexOf(true);
  if (first < 0 || first > height / 2) return undefined;
  // lips and glasses don't end a face
  const gap = Math.max(2, Math.round(height / 16));
  let last = first;
  while (rows.slice(last + 1, last + 1 + gap).includes(true)) last++;
  const length = last - first;
  return length >= 3 && last < height * 0.93 ? top + last : undefined;
}

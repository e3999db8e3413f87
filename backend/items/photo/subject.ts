import { toLab } from '../../../art/people/color';
import type { Pixels } from './pixels';

const clear = 0.035;

/** Whether something stands in the middle of a photo. A landscape looks the same from side to side. */
export function hasSubject({ width, height, data }: Pixels): boolean {
  /** The mean color of a part of a row. */
  const colorOf = (y: number, from: number, to: number) => {
    const [first, end] = [Math.floor(from * width), Math.ceil(to * width)];
    const channels = [0, 1, 2].map((channel) => {
      let sum = 0;
      for (let x = first; x < end; x++) sum += data[3 * (y * width + x) + channel];
      return Math.round(sum / (end - first));
    });
    return toLab(`#${channels.map((value) => value.toString(16).padStart(2, '0')).join('')}`);
  };
  let sum = 0;
  for (let y = 0; y < height; y++) {
    const middle = colorOf(y, 0.4, 0.6);
    const sides = [colorOf(y, 0, 0.2), colorOf(y, 0.8, 1)];
    sum += Math.min(...sides.map((side) => Math.hypot(...side.map((value, i) => value - middle[i]))));
  }
  return sum / height > clear;
}

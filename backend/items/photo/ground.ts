import type { Pixels } from './pixels';
import { type Mask, neighbors } from './shapes';

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1];

/** Everything but the background: all that can't be reached from the photo's edge without leaving the edge's color. */
export function foreground({ width, height, data }: Pixels): Mask & { isGround: (at: number) => boolean } {
  const inside = new Uint8Array(width * height).fill(1);
  const edge = [...inside.keys()].filter(
    (at) => at < width || at >= width * (height - 1) || at % width === 0 || at % width === width - 1,
  );
  const ground = [0, 1, 2].map((channel) => median(edge.map((at) => data[3 * at + channel])));
  const fromGround = (at: number) => Math.hypot(...ground.map((value, i) => data[3 * at + i] - value));
  // the more even the background, the less a pixel may differ: then even white cloth shows on white paper
  const tolerance = Math.min(40, 8 + 4 * median(edge.map(fromGround)));

  const isGround = (at: number) => fromGround(at) < tolerance;

  const outside = edge.filter(isGround);
  for (const at of outside) inside[at] = 0;
  for (const at of outside) // the loop adds to the list
    for (const next of neighbors({ width, height }, at))
      if (inside[next] && isGround(next)) {
        inside[next] = 0;
        outside.push(next);
      }
  return { width, height, inside, isGround };
}

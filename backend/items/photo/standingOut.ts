import { loadSharp } from '../../photos';
import type { Pixels } from './pixels';
import type { Mask } from './shapes';

/** In pixels. Removes the lines between floorboards, and the grain of wood and carpets. */
const grain = 5;

/**
 * Returns how much the color must change, in one channel, on the easiest way from the photo's edge to each pixel (the
 * "minimum barrier distance"). This is little for the ground, even in falling light, and for a pillow at the edge. It is
 * much for what lies in the middle, as all ways cross its outline.
 */
function barriersIn({ width, height, data }: Pixels) {
  const count = width * height;
  const barriers = new Uint8Array(count).fill(255);
  // the lightest and darkest value of each channel on the best way found so far
  const [most, least] = [Uint8Array.from(data), Uint8Array.from(data)];
  for (let at = 0; at < count; at++) {
    const [x, y] = [at % width, Math.floor(at / width)];
    if (x === 0 || y === 0 || x === width - 1 || y === height - 1) barriers[at] = 0;
  }

  const goOn = (from: number, to: number) => {
    if (barriers[from] >= barriers[to]) return;
    let barrier = 0;
    for (let i = 0; i < 3; i++) {
      const value = data[3 * to + i];
      barrier = Math.max(barrier, Math.max(most[3 * from + i], value) - Math.min(least[3 * from + i], value));
    }
    if (barrier >= barriers[to]) return;
    barriers[to] = barrier;
    for (let i = 0; i < 3; i++) {
      most[3 * to + i] = Math.max(most[3 * from + i], data[3 * to + i]);
      least[3 * to + i] = Math.min(least[3 * from + i], data[3 * to + i]);
    }
  };
  // each turn goes on from the pixels above and beside, first from the upper left, then from the lower right
  for (let turn = 0; turn < 4; turn++) {
    const step = turn % 2 ? 1 : -1;
    for (let n = 0; n < count; n++) {
      const at = turn % 2 ? count - 1 - n : n;
      if (barriers[at] === 0) continue;
      goOn(at + step, at);
      goOn(at + step * width, at);
    }
  }
  return barriers;
}

/** The limit that best divides values into low and high ones (Otsu's method). */
function limitIn(values: Uint8Array) {
  const counts = new Array<number>(256).fill(0);
  for (const value of values) counts[value]++;
  const total = values.reduce((sum, value) => sum + value, 0);
  let [best, limit, lowCount, lowSum] = [0, 0, 0, 0];
  for (let value = 0; value < 255; value++) {
    lowCount += counts[value];
    lowSum += value * counts[value];
    const highCount = values.length - lowCount;
    if (!highCount) break;
    const gap = lowCount * highCount * (lowSum / lowCount - (total - lowSum) / highCount) ** 2;
    if (gap > best) [best, limit] = [gap, value];
  }
  return limit;
}

/** What stands out from the ground of a photo, whatever the ground's pattern and light. */
export async function standingOut({ width, height, data }: Pixels): Promise<Mask> {
  const sharp = await loadSharp();
  const smooth = await sharp(data, { raw: { width, height, channels: 3 } })
    .median(grain)
    .raw()
    .toBuffer();
  const barriers = barriersIn({ width, height, data: smooth });
  const limit = limitIn(barriers);
  return { width, height, inside: barriers.map((barrier) => Number(barrier > limit)) };
}

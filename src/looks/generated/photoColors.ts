import type { Pixel } from '@/device/photoPixels';
import { photoPixels } from '@/device/photoPixels';

/** The distance from which two colors count as different. Black and white are 441 apart. */
const distinct = 60;
const most = 5;

/** The most frequent colors of a photo, each as "#RRGGBB". Empty if the photo can't be read. */
export const pickPhotoColors = async (uri: string): Promise<string[]> =>
  dominantColors(await photoPixels(uri).catch(() => []));

export function dominantColors(pixels: readonly Pixel[]): string[] {
  const near = (one: Pixel, other: Pixel) => Math.hypot(...one.map((part, n) => part - other[n])) < distinct;
  const groups: { color: Pixel; count: number }[] = [];
  for (const pixel of pixels) {
    const group = groups.find(({ color }) => near(color, pixel));
    if (group) group.count++;
    else groups.push({ color: pixel, count: 1 });
  }
  const hex = (part: number) => part.toString(16).padStart(2, '0').toUpperCase();
  return groups
    .sort((one, other) => other.count - one.count)
    .slice(0, most)
    .map(({ color }) => `#${color.map(hex).join('')}`);
}

const channels = (color: string) => [0, 2, 4].map((i) => Number.parseInt(color.slice(i, i + 2), 16));
const hex = (values: number[]) =>
  values
    .map((value) => Math.round(value).toString(16).padStart(2, '0'))
    .join('')
    .toUpperCase();

/** Mixes a color with white (`part` above 0) or black (below 0); 1 is pure white, -1 pure black. */
const mixed = (color: string, part: number) =>
  hex(channels(color).map((value) => value + ((part > 0 ? 255 : 0) - value) * Math.abs(part)));

const around = [0.5, 0.25, 0, -0.2, -0.4];
const below = [0, -0.08, -0.17, -0.28, -0.42];
const above = [0.64, 0.46, 0.3, 0.15, 0];

/**
 * Five shades of each main color, from light to dark. Nearly white ones only get darker ones, nearly black ones
 * lighter.
 */
export const wholePalette = (mainColors: readonly string[]) =>
  mainColors.flatMap((color) => {
    const lightness = Math.max(...channels(color)) / 255;
    const lowest = Math.min(...channels(color)) / 255;
    const parts = lowest > 0.8 ? below : lightness < 0.3 ? above : around;
    return parts.map((part) => mixed(color, part));
  });

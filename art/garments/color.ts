/** Calculates with colors, "#RRGGBB". The colors of seams, shadows and highlights all follow from that of the cloth. */

type Rgb = readonly [number, number, number];

const rgb = (hex: string): Rgb => {
  const n = parseInt(hex.slice(1), 16);
  return [n >> 16, (n >> 8) & 255, n & 255];
};

const hex = (channels: readonly number[]): string =>
  '#' +
  channels
    .map((c) =>
      Math.round(Math.min(255, Math.max(0, c)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('');

/** Mixes two colors; `share` is the part of `b`. */
export const mix = (a: string, b: string, share: number): string => {
  const [p, q] = [rgb(a), rgb(b)];
  return hex(p.map((c, i) => c + (q[i]! - c) * share));
};

/** How light a color looks, 0 to 1. */
export const lightness = (color: string): number => {
  const [r, g, b] = rgb(color);
  return Math.sqrt(0.299 * r * r + 0.587 * g * g + 0.114 * b * b) / 255;
};

/** The color in the shade: darker and a little more saturated, never gray. */
export const shade = (color: string, depth = 0.5): string => {
  const gray = lightness(color) * 255;
  const rich = rgb(color).map((c) => gray + (c - gray) * 1.15);
  return mix(hex(rich), '#120d1c', depth);
};

export const tint = (color: string, height = 0.5): string => mix(color, '#ffffff', height);

/** A color for lines that are visible on this color: darker on most, lighter on nearly black. */
export const line = (color: string): string =>
  lightness(color) < 0.2 ? tint(color, 0.2) : shade(color, 0.56 - 0.3 * lightness(color));

/** A second color that goes with the first, for garments without an `accent`. */
export const companion = (color: string): string =>
  lightness(color) > 0.62 ? mix(color, '#1f2a44', 0.85) : mix(color, '#fbf6ec', 0.9);

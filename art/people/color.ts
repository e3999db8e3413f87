/** Colors, "#RRGGBB", mixed and shaded in OKLab, where equal steps look equal to the eye. */

type Lab = [lightness: number, a: number, b: number];

const toLinear = (v: number) => (v <= 0.04045 ? v / 12.92 : ((v + 0.055) / 1.055) ** 2.4);
const toScreen = (v: number) => (v <= 0.0031308 ? v * 12.92 : 1.055 * v ** (1 / 2.4) - 0.055);

export function toLab(hex: string): Lab {
  if (!/^#[\da-f]{6}$/i.test(hex)) throw new RangeError(`Not a color like #RRGGBB: ${hex}`);
  const [r, g, b] = [1, 3, 5].map((at) => toLinear(Number.parseInt(hex.slice(at, at + 2), 16) / 255)) as Lab;
  const l = Math.cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b);
  const m = Math.cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b);
  const s = Math.cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b);
  return [
    0.2104542553 * l + 0.793617785 * m - 0.0040720468 * s,
    1.9779984951 * l - 2.428592205 * m + 0.4505937099 * s,
    0.0259040371 * l + 0.7827717662 * m - 0.808675766 * s,
  ];
}

function toHex([lightness, a, b]: Lab): string {
  const l = (lightness + 0.3963377774 * a + 0.2158037573 * b) ** 3;
  const m = (lightness - 0.1055613458 * a - 0.0638541728 * b) ** 3;
  const s = (lightness - 0.0894841775 * a - 1.291485548 * b) ** 3;
  return `#${[
    4.0767416621 * l - 3.3077115913 * m + 0.2309699292 * s,
    -1.2684380046 * l + 2.6097574011 * m - 0.3413193965 * s,
    -0.0041960863 * l - 0.7034186147 * m + 1.707614701 * s,
  ]
    .map((v) => Math.round(Math.min(1, Math.max(0, toScreen(Math.max(0, v)))) * 255))
    .map((v) => v.toString(16).padStart(2, '0'))
    .join('')}`;
}

/** Mixes two colors: `part` 0 is `a`, 1 is `b`. */
export function mix(a: string, b: string, part: number): string {
  const [from, to] = [toLab(a), toLab(b)];
  return toHex(from.map((v, i) => v + ((to[i] as number) - v) * part) as Lab);
}

/** How light a color looks: 0 black, 1 white. */
export const lightness = (hex: string): number => toLab(hex)[0];

/** Makes a color lighter (`by` above 0) or darker (below 0), not grayer. 1 is the whole way from black to white. */
export function tone(hex: string, by: number): string {
  const [l, a, b] = toLab(hex);
  const next = Math.min(0.985, Math.max(0.06, l + by));
  const keep = by > 0 ? Math.max(0.4, Math.min(1, (1 - next) / (1 - l || 1))) : 1;
  return toHex([next, a * keep, b * keep]);
}

/** Skin in shadow: darker, warmer and a little richer, never gray. */
export function skinShade(skin: string, depth: number): string {
  const [l, a, b] = toLab(skin);
  const richer = l > 0.6 ? 1 : 0.45;
  return toHex([l * (1 - depth), a + depth * 0.085 * richer, b + depth * 0.03 * richer]);
}

/** The color of seams and folds. Always visible: darker than the cloth, but lighter on very dark cloth. */
export const seam = (cloth: string, by = 0.07): string => tone(cloth, lightness(cloth) < 0.3 ? by : -by);

import { tone } from '../people/color';
import { box, cross, tick } from '../people/scenes/props';
import { disc, line } from '../people/svg';
import { type Clothes, thing, widthOf } from './thing';

/** What clothes hang on and lie on. */

export const brass = '#c9a45c';
const wood = '#d8bd97';

/** A wooden hanger with its hook. The rail is at (x, y), and the garment's shoulders are `drop` below it. */
export const hanger = (x: number, y: number, width: number, drop = 34, color = wood) =>
  line(
    `M${x - 8} ${y + 5}C${x - 10} ${y - 9} ${x + 12} ${y - 10} ${x + 10} ${y + 5}C${x + 9} ${y + 14} ${x} ${y + 14} ${x} ${y + drop - 12}`,
    4,
    brass,
  ) +
  line(
    `M${x} ${y + drop - 10}L${x - width / 2} ${y + drop + width * 0.17}M${x} ${y + drop - 10}L${x + width / 2} ${y + drop + width * 0.17}`,
    9,
    color,
  );

/** Clothes on a rail from `left` to `right`, their shoulders close together as in a full wardrobe. */
export function rail(
  clothes: readonly Clothes[],
  { left, right, y, height }: Record<'left' | 'right' | 'y' | 'height', number>,
) {
  const step = (right - left) / clothes.length;
  return (
    line(`M${left} ${y}H${right}`, 10, brass) +
    clothes
      .map((piece, i) => {
        const x = left + step * (i + 0.5);
        return hanger(x, y, Math.min(widthOf(piece, height) * 0.42, 90)) + thing(piece, { x, y: y + 30, height });
      })
      .join('')
  );
}

/** The corners of a camera's frame. */
export const frame = (x: number, y: number, width: number, height: number, color: string) => {
  const [r, b, l] = [x + width, y + height, 44];
  return line(
    `M${x} ${y + l}V${y + 18}Q${x} ${y} ${x + 18} ${y}H${x + l}M${r - l} ${y}H${r - 18}Q${r} ${y} ${r} ${y + 18}V${y + l}` +
      `M${r} ${b - l}V${b - 18}Q${r} ${b} ${r - 18} ${b}H${r - l}M${x + l} ${b}H${x + 18}Q${x} ${b} ${x} ${b - 18}V${b - l}`,
    8,
    color,
  );
};

/** A white card with a soft shadow. */
export const card = (x: number, y: number, width: number, height: number, radius = 28) =>
  box(x, y + 8, width, height, radius, '#181B26', 0.07) + box(x, y, width, height, radius, '#ffffff');

export const swatches = (colors: readonly string[], x: number, y: number, r: number) =>
  colors.map((color, i) => disc(x + i * r * 2.3, y, r + 4, '#ffffff') + disc(x + i * r * 2.3, y, r, color)).join('');

export const yes = (x: number, y: number, r: number) => disc(x, y, r + 6, '#ffffff') + tick(x, y, r);
export const no = (x: number, y: number, r: number) => disc(x, y, r + 6, '#ffffff') + cross(x, y, r);

/** A plain background with a lighter circle in its middle, as in all pictures. */
export const ground = (width: number, height: number, color: string, r = height * 0.42) =>
  `<rect width="${width}" height="${height}" fill="${color}"/>${disc(width / 2, height / 2, r, tone(color, 0.035))}`;

/** A gradient from transparent down to white: it blends the picture into the white page below. */
export const fading = (width: number, from: number, to: number) =>
  `<linearGradient id="fade" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#ffffff" stop-opacity="0"/><stop offset="1" stop-color="#ffffff"/></linearGradient>` +
  `<rect y="${from}" width="${width}" height="${to - from + 1}" fill="url(#fade)"/>`;

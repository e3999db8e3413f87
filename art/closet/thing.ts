import { draw, type Options } from '../garments/garment';
import type { KindName } from '../garments/kinds/index';
import { nameFor, sheet } from '../people/svg';

/** Clothes from ../garments as parts of larger pictures. */

export type Clothes = readonly [kind: KindName, options: Options];

interface Place {
  /** The middle of its upper edge. */
  x: number;
  y: number;
  height: number;
  /** In degrees, around the middle of its upper edge. */
  turn?: number;
}

export function thing([kind, options]: Clothes, { x, y, height, turn = 0 }: Place): string {
  const { defs, body, box } = draw(kind, options, nameFor(`${kind}${JSON.stringify(options)}${x} ${y}`));
  const scale = height / (box.bottom - box.top);
  const [middle, top] = [(box.left + box.right) / 2, box.top];
  return `<defs>${defs}</defs><g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale.toFixed(4)}) translate(${-middle} ${-top})">${body}</g>`;
}

/** The garment's width when it is drawn at this height. */
export function widthOf([kind, options]: Clothes, height: number): number {
  const { box } = draw(kind, options, 'w');
  return (height * (box.right - box.left)) / (box.bottom - box.top);
}

/** A single garment on a transparent background, as large as it fits. */
export function cutout(clothes: Clothes, width: number, height: number): string {
  const fitting = Math.min(height, (width / widthOf(clothes, height)) * height) * 0.96;
  return sheet(width, height, thing(clothes, { x: width / 2, y: (height - fitting) / 2, height: fitting }));
}

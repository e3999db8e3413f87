/** A black and white picture, row by row. */
export interface Mask {
  width: number;
  height: number;
  inside: Uint8Array;
}

export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** A connected area of a mask. */
export interface Part extends Box {
  /** In pixels. */
  size: number;
  inside: number[];
}

/** A shape stretched to fill a square grid, and its height divided by its width. */
export interface Shape {
  grid: Uint8Array;
  height: number;
}

const side = 40;

/** The shape of what is inside a box, turned around the box's center by some degrees. */
export function shapeIn({ width, inside }: Mask, { left, top, right, bottom }: Box, degrees = 0): Shape {
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  const [middle, center] = [(left + right) / 2, (top + bottom) / 2];
  const isInside = (x: number, y: number) =>
    x >= left && x < right && y >= top && y < bottom && inside[Math.floor(y) * width + Math.floor(x)] === 1;

  const turned = { left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity };
  for (let y = top + 0.5; y < bottom; y++)
    for (let x = left + 0.5; x < right; x++) {
      if (!isInside(x, y)) continue;
      const across = cos * (x - middle) + sin * (y - center);
      const down = cos * (y - center) - sin * (x - middle);
      turned.left = Math.min(turned.left, across - 0.5);
      turned.right = Math.max(turned.right, across + 0.5);
      turned.top = Math.min(turned.top, down - 0.5);
      turned.bottom = Math.max(turned.bottom, down + 0.5);
    }
  const place = (from: number, to: number, n: number) => from + ((n + 0.5) * (to - from)) / side;
  const grid = Uint8Array.from({ length: side * side }, (_, i) => {
    const across = place(turned.left, turned.right, i % side);
    const down = place(turned.top, turned.bottom, Math.floor(i / side));
    return Number(isInside(middle + cos * across - sin * down, center + cos * down + sin * across));
  });
  return { grid, height: (turned.bottom - turned.top) / (turned.right - turned.left) };
}

export const mirrored = ({ grid, height }: Shape): Shape => ({
  grid: grid.map((_, i) => grid[i - (i % side) + side - 1 - (i % side)]),
  height,
});

/** 1 for the same shape, 0 for nothing in common. */
export function likeness(a: Shape, b: Shape): number {
  let [both, either] = [0, 0];
  for (let i = 0; i < a.grid.length; i++) {
    both += a.grid[i] & b.grid[i];
    either += a.grid[i] | b.grid[i];
  }
  return (both / either) * Math.exp(-Math.abs(Math.log(a.height / b.height)));
}

export const boxAround = (boxes: readonly Box[]): Box => ({
  left: Math.min(...boxes.map(({ left }) => left)),
  top: Math.min(...boxes.map(({ top }) => top)),
  right: Math.max(...boxes.map(({ right }) => right)),
  bottom: Math.max(...boxes.map(({ bottom }) => bottom)),
});

export const neighbors = ({ width, height }: Pick<Mask, 'width' | 'height'>, at: number) => {
  const x = at % width;
  return [x > 0 ? at - 1 : -1, x < width - 1 ? at + 1 : -1, at - width, at + width].filter(
    (next) => next >= 0 && next < width * height,
  );
};

/** The connected areas of a mask, largest first, without specks and thin strips. */
export function partsOf(mask: Mask): Part[] {
  const left = mask.inside.slice();
  const parts: Part[] = [];
  for (let start = 0; start < left.length; start++) {
    if (!left[start]) continue;
    left[start] = 0;
    const inside = [start];
    for (const at of inside) // the loop adds to the list
      for (const next of neighbors(mask, at))
        if (left[next]) {
          left[next] = 0;
          inside.push(next);
        }
    const [xs, ys] = [inside.map((at) => at % mask.width), inside.map((at) => Math.floor(at / mask.width))];
    const ends = (values: number[]) => values.reduce(([a, b], v) => [Math.min(a, v), Math.max(b, v + 1)], [1e9, 0]);
    const [[west, east], [north, south]] = [ends(xs), ends(ys)];
    const isSpeck = inside.length < left.length / 250 || Math.min(east - west, south - north) < 4;
    if (!isSpeck) parts.push({ left: west, right: east, top: north, bottom: south, size: inside.length, inside });
  }
  return parts.sort((a, b) => b.size - a.size);
}

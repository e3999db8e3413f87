/**
 * Outlines as data. A shape is a list of points, joined by smooth curves. It can be written as text: "52,0! 122,26",
 * with x from the garment's middle, y downwards, and "!" for a sharp corner.
 */

export interface Point {
  x: number;
  y: number;
  corner: boolean;
}
export type Shape = readonly Point[];
export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export const at = (x: number, y: number, corner = false): Point => ({ x, y, corner });

export const shape = (text: string): Shape =>
  text
    .trim()
    .split(/\s+/)
    .map((word) => {
      const [x, y] = word.replace('!', '').split(',').map(Number);
      return at(x!, y!, word.endsWith('!'));
    });

export const move = (s: Shape, dx: number, dy: number): Shape => s.map((p) => ({ ...p, x: p.x + dx, y: p.y + dy }));
export const mirror = (s: Shape): Shape => s.map((p) => ({ ...p, x: -p.x }));
export const reverse = (s: Shape): Shape => [...s].reverse();

export const turn = (s: Shape, degrees: number, cx = 0, cy = 0): Shape => {
  const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
  return s.map((p) => ({
    ...p,
    x: cx + (p.x - cx) * cos - (p.y - cy) * sin,
    y: cy + (p.x - cx) * sin + (p.y - cy) * cos,
  }));
};

/** The whole outline, mirrored from its right half. The half begins and ends on the middle line. */
export const whole = (half: Shape): Shape => {
  const left = reverse(mirror(half));
  return [...half, ...left.slice(half.at(-1)!.x === 0 ? 1 : 0, half[0]!.x === 0 ? -1 : undefined)];
};

/** A line across the garment, mirrored from its right half. The half begins on the middle line. */
export const across = (half: Shape): Shape => [...reverse(mirror(half)), ...half.slice(half[0]!.x === 0 ? 1 : 0)];

/** Four points are enough for a circle; a flat ellipse needs more to look round. */
export const ellipse = (cx: number, cy: number, rx: number, ry = rx): Shape => {
  const n = Math.max(rx, ry) / Math.min(rx, ry) > 1.2 ? 12 : 4;
  return Array.from({ length: n }, (_, i) =>
    at(cx + rx * Math.cos((i / n) * 2 * Math.PI), cy + ry * Math.sin((i / n) * 2 * Math.PI)),
  );
};

/** An outline as a line that ends at its beginning. */
export const closed = (s: Shape): Shape => [...s, s[0]!];

export const rectangle = (left: number, top: number, right: number, bottom: number): Shape => [
  at(left, top, true),
  at(right, top, true),
  at(right, bottom, true),
  at(left, bottom, true),
];

const num = (n: number): string => String(Math.round(n * 10) / 10);
const pair = (x: number, y: number): string => `${num(x)} ${num(y)}`;

/**
 * SVG path data. A curve's handles are parallel to the line between the neighbors of the point, and a third as long as
 * the way to the next point.
 */
export const path = (s: Shape, closed = true): string => {
  const n = s.length,
    [first, last] = [s[0]!, s[n - 1]!];
  if (!closed && n > 3 && first.x === last.x && first.y === last.y) return path(s.slice(0, -1));
  if (n === 1) return `M${pair(s[0]!.x, s[0]!.y)}h.01`;
  const around = (i: number): Point | undefined => (closed ? s[(i + n) % n] : s[i]);
  const handle = (i: number, to: number): [number, number] | undefined => {
    const [p, q] = [around(i)!, around(to)!];
    const [before, after] = [around(i - 1), around(i + 1)];
    if (p.corner || !before || !after) return undefined;
    const [dx, dy] = [after.x - before.x, after.y - before.y];
    const reach = (Math.hypot(q.x - p.x, q.y - p.y) * 0.38 * (to > i ? 1 : -1)) / (Math.hypot(dx, dy) || 1);
    return [p.x + dx * reach, p.y + dy * reach];
  };
  let text = 'M' + pair(s[0]!.x, s[0]!.y);
  for (let i = 0; i < (closed ? n : n - 1); i++) {
    const to = around(i + 1)!;
    const [out, into] = [handle(i, i + 1), handle(i + 1, i)];
    if (!out && !into) text += 'L' + pair(to.x, to.y);
    else if (!out || !into) text += 'Q' + pair(...(out ?? into!)) + ' ' + pair(to.x, to.y);
    else text += `C${pair(...out)} ${pair(...into)} ${pair(to.x, to.y)}`;
  }
  return text + (closed ? 'Z' : '');
};

/** A ribbon along a line, with pointed ends: the shape of a crease in cloth. */
export const ribbon = (s: Shape, width: number): Shape => {
  const side = (sign: number): Shape =>
    s.map((p, i) => {
      const [a, b] = [s[Math.max(0, i - 1)]!, s[Math.min(s.length - 1, i + 1)]!];
      const length = Math.hypot(b.x - a.x, b.y - a.y) || 1;
      const half = ((sign * width) / 2) * Math.sin((Math.PI * i) / (s.length - 1));
      return at(
        p.x - ((b.y - a.y) / length) * half,
        p.y + ((b.x - a.x) / length) * half,
        i === 0 || i === s.length - 1,
      );
    });
  return [...side(1), ...reverse(side(-1)).slice(1, -1)];
};

export const boxOf = (points: Shape, pad = 0): Box => ({
  left: Math.min(...points.map((p) => p.x)) - pad,
  top: Math.min(...points.map((p) => p.y)) - pad,
  right: Math.max(...points.map((p) => p.x)) + pad,
  bottom: Math.max(...points.map((p) => p.y)) + pad,
});

import { coral, green, ink, type Keys, type Layer, type LoaderDrawing, lilac, line } from './drawing';

const things = [
  { x: 24, color: coral, d: 'M-6 -13C-3 -9.6 3 -9.6 6 -13L16 -8.4L13 -1L9 -2.4V13H-9V-2.4L-13 -1L-16 -8.4Z' },
  { x: 60, color: green, d: 'M-7 -14H7L8.4 -4L9.6 14H2.6L0 -4L-2.6 14H-9.6L-8.4 -4Z' },
  {
    x: 96,
    color: lilac,
    d: 'M-13 -4H-7.4C-7 -14.6 7 -14.6 7.4 -4H13L15 13C10 14.4 -10 14.4 -15 13ZM-4.2 -4H4.2C4 -10.4 -4 -10.4 -4.2 -4Z',
  },
];
const shifted = (d: string, x: number, y: number) => {
  let column = 0;
  return d.replace(/([A-Z])|(-?\d+(?:\.\d+)?)/g, (all, letter: string | undefined) => {
    if (letter) {
      column = letter === 'V' ? 1 : 0;
      return all;
    }
    return String(Math.round((Number(all) + (column++ % 2 ? y : x)) * 100) / 100);
  });
};
const seen: Keys[] = [
  [
    [0, 1],
    [0.2, 1],
    [0.25, 0],
    [0.94, 0],
    [1, 1],
  ],
  [
    [0, 0],
    [0.29, 0],
    [0.35, 1],
    [0.52, 1],
    [0.57, 0],
    [1, 0],
  ],
  [
    [0, 0],
    [0.61, 0],
    [0.67, 1],
    [0.8, 1],
    [0.85, 0],
    [1, 0],
  ],
];

const looking: Layer['moves'] = {
  translateX: [
    [0, -36],
    [0.2, -36],
    [0.34, 0],
    [0.52, 0],
    [0.66, 36],
    [0.8, 36],
    [1, -36],
  ],
  translateY: [
    [0, 0],
    [0.2, 0],
    [0.27, -4],
    [0.34, 0],
    [0.52, 0],
    [0.59, -4],
    [0.66, 0],
    [0.8, 0],
    [0.9, 7],
    [1, 0],
  ],
};
const ring = 'M82 36A22 22 0 1 1 38 36A22 22 0 1 1 82 36Z';

/** The search loader: a magnifier moves from one thing to the next. */
export const searchLoader: LoaderDrawing = {
  size: [120, 80],
  duration: 3600,
  layers: [
    { marks: things.map(({ d, x }) => ({ d: shifted(d, x, 36), fill: '#DAD4CE' })), pivot: [60, 36], moves: {} },
    { marks: [{ d: ring, fill: '#FFFFFF' }], pivot: [60, 36], moves: looking },
    ...things.map(({ d, x, color }, i): Layer => {
      const keys = seen[i] as Keys;
      return {
        marks: [{ d: shifted(d, x, 36), fill: color }],
        pivot: [x, 36],
        moves: { opacity: keys, scale: keys.map(([part, value]) => [part, 1 + 0.14 * value]) },
      };
    }),
    { marks: [line(ring, ink, 2.6), line('M76.5 52.5L85 61', ink, 5)], pivot: [60, 36], moves: looking },
  ],
};

import { amber, coral, ink, type Keys, type Layer, type LoaderDrawing, lilac, line } from './drawing';

const hook = [22, 5] as const;
const swing: Keys = Array.from({ length: 7 }, (_, i) => [i / 6, i % 2 ? 9 : -9]);
const clothes = [
  {
    color: coral,
    d: 'M16.5 13.5C17 19 27 19 27.5 13.5L29.6 13.5C30 18.5 28.8 22 27.4 25C30 30 33 35 34.5 39.3C27 42 17 42 9.5 39.3C11 35 14 30 16.6 25C15.2 22 14 18.5 14.4 13.5Z',
  },
  {
    color: lilac,
    d: 'M16 14C18.5 17.4 25.5 17.4 28 14L38 18.8L35 26.4L31 24.8V39C25 40.4 19 40.4 13 39V24.8L9 26.4L6 18.8Z',
  },
  {
    color: amber,
    d: 'M17.4 13.6L22 20L26.6 13.6C31 14.6 33.6 16.6 35 20L38.4 33L34 34.4L31.6 27.4V40H12.4V27.4L10 34.4L5.6 33L9 20C10.4 16.6 13 14.6 17.4 13.6Z',
  },
];
const change = 0.07;
const worn = (i: number): Keys => {
  const [from, to] = [i / 3, (i + 1) / 3];
  // the first one is there when the round begins and comes back at its end
  return i === 0
    ? [
        [0, 1],
        [to - change, 1],
        [to, 0],
        [1 - change, 0],
        [1, 1],
      ]
    : [[0, 0], [from - change, 0], [from, 1], [to - change, 1], [to, 0], ...(to < 1 ? [[1, 0] as const] : [])];
};

/** The app's loader: a hanger swings, and at each turn it carries other clothes. */
export const appLoader: LoaderDrawing = {
  size: [44, 44],
  duration: 3000,
  layers: [
    {
      marks: [line('M22 10.5L8.2 18.6C6.6 19.6 7 21.6 9 21.6H35C37 21.6 37.4 19.6 35.8 18.6Z', ink, 1.8)],
      pivot: hook,
      moves: { rotate: swing },
    },
    ...clothes.map(
      ({ color, d }, i): Layer => ({
        marks: [{ d, fill: color }],
        pivot: hook,
        moves: { opacity: worn(i), rotate: swing },
      }),
    ),
    {
      marks: [line('M22 13V9.6C22 8.4 25 8 25 5.4A3 3 0 0 0 19 5.2', ink, 1.8)],
      pivot: hook,
      moves: { rotate: swing },
    },
  ],
};

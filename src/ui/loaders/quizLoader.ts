import { amber, blue, coral, gold, green, type Keys, type Layer, type LoaderDrawing, lilac, line } from './drawing';

const slice = (from: number, to: number, inner: number, outer: number) => {
  const on = (r: number, turn: number) =>
    `${(35 + r * Math.sin(turn * 2 * Math.PI)).toFixed(2)} ${(35 - r * Math.cos(turn * 2 * Math.PI)).toFixed(2)}`;
  return `M${on(inner, from)}L${on(outer, from)}A${outer} ${outer} 0 0 1 ${on(outer, to)}L${on(inner, to)}A${inner} ${inner} 0 0 0 ${on(inner, from)}Z`;
};
const middle = [35, 35] as const;

/** The quiz loader: the colors of a style formula take turns in stepping forward. */
export const quizLoader: LoaderDrawing = {
  size: [70, 70],
  duration: 3600,
  layers: [
    ...[coral, amber, gold, green, blue, lilac].map((color, i): Layer => {
      const at = i / 6;
      const forward: Keys = [
        [0, 1],
        [at + 0.01, 1],
        [at + 0.085, 1.16],
        [Math.min(0.99, at + 0.24), 1],
        [1, 1],
      ];
      return {
        marks: [{ ...line(slice(at + 0.014, at + 1 / 6 - 0.014, 17, 27), color, 2), fill: color }],
        pivot: middle,
        moves: {
          rotate: [
            [0, 0],
            [1, 360],
          ],
          scale: forward,
        },
      };
    }),
    {
      marks: [{ d: 'M35 24Q35 35 46 35Q35 35 35 46Q35 35 24 35Q35 35 35 24Z', fill: coral }],
      pivot: middle,
      moves: { scale: Array.from({ length: 7 }, (_, i) => [i / 6, i % 2 ? 0.72 : 1]) },
    },
  ],
};

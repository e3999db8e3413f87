import type { TextKey } from '@/i18n/strings';

export type Scale = { title: TextKey; text: TextKey; colors: readonly [left: string, right: string] };
export type ScaleName = 'temperature' | 'brightness' | 'lightness';

/** The three characteristics of natural coloring, in the order in which they are explained. */
export const scales: Record<ScaleName, Scale> = {
  temperature: { title: 'temperature', text: 'temperatureDescription2', colors: ['#1760EC', '#FF8E00'] },
  brightness: { title: 'brightness', text: 'brightnessDescription2', colors: ['#FC0303', '#A37575'] },
  lightness: { title: 'lightness', text: 'lightnessDescription2', colors: ['#EDFFF6', '#00381C'] },
};

type Range = readonly [start: number, span: number];

/** The part of each scale that belongs to a color type, by the type's id: start and length in fifths of the bar. */
export const ranges: Partial<Record<number, Record<ScaleName, Range>>> = {
  29: { temperature: [0, 2], brightness: [0, 2], lightness: [1, 3] }, // trueWinter
  30: { temperature: [1, 2], brightness: [1, 2], lightness: [3, 2] }, // deepWinter
  31: { temperature: [1, 2], brightness: [0, 2], lightness: [1, 2] }, // brightWinter
  32: { temperature: [0, 2], brightness: [1, 2], lightness: [1, 2] }, // coldWinter
  33: { temperature: [0, 2], brightness: [3, 2], lightness: [1, 3] }, // trueSummer
  34: { temperature: [1, 2], brightness: [3, 2], lightness: [1, 3] }, // softSummer
  35: { temperature: [1, 2], brightness: [2, 2], lightness: [0, 2] }, // lightSummer
  36: { temperature: [0, 2], brightness: [2, 2], lightness: [1, 3] }, // coldSummer
  37: { temperature: [2, 2], brightness: [1, 2], lightness: [1, 2] }, // trueSpring
  38: { temperature: [2, 2], brightness: [1, 2], lightness: [0, 2] }, // lightSpring
  39: { temperature: [3, 2], brightness: [1, 2], lightness: [1, 2] }, // warmSpring
  40: { temperature: [2, 2], brightness: [0, 2], lightness: [2, 2] }, // brightSpring
  41: { temperature: [2, 2], brightness: [2, 2], lightness: [2, 2] }, // trueAutumn
  42: { temperature: [3, 2], brightness: [2, 2], lightness: [1, 3] }, // warmAutumn
  43: { temperature: [2, 2], brightness: [3, 2], lightness: [1, 3] }, // softAutumn
  44: { temperature: [2, 2], brightness: [1, 2], lightness: [3, 2] }, // deepAutumn
};

import { toLab } from '../../../../art/people/color';
import { colorValue, type Garment } from '../../../content/catalog';
import { stylesOfCuts } from '../../../content/clothesStyles';
import type { Wish } from '../wish/wish';

/** What color or cut somebody means by "bright", "earthy", or "romantic". */

interface Look {
  lightness: number;
  /** How strong a color is: 0 for gray, 0.3 for neon. */
  strength: number;
  /** In degrees: 0 is pink, 90 yellow, 180 green, and -90 blue. */
  hue: number;
  isPlain: boolean;
  /** The letters of its styles, as in content/clothesStyles.ts. */
  styles: string;
}

const isWarm = ({ hue }: Look) => hue > -10 && hue < 130;

const tests: Record<NonNullable<Wish['tone']>, (look: Look) => boolean> = {
  bright: ({ strength }) => strength > 0.1,
  lively: ({ strength }) => strength > 0.12,
  young: ({ strength }) => strength > 0.12,
  muted: ({ strength }) => strength < 0.08,
  classic: ({ strength, isPlain }) => strength < 0.08 && isPlain,
  dark: ({ lightness }) => lightness < 0.5,
  light: ({ lightness }) => lightness > 0.8,
  'warm-colored': (look) => look.strength > 0.02 && isWarm(look),
  'cool-colored': (look) => look.strength > 0.01 && !isWarm(look),
  earthy: ({ strength, lightness, hue }) => hue > 35 && hue < 130 && strength < 0.13 && lightness < 0.82,
  'jewel-colored': ({ strength, lightness }) => strength > 0.1 && lightness > 0.25 && lightness < 0.58,
  romantic: ({ styles }) => styles.includes('G'),
  edgy: ({ styles }) => styles.includes('T'),
  playful: ({ styles }) => styles.includes('P'),
  boho: ({ styles }) => styles.includes('A'),
};

export function isInTone({ cut, color, pattern }: Garment, { tone }: Pick<Wish, 'tone'>): boolean {
  if (!tone) return true;
  const [lightness, a, b] = toLab(`#${colorValue(color)}`);
  return tests[tone]({
    lightness,
    strength: Math.hypot(a, b),
    hue: (Math.atan2(b, a) * 180) / Math.PI,
    isPlain: !pattern,
    styles: stylesOfCuts[cut as keyof typeof stylesOfCuts] ?? '',
  });
}

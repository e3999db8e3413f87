import type { Bottom } from './bottoms';
import type { Stuff } from './cloth';
import type { FigureOptions, Outfit } from './figure';
import type { Look } from './head';
import type { PoseName } from './poses';
import type { Top } from './tops';

/** Types and functions for the lists of outfits. */

/** A person, and three outfits that are typical of the style type. */
export interface StyleType {
  look: Omit<Look, 'gender'>;
  backdrop: string;
  outfits: readonly [Worn, Worn, Worn];
}
export type Worn = Outfit & { pose: PoseName };

export const dressed = (
  gender: Look['gender'],
  { look, backdrop, outfits }: StyleType,
  number: number,
): FigureOptions => {
  const { pose, ...outfit } = outfits[(number - 1) % 3] as Worn;
  return { look: { ...look, gender }, backdrop, pose, outfit };
};

/** Top and skirt, or top and trousers, of one piece. */
export const dress = (
  stuff: Stuff,
  top: Omit<Top, keyof Stuff>,
  cut: Bottom['cut'],
  belt?: string,
): Pick<Outfit, 'top' | 'bottom'> => ({
  top: { fit: 'tucked', ...stuff, ...top },
  bottom: { ...stuff, cut, belt, seamless: true },
});

export const black = '#1f1c24';
export const white = '#fbfaf7';
export const ivory = '#f6efe2';
export const navy = '#22294a';
export const denim = '#4d6c96';
export const camel = '#c59a66';
export const tan = '#9a6238';
export const brown = '#5a3a2a';
export const red = '#c8283a';
export const gray = '#8d9099';

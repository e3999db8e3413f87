import type { Garment } from '../../../content/catalog';
import catalog from '../../../content/catalog.json';
import chatWords from '../../../content/chatWords.json';
import cutsForShapes from '../../../content/cutsForShapes.json';
import { figureTypes } from '../../../reference/handbooks';
import type { User } from '../../../users';
import { mentions } from '../text/plainText';
import { has, type Traits } from '../wish/wish';

/** Which cuts are kind to the user's body shape. */

type Shape = keyof (typeof cutsForShapes)[number]['good'];

export const shapeOf = ({ profile }: User) =>
  figureTypes.find(({ figure_type_id }) => figure_type_id === profile.figure_type_id)?.resource_name;

/** Who asks about their tummy gets the advice for those who are widest there, whatever their shape. */
const shapeMinded = (user: User, text: string) =>
  Object.entries(chatWords.body).find(([shape, words]) => shape && mentions(text, words))?.[0] ?? shapeOf(user);

export interface CutAdvice {
  isGood: boolean;
  /** What it does for the user: in lower case, to follow a "yes", if it's good. */
  text: string;
}

/** Undefined for shoes and bags, or if the user's shape isn't known. `asked`: what they say. */
export function adviseOnCut(user: User, { cut }: Garment, asked = ''): CutAdvice | undefined {
  const known = cutsForShapes.find(({ cuts }) => cuts.some((one) => `${cut}/`.startsWith(`${one}/`)));
  const shape = shapeMinded(user, asked) as Shape;
  const [good, hard]: Partial<Record<string, string>>[] = [known?.good ?? {}, known?.hard ?? {}];
  const text = good[shape] ?? hard[shape];
  if (!text) return asked ? adviseOnCut(user, { cut, color: '' }) : undefined;
  return { isGood: shape in good, text };
}

const cutNames: Record<string, { name: string }> = catalog.cuts;

/** The cuts of a kind that are good for the user's shape, or hard on it, with what they do. */
export function cutsFor(user: User, wanted: Traits, areGood: boolean, asked = '') {
  return Object.entries(cutNames).flatMap(([cut, { name }]) => {
    const advice = has({ cut, color: '' }, wanted) ? adviseOnCut(user, { cut, color: '' }, asked) : undefined;
    return advice?.isGood === areGood ? { name, text: advice.text } : [];
  });
}

import type { Gender } from '@/state/enums';

/** Letter codes of the style types, by id: women's from 38, men's from 52. */
const women = ['G', 'P', 'T', 'A', 'PG', 'GT', 'GA', 'PT', 'PA', 'TA', 'CP', 'CG', 'CT', 'CA'];
const men = ['P', 'T', 'A', 'PT', 'PA', 'TA', 'CP', 'CT', 'CA'];

/** Returns the name that the catalog's requests use for a style type, or "" for an unknown type. */
export const switchToArchetypeCodename = (id: number) => women[id - 38] ?? men[id - 52] ?? '';

/** The reverse, for one gender: men have no type with a G. */
export function archetypeOfCode(code: string, gender: Gender): number | undefined {
  const [codes, first] = gender === 'MALE' ? [men, 52] : [women, 38];
  return codes.includes(code) ? first + codes.indexOf(code) : undefined;
}

/** Returns the id of the figure type for a choice in the catalog's filters. */
export const switchFigureToId = (choice: number): number | undefined => [4, 1, 3, 2][choice];

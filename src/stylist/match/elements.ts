import type { Score, StyleElement } from '@/api/records';
import { strings } from '@/i18n/strings';
import { pieces } from '@/styleformula/pieces';
import type { ColorName } from '@/ui/colors';

const inkOf = { color: 'yellow2', shape: 'darkPurple', print: 'coral', fabric: 'sundown' } satisfies Record<
  StyleElement,
  ColorName
>;

/** The elements that a match is judged by, in the order in which they are shown. */
export const elements = Object.keys(inkOf) as StyleElement[];

/** How much each element counts for this garment, in percent, and whether it suits the user. */
export function elementsOf({ weights, details }: Partial<Score>) {
  const plain = elements.map((element) => (typeof weights?.[element] === 'number' ? weights[element] : 0));
  const sum = plain.reduce((all, weight) => all + weight, 0);
  return elements.map((element, i) => ({
    element,
    name: strings[element],
    percents: sum > 100 ? (plain[i] * 100) / sum : plain[i],
    /** null: not judged. */
    value: details?.[element] === null ? null : details?.[element] === true,
    color: pieces[element].color,
    textColor: inkOf[element],
  }));
}

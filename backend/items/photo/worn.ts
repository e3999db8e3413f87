import type { Profile } from '../../users';
import type { Found } from './garmentsIn';
import { colorIn } from './mainColor';
import { chinOf } from './person';
import type { Pixels } from './pixels';
import type { Box } from './shapes';

/** The garments on a person: a top and, unless the photo is a portrait, a bottom. */
export function worn(
  pixels: Pixels,
  person: Box,
  isCloth: (at: number) => boolean,
  gender: Profile['gender'],
): Found[] {
  const chin = chinOf(pixels, person) ?? person.top;
  const body = person.bottom - chin;
  const middle = (person.left + person.right) / 2;
  const find = (cut: string, [top, bottom]: number[], [from, to]: number[]): Found => {
    const place = {
      left: Math.max(person.left, middle - 0.3 * body),
      right: Math.min(person.right, middle + 0.3 * body),
      top: chin + top * body,
      bottom: chin + bottom * body,
    };
    const seen = { ...place, top: chin + from * body, bottom: chin + to * body };
    return { cut, color: colorIn(pixels, seen, isCloth), box: place };
  };
  const [top, bottom] = ['t-shirt/crew', gender === 'MALE' ? 'trousers/chinos' : 'trousers/wide'];
  // a portrait ends below the shoulders
  if (chin - person.top > body)
    return [{ ...find(top, [0, 1], [0.4, 1]), box: { ...person, top: person.bottom - person.right + person.left } }];
  return [find(top, [0, 0.5], [0.15, 0.35]), find(bottom, [0.42, 1], [0.5, 0.7])];
}

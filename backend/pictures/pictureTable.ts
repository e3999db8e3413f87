import type { StyleTypeKey } from '../../art/figures';
import { colorTypes } from '../content/colorTypes';
import figureProblems from '../content/figure-problems.json';
import people from '../content/people.json';
import quizzes from '../content/quizzes.json';
import shops from '../content/shops.json';
import { styleTypes } from '../content/styleTypes';
import type { Drawing } from './drawings';

type Gender = 'FEMALE' | 'MALE';
export const colorTypeName = (id: number, gender: Gender) => `colorTypes/${id}-${gender}.jpeg`;
export const styleTypeName = (key: StyleTypeKey, gender: Gender, number: number) =>
  `styleTypes/${key}-${gender}-${number}.jpeg`;

const genders: Gender[] = ['FEMALE', 'MALE'];
/** Pictures with a name of their own: the function that draws each of them, and its parameters. */
export const pictureTable = new Map<string, Drawing>([
  ...Object.entries({
    ...figureProblems.pictures,
    ...people.pictures,
    ...quizzes.pictures,
    ...shops.pictures,
  } as unknown as Record<string, Drawing>),
  ...genders.flatMap((gender) => [
    ...colorTypes.map(({ id }): [string, Drawing] => [colorTypeName(id, gender), ['colorTypePicture', id, gender]]),
    ...styleTypes.flatMap(({ key }) =>
      [1, 2, 3].map((n): [string, Drawing] => [styleTypeName(key, gender, n), ['styleTypePicture', key, gender, n]]),
    ),
  ]),
]);

/** The height of each kind of drawing, divided by its width. Replies need it before anything has been drawn. */
export const heights: Partial<Record<Drawing[0], number>> = {
  garment: 4 / 3,
  collage: 1,
  outfitPicture: 1,
  quizPicture: 5 / 4,
  styleTypePicture: 3 / 2,
  colorTypePicture: 1,
  portrait: 4 / 3,
  brandBadge: 1,
};

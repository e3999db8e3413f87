import type { FigureType } from '@/api/handbooks';
import type { QuizOption } from '@/api/records';
import { strings } from '@/i18n/strings';
import { type Gender, ResourceNameFigureTypes } from '@/state/enums';

/**
 * The reference data's name of each body shape. The index is the option's number in every question about the body type.
 */
export const bodyTypesCompareFor: readonly ResourceNameFigureTypes[] = Object.values(ResourceNameFigureTypes);

/** The reverse: the option's number of a body shape, by the shape's name. */
export const bodyTypesCompareForMap: Partial<Record<string, number>> = Object.fromEntries(
  bodyTypesCompareFor.map((name, option) => [name, option]),
);

/** The options of a question about the body type. */
export const figureOption: readonly Readonly<QuizOption>[] = [
  option(0, 'Hourglass', () => strings.sandglass),
  option(1, 'Triangle', () => strings.triangle),
  option(2, 'Inverted triangle', () => strings.reversedTriangle),
  option(3, 'Rectangle', () => strings.square),
  option(4, 'Round', () => strings.round),
];

/** The title is a getter because the language isn't known yet while this file loads. */
function option(option_number: number, option_name: string, title: () => string): QuizOption {
  return {
    option_number,
    option_name,
    get title() {
      return title();
    },
  };
}

/**
 * The id under which a profile keeps the chosen shape. Undefined until the reference data is loaded: wait for it,
 * because an option's number is not a figure type's id.
 */
export const figureTypeOf = (option: number, gender: Gender, figureTypes: FigureType[]): number | undefined =>
  figureTypes.find((type) => type.gender === gender && type.resource_name === bodyTypesCompareFor[option])
    ?.figure_type_id;

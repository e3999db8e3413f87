import type { FigureType } from '@/api/handbooks';
import { bodyTypesCompareForMap } from '@/onboarding/figureOptions';

/** Stands for "no body type" where an option's number is expected: no option has this number. */
export const noBodyType = 99;

/** The option's number for a profile's figure type. Both genders share the options. */
export function bodyTypeOption(figureTypeId: number | null | undefined, figureTypes: FigureType[]): number {
  const name = figureTypes.find(({ figure_type_id }) => figure_type_id === figureTypeId)?.resource_name;
  return bodyTypesCompareForMap[name ?? ''] ?? noBodyType;
}

/** The name of a figure type, capitalized. Empty while the reference data is missing. */
export function bodyTypeTitle(figureTypeId: number | null | undefined, figureTypes: FigureType[]): string {
  const title = figureTypes.find(({ figure_type_id }) => figure_type_id === figureTypeId)?.title ?? '';
  return title.charAt(0).toUpperCase() + title.slice(1);
}

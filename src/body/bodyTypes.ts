import type { FigureType } from '@/api/handbooks';
import { bodyTypesCompareForMap } from '@/onboarding/figureOptions';

/** In place of an option's number for who has no body type: no option has it. */
export const noBodyType = 99;

/** The option that stands for a profile's figure type, whichever gender the type is for. */
export function bodyTypeOption(figureTypeId: number | null | undefined, figureTypes: FigureType[]): number {
  const name = figureTypes.find(({ figure_type_id }) => figure_type_id === figureTypeId)?.resource_name;
  return bodyTypesCompareForMap[name ?? ''] ?? noBodyType;
}

/** The name of a figure type, with a capital; empty while it isn't known. */
export function bodyTypeTitle(figureTypeId: number | null | undefined, figureTypes: FigureType[]): string {
  const title = figureTypes.find(({ figure_type_id }) => figure_type_id === figureTypeId)?.title ?? '';
  return title.charAt(0).toUpperCase() + title.slice(1);
}

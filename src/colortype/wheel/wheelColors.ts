import type { ColortypeTask } from '@/api/tasksAPI';

/** A list of colors, or those of the parts of a face. */
export type WheelPalette = readonly string[] | Partial<NonNullable<ColortypeTask['ml_color_palette']>>;

const unknownPart = ['#FFFFFF', '#FFFFFF'];

/** The colors in the order in which the wheel places them. */
export const wheelColors = (palette: WheelPalette): readonly string[] =>
  isList(palette) ? palette : Object.values(palette).flatMap((part) => part?.base ?? unknownPart);

const isList = (palette: WheelPalette): palette is readonly string[] => Array.isArray(palette);

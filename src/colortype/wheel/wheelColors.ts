import type { ColortypeTask } from '@/api/tasksAPI';

/** A list of colors, or the colors of the parts of a face. */
export type WheelPalette = readonly string[] | Partial<NonNullable<ColortypeTask['ml_color_palette']>>;

const unknownPart = ['#FFFFFF', '#FFFFFF'];

/** The colors in the order of `wedgeStarts`. */
export const wheelColors = (palette: WheelPalette): readonly string[] =>
  isList(palette) ? palette : Object.values(palette).flatMap((part) => part?.base ?? unknownPart);

const isList = (palette: WheelPalette): palette is readonly string[] => Array.isArray(palette);

import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { ColorType } from '@/api/handbooks';
import { withHash } from './paletteEdits';

/** Returns a function that finds a color type in the reference data by its id. */
export function useFindColorType() {
  const { colorTypes } = useHandbooksContext();
  return (id: number | null | undefined) => colorTypes.find((type) => type.color_type_id === id);
}

/** The eight main colors as "#RRGGBB". Empty without a color type. */
export const briefPalette = (type: ColorType | undefined): string[] => (type?.brief_color_palette ?? []).map(withHash);

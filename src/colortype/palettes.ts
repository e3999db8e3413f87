import { useAccountContext } from '@/api/AccountProvider';
import type { ColorType } from '@/api/handbooks';
import { useAppSelector } from '@/state/hooks';
import { useFindColorType } from './colorTypes';
import { applyEdits, editsOf, faceColors, withHash } from './paletteEdits';

/** The reference data's entry for the profile's color type. Undefined until both are loaded. */
export function useColorType(): ColorType | undefined {
  const { color_type_id } = useAccountContext();
  return useFindColorType()(color_type_id);
}

/** All colors of the user's color type, as "#RRGGBB". */
export function useGetPersonalColorPalette() {
  const colortypePalette = useColorType()?.color_palette?.map(withHash) ?? [];
  return { colortypePalette, colortypePaletteLength: colortypePalette.length };
}

/** The colors of the user's own face, with the user's edits. */
export function useIndividualPalette(): string[] {
  const { selectedColorTypeTask } = useAccountContext();
  const edits = useAppSelector(({ editPalette }) => editPalette);
  return applyEdits(editsOf(edits, 'individual'), faceColors(selectedColorTypeTask));
}

import { useAccountContext } from '@/api/AccountProvider';
import type { ColorType } from '@/api/handbooks';
import { useAppSelector } from '@/state/hooks';
import { useFindColorType } from './colorTypes';
import { applyEdits, editsOf, faceColors, withHash } from './paletteEdits';

/** The profile's color type in the reference data; nothing until both are loaded. */
export function useColorType(): ColorType | undefined {
  const { color_type_id } = useAccountContext();
  return useFindColorType()(color_type_id);
}

/** All colors of the user's color type, each "#RRGGBB". */
export function useGetPersonalColorPalette() {
  const colortypePalette = useColorType()?.color_palette?.map(withHash) ?? [];
  return { colortypePalette, colortypePaletteLength: colortypePalette.length };
}

/** The colors of the user's own face with what the user has changed about them. */
export function useIndividualPalette(): string[] {
  const { selectedColorTypeTask } = useAccountContext();
  const edits = useAppSelector(({ editPalette }) => editPalette);
  return applyEdits(editsOf(edits, 'individual'), faceColors(selectedColorTypeTask));
}

import { useAccountContext } from '@/api/AccountProvider';
import { latest } from '@/api/latest';
import { strings } from '@/i18n/strings';
import { showError } from '@/state/events';
import { sharedState, useShared } from '@/state/sharedState';
import { plainText, storedState } from '@/state/storedState';
import { useIsWardrobeEmpty } from '@/wardrobe/shots';
import { useMyStyleInvite } from './useMyStyleInvite';

/**
 * The switches that decide what is suggested: the four parts of the style formula, and whether it goes with the user's
 * wardrobe.
 */
export type StyleFilters = Record<'color' | 'print' | 'fabric' | 'shape' | 'wardrobe', boolean>;

/** Switches that the user has changed and that aren't saved in the profile yet. */
const turned = sharedState<Partial<StyleFilters>>({});
const saves = latest();
const dialog = sharedState(false);
const wardrobeFilter = storedState('isWardrobeFilterActive', plainText);
void wardrobeFilter.read(); // early, because the catalog's first lists depend on it

/**
 * The switches of the style formula, shared by all screens. Four are stored in the profile, the wardrobe's on the
 * phone.
 */
export function useStyleFormulaContext() {
  const { profilePatchAsync, color_type_id, archetype_id, ...account } = useAccountContext();
  const isWardrobeFilterOn = useWardrobeFilter();
  const isWardrobeEmpty = useIsWardrobeEmpty();
  const { color, print, fabric, shape } = {
    ...{ color: account.sf_color, print: account.sf_print, fabric: account.sf_fabric, shape: account.sf_shape },
    ...useShared(turned),
  };

  /** Changes switches at once, then saves them. If that fails, they go back to their old state and an error shows. */
  async function setStyleFormulaFilters({ wardrobe, ...parts }: Partial<StyleFilters>) {
    if (wardrobe !== undefined) void wardrobeFilter.change(() => (wardrobe ? 'active' : 'inactive'));
    if (Object.keys(parts).length === 0) return;
    const turn = saves.start();
    turned.set((now) => ({ ...now, ...parts }));
    const all = turned.get(); // includes switches that are still being saved: if that fails, this request carries them
    const { saved } = await profilePatchAsync({
      sf_color: all.color,
      sf_print: all.print,
      sf_fabric: all.fabric,
      sf_shape: all.shape,
    });
    if (!turn.isCurrent()) return;
    turned.reset();
    if (!saved) showError(strings.unexpectedError);
  }

  return {
    styleFilters: {
      color: Boolean(color),
      print: Boolean(print),
      fabric: Boolean(fabric),
      shape: Boolean(shape),
      wardrobe: isWardrobeFilterOn,
    },
    setStyleFormulaFilters,
    isStyleFormulaActive: Boolean(color || print || fabric || shape),
    /** Whether the color type or the style type is known. */
    isPSCompleted: Boolean(color_type_id || archetype_id),
    isWardrobeEmpty,
    showMyStyleInvite: useMyStyleInvite(),
    modalVisible: useShared(dialog),
    setModalVisible: dialog.set,
  };
}

export const useWardrobeFilter = () => useShared(wardrobeFilter) === 'active';

import { useAccountContext } from '@/api/AccountProvider';
import { latest } from '@/api/latest';
import { strings } from '@/i18n/strings';
import { showError } from '@/state/events';
import { sharedState, useShared } from '@/state/sharedState';
import { plainText, storedState } from '@/state/storedState';
import { useIsWardrobeEmpty } from '@/wardrobe/shots';
import { useMyStyleInvite } from './useMyStyleInvite';

/** What steers suggestions: the four parts of the style formula, and what hangs in the user's wardrobe. */
export type StyleFilters = Record<'color' | 'print' | 'fabric' | 'shape' | 'wardrobe', boolean>;

/** Switches that the user has just turned, until the profile knows them. */
const turned = sharedState<Partial<StyleFilters>>({});
const saves = latest();
const dialog = sharedState(false);
const wardrobeFilter = storedState('isWardrobeFilterActive', plainText);
void wardrobeFilter.read(); // early: the first lists of the shop ask by it

/** The switches of the style formula, the same for all screens. Four are the profile's, the wardrobe's is the phone's. */
export function useStyleFormulaContext() {
  const { profilePatchAsync, color_type_id, archetype_id, ...account } = useAccountContext();
  const isWardrobeFilterOn = useWardrobeFilter();
  const isWardrobeEmpty = useIsWardrobeEmpty();
  const { color, print, fabric, shape } = {
    ...{ color: account.sf_color, print: account.sf_print, fabric: account.sf_fabric, shape: account.sf_shape },
    ...useShared(turned),
  };

  /** Turns switches at once and keeps them. Those that can't be saved turn back, and the user hears of it. */
  async function setStyleFormulaFilters({ wardrobe, ...parts }: Partial<StyleFilters>) {
    if (wardrobe !== undefined) void wardrobeFilter.change(() => (wardrobe ? 'active' : 'inactive'));
    if (Object.keys(parts).length === 0) return;
    const turn = saves.start();
    turned.set((now) => ({ ...now, ...parts }));
    const all = turned.get(); // with those before, whose own save may fail yet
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
    /** One of the two types is known. */
    isPSCompleted: Boolean(color_type_id || archetype_id),
    isWardrobeEmpty,
    showMyStyleInvite: useMyStyleInvite(),
    modalVisible: useShared(dialog),
    setModalVisible: dialog.set,
  };
}

export const useWardrobeFilter = () => useShared(wardrobeFilter) === 'active';

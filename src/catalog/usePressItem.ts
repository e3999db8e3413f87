import { useAccountContext } from '@/api/AccountProvider';
import type { CatalogFilters } from '@/api/catalogAPI';
import { patchLook } from '@/api/looksAPI';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CatalogType } from '@/state/enums';
import { showError, updateLooks } from '@/state/events';
import { useStore } from '@/state/hooks';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { isSet } from './kinds';
import type { PressedCard } from './SmallClothingCard';
import { useAddToCloset } from './useAddToCloset';

/** Gives what a press on an item does in a list of this kind. `filters` are the list's own. */
export function usePressItem(catalogType: CatalogType, filters: CatalogFilters = {}): (card: PressedCard) => unknown {
  const addToCloset = useAddToCloset();
  const replaceInLook = useReplaceInLook();
  const openOutfits = useOpenOutfits();
  const navigation = useTypedNavigation();

  function openCard(card: PressedCard) {
    const fromScreen = getCurrentRoute(navigation)?.name;
    KivAnalytics.productItemView(card.clothingItem.title, '');
    navigation.push(ScreenNames.clothingCard, { ...card, catalogType, fromScreen, eventPrefix: wayIn(filters) });
  }

  if (catalogType === CatalogType.addToWardrobe) return addToCloset;
  if (catalogType === CatalogType.lookItemReplace) return replaceInLook;
  if (catalogType === CatalogType.willItSuitMe || catalogType === CatalogType.getInspired) return openOutfits;
  return openCard;
}

/** By what the user came upon the item: it stands before the names of the events that follow. */
function wayIn({ color_filter, clothing_category_id, clothing_subcategory_ids, partner_ids }: CatalogFilters) {
  if (color_filter) return AnalyticsEventsEnum.shopByColor;
  if (clothing_category_id || isSet(clothing_subcategory_ids)) return AnalyticsEventsEnum.shopByCategory;
  return isSet(partner_ids) ? AnalyticsEventsEnum.shopByStore : '';
}

/** Puts the item into the outfit that is being changed, in the place of another one, and goes back there. */
function useReplaceInLook() {
  const navigation = useTypedNavigation();
  const store = useStore();
  return async ({ clothingItem }: PressedCard) => {
    const { look_id, look_clothing_item_id, updateLook } = store.getState().flowParams;
    const { routes } = navigation.getState();
    const look = routes.findIndex(
      ({ name }) => name === ScreenNames.lookView || name === ScreenNames.subscriptionLooks,
    );
    navigation.pop(look < 0 ? 2 : routes.length - 1 - look);
    if (!look_id) return;
    const changed = await patchLook({
      lookId: look_id,
      lookClothingItemId: look_clothing_item_id,
      clothingItemId: clothingItem.clothing_item_id,
    });
    if (!changed) showError(strings.unexpectedError);
    updateLooks();
    updateLook?.(look_id);
  };
}

/** Shows how to wear the item. That is only for users whom the backend knows. */
function useOpenOutfits() {
  const { user_id } = useAccountContext();
  const { navigate } = useTypedNavigation();
  return ({ clothingItem }: PressedCard) => {
    if (!user_id) return navigate(ScreenNames.login);
    KivAnalytics.howToWearItemSubmit(clothingItem.title);
    if (clothingItem.look_gen_available) navigate(ScreenNames.recommendationsView, { item: clothingItem });
  };
}

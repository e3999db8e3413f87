import { useAccountContext } from '@/api/AccountProvider';
import type { CatalogFilters } from '@/api/catalogAPI';
import { replaceLookItem } from '@/looks/lookChanges';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CatalogType } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { isAboutCategory, isSet } from './kinds';
import { useAddToCloset } from './useAddToCloset';
import type { PressedCard } from './usePressedCard';

type Press = (card: PressedCard) => unknown;

/** Returns what a press on an item does in a list of this kind. `filters` are the list's own. */
export function usePressItem(catalogType: CatalogType, filters: CatalogFilters = {}, isNewCatalog = false): Press {
  const addToCloset = useAddToCloset();
  const openOutfits = useOpenOutfits();
  const navigation = useTypedNavigation();

  function openCard(card: PressedCard) {
    const fromScreen = getCurrentRoute(navigation)?.name;
    KivAnalytics.productItemView(card.clothingItem.title, '');
    navigation.push(ScreenNames.clothingCard, {
      ...card,
      catalogType,
      fromScreen,
      eventPrefix: wayIn(filters, isNewCatalog),
    });
  }

  if (catalogType === CatalogType.addToWardrobe) return addToCloset;
  if (catalogType === CatalogType.lookItemReplace) {
    return ({ clothingItem }) => replaceLookItem({ clothingItemId: clothingItem.clothing_item_id });
  }
  if (catalogType === CatalogType.willItSuitMe || catalogType === CatalogType.getInspired) return openOutfits;
  return openCard;
}

/** How the user found the item. This precedes the names of the events that follow. */
function wayIn(filters: CatalogFilters, isNewCatalog: boolean) {
  if (filters.color_filter) return AnalyticsEventsEnum.shopByColor;
  if (isAboutCategory(filters)) return AnalyticsEventsEnum.shopByCategory;
  return isNewCatalog || isSet(filters.partner_ids) ? AnalyticsEventsEnum.shopByStore : '';
}

/** Shows outfits with the item. Users without an account have to sign in first. */
function useOpenOutfits() {
  const { user_id } = useAccountContext();
  const { navigate, push } = useTypedNavigation();
  return ({ clothingItem }: PressedCard) => {
    if (!user_id) return navigate(ScreenNames.login);
    KivAnalytics.howToWearItemSubmit(clothingItem.title);
    if (clothingItem.look_gen_available) push(ScreenNames.recommendationsView, { item: clothingItem });
  };
}

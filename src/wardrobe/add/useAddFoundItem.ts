import { useState } from 'react';
import type { User } from '@/api/api';
import { thisUser } from '@/api/credentials';
import type { Shot } from '@/api/records';
import { isShopItem, type TextSearchResult } from '@/api/searchItems';
import { postShot } from '@/api/userClothingItemsAPI';
import { strings } from '@/i18n/strings';
import { navigateByName, pushByName, rememberPlace } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { hideError, showError, updateWardrobeLooks } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { AddItemFlow } from '../addItem';
import { sendFlowEvent, setFlow, useAddItemFlow } from '../addItemFlow';
import { texts } from '../parts/texts';
import type { useFindGarments } from '../parts/useFindGarments';
import type { AddItemScreenParams } from '../screens';
import { setShots, tellOfNewGarments } from '../shots';
import { refreshStat } from '../stat';

type Options = AddItemScreenParams & {
  findGarments: ReturnType<typeof useFindGarments>;
  /** Called once the garment is in the closet, or when a picture showed none and the user wants to try again. */
  onDone: () => void;
};

/**
 * Adds a result of the search by words to the closet: an item of a shop at once, a picture from the web like a photo.
 */
export function useAddFoundItem({ flow, showOutfits, onShotReady, onLater, findGarments, onDone }: Options) {
  const { addItemHandler } = useAddItemFlow();
  const [isAdding, setIsAdding] = useState(false);

  async function addFound(found: TextSearchResult, picture: string) {
    setFlow(AddItemFlow.textSearch);
    if (!isShopItem(found)) {
      const way = flow ?? AddItemFlow.textSearch;
      return findGarments([picture], { way, uploadDirectly: true, onAdded: onDone, takeAgain: onDone });
    }
    hideError();
    setIsAdding(true);
    const user = thisUser();
    const isStillHere = rememberPlace();
    const shot = await add(found.clothing_item_id, user);
    if (!user.isHere()) return;
    setIsAdding(false);
    if (!shot) return showError(texts.notAdded);
    onDone();
    if (onShotReady) return isStillHere() ? onShotReady(shot) : undefined;
    sendFlowEvent(AnalyticsEventsEnum.wardrobeAddCatalogItem);
    setShots([{ ...shot, clothing_item: found }]);
    tellOfNewGarments();
    updateWardrobeLooks();
    if (!isStillHere()) return void refreshStat(); // users who have left the page find it in the closet
    if (showOutfits) showOutfitsWith(shot);
    else congratulate(shot);
  }

  const showOutfitsWith = ({ item }: Shot) =>
    pushByName(ScreenNames.recommendationsView, {
      itemFromPersonalWardrobe: true,
      item,
      showButton: true,
      buttonHandler: addItemHandler ?? undefined,
      title: strings.addItemsWithCards_ideas,
    });

  const congratulate = ({ item, wardrobe_stats }: Shot) =>
    navigateByName(ScreenNames.addItemCongratulations, {
      statData: wardrobe_stats,
      selectedItems: [item],
      onLater: onLater ?? (() => navigateByName(ScreenNames.wardrobeMain)),
      onAdd: () => navigateByName(ScreenNames.wardrobeAddItemV2, { sourcePath: 'add_another_one' }),
    });

  return { addFound, isAdding };
}

const add = (clothing_item_id: number, user: User) =>
  postShot({ clothing_item_id, app_screen: 'wardrobe_v2', is_liked: true }, user).then(
    ({ data }) => data,
    () => null,
  );

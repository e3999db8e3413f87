import { thisUser } from '@/api/credentials';
import type { UserClothingItem } from '@/api/records';
import { reportFailure } from '@/api/reportFailure';
import { setShotLikes } from '@/api/userClothingItemsAPI';
import { strings } from '@/i18n/strings';
import { navigateByName, rememberPlace } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { hideError, showError, updateWardrobeLooksImmediately } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { AddItemFlow, type AddItemParams } from '../addItem';
import { sendFlowEvent } from '../addItemFlow';
import type { DetectedChoice } from '../screens';
import { setShots, tellOfNewGarments } from '../shots';
import { refreshStat } from '../stat';
import { updateChallengeData } from '../wardrobeChallenge';

type Choice = DetectedChoice & {
  likeItemsFlow?: string;
  /** Returns to the screen where the user began. */
  goBack: () => void;
};

/**
 * Returns a function that puts the picked garments into the closet, drops the others and shows the closet's progress.
 * It resolves to false after a failure; the user's choice stays as it is then.
 */
export function useLikeItems({ sourcePath = '', flow, onLater, onItemAdded }: AddItemParams) {
  return async ({ selected, unselected, likeItemsFlow, goBack }: Choice) => {
    const amountOfItems = selected.length;
    const usedFlow = likeItemsFlow ?? flow ?? AddItemFlow.camera;
    const user = thisUser();
    const isStillHere = rememberPlace();
    hideError();
    sendFlowEvent(AnalyticsEventsEnum.addItemToWardrobe, { amountOfItems, from: sourcePath, flow: usedFlow });
    try {
      await setShotLikes({ selected: selected.map(idOf), unselected: unselected.map(idOf) }, user);
    } catch (error) {
      reportFailure('Error liking shots (Wardrobe)', error);
      if (user.isHere()) showError(strings.badConnection2);
      return false;
    }
    if (!user.isHere()) return false;
    if (amountOfItems > 0) setShots(selected.map(keptShot));
    tellOfNewGarments();
    updateWardrobeLooksImmediately();
    if (!onItemAdded) void updateChallengeData();
    // the congratulations request the counts themselves
    const statResponse = onItemAdded || !isStillHere() ? await refreshStat() : null;
    if (!isStillHere()) return true; // users who have left the page find the garments in the closet
    if (onItemAdded) onItemAdded({ statResponse, onOpenCongrats: congratulate, addedItems: selected });
    else congratulate();
    return true;

    function congratulate() {
      goBack(); // closes the camera and the choice of garments, where the same photo could be sent again
      navigateByName(ScreenNames.addItemCongratulations, {
        sourcePath,
        selectedItems: selected,
        onLater: onLater ?? (() => navigateByName(ScreenNames.wardrobeMain)),
        onAdd: () => navigateByName(ScreenNames.wardrobeAddItemV2, { sourcePath: 'add_another_one' }),
      });
    }
  };
}

const idOf = ({ image_id }: UserClothingItem) => image_id;
const keptShot = (item: UserClothingItem) => ({
  image_id: item.image_id,
  item: { ...item, is_liked: true },
  compatibility: {},
});

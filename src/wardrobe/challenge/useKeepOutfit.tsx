import { useState } from 'react';
import { thisUser } from '@/api/credentials';
import { useLatest } from '@/api/latest';
import type { UserClothingItem } from '@/api/records';
import { setShotLikes } from '@/api/userClothingItemsAPI';
import { strings } from '@/i18n/strings';
import { navigateByName, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { hideError, showError, updateWardrobeLooks } from '@/state/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { KivAmplitudeAnalyticsEventsEnum } from '@/telemetry/milestones';
import { LargeButton } from '@/ui/LargeButton';
import { tellOfNewGarments } from '../shots';
import { noStat, refreshStat } from '../stat';
import { updateChallengeData } from '../wardrobeChallenge';
import { type Choices, likesOf, picturesOf } from './choices';
import { outfit } from './useOutfitPhoto';

/**
 * Puts the chosen garments into the closet, which is the day's check-in. After a failure the choices stay as they are.
 */
export function useKeepOutfit(shots: UserClothingItem[]) {
  const { replace } = useTypedNavigation();
  const [isSaving, setIsSaving] = useState(false);
  const saves = useLatest();

  async function keep(choices: Choices) {
    const turn = saves.start();
    const user = thisUser();
    const likes = likesOf(shots, choices);
    hideError();
    setIsSaving(true);
    outfit.drop(); // the choice itself outlasts a restart
    try {
      await setShotLikes(likes, user);
      KivAnalytics.sendEvent(KivAmplitudeAnalyticsEventsEnum.add_item_to_wardrobe, { from: 'challenge' });
      tellOfNewGarments();
      void refreshStat();
      updateWardrobeLooks();
      await updateChallengeData();
      if (turn.isCurrent()) congratulate();
    } catch {
      if (user.isHere()) showError(strings.somethingWentWrong);
    }
    setIsSaving(false);

    function congratulate() {
      const itemsAdded = likes.selected.length + likes.selected_clothing_item_ids.length;
      const goOn = () => navigateByName(ScreenNames.checkInCompleted, { itemsAdded });
      // replaces the page with the choices: garments that were left out are deleted, and can't be chosen on the way
      // back
      replace(ScreenNames.addItemCongratulations, {
        showAddedItemsCount: true,
        statData: noStat,
        selectedItems: picturesOf(shots, choices),
        ButtonsBlock: <LargeButton text={strings.continue} onPress={goOn} style={{ marginHorizontal: 16 }} />,
      });
    }
  }
  return { keep, isSaving };
}

import type { Shot } from '@/api/records';
import { generateLookFromClothingItemFromImage } from '@/looks/generateLookFromPhoto';
import { navigateByName, rememberWayBack, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { LookOrigin } from '@/state/enums';
import { updateWardrobeCatalogLooks } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { homeAlone } from '../parts/homeAlone';
import type { QuizRun } from './useQuizRun';

const flow = 'onboarding';

/** Gives the operation that lets the user try something out in the middle of the quiz. It goes on when they come back. */
export function useUserActivation({ goToNextSlide }: Pick<QuizRun, 'goToNextSlide'>) {
  const { dispatch } = useTypedNavigation();
  const goHome = () => dispatch(homeAlone());

  return function activate(name: string) {
    const closeAll = rememberWayBack();
    function comeBack() {
      closeAll();
      goToNextSlide();
    }

    function showMatch(shot: Shot) {
      closeAll();
      navigateByName(ScreenNames.matchResultLight, {
        shot,
        flow,
        onTryAnother: () => checkGarment(),
        onContinue() {
          void makeOutfitsWith(shot);
          comeBack();
        },
      });
    }
    function checkGarment() {
      closeAll();
      navigateByName(ScreenNames.wardrobeAddItemV2, {
        flow,
        sourcePath: flow,
        onSkip: goHome,
        onShotReady: showMatch,
        onItemAdded({ addedItems: [item] }) {
          if (item) showMatch({ image_id: item.image_id, item, compatibility: {} }); // the page waits for the verdict
        },
      });
    }

    if (name === 'match_intro') {
      KivAnalytics.sendEvent(AnalyticsEventsEnum.AIStylistMatchCheckView, { from: flow });
      checkGarment();
    } else if (name === 'complete_look') {
      navigateByName(ScreenNames.wardrobeCatalogLooks, { onContinue: comeBack });
    } else if (name === 'look_set') goHome();
    else goToNextSlide();
  };
}

/** They show on a later slide, which hears when they are there. */
async function makeOutfitsWith({ image_id }: Shot) {
  await generateLookFromClothingItemFromImage({
    user_clothing_item_id: image_id,
    customOrigin: LookOrigin.wardrobeCatalogV2,
  }).catch(() => null);
  updateWardrobeCatalogLooks();
}

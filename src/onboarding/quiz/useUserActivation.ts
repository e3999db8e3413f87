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

/**
 * Returns a function that lets the user try out a feature in the middle of the quiz. The quiz goes on when they come
 * back.
 */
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
          // the page itself waits for the verdict
          if (item) showMatch({ image_id: item.image_id, item, compatibility: {} });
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

/** The outfits show on a later slide, which reloads its list when they are made. */
async function makeOutfitsWith({ image_id }: Shot) {
  await generateLookFromClothingItemFromImage({
    user_clothing_item_id: image_id,
    customOrigin: LookOrigin.wardrobeCatalogV2,
  }).catch(() => null);
  updateWardrobeCatalogLooks();
}

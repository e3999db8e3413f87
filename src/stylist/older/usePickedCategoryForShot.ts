import { Services } from '@/analysis/services';
import { thisUser } from '@/api/credentials';
import { addShot } from '@/api/userClothingItemsAPI';
import { appendPhoto } from '@/device/photo';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, navigationRef, rememberPlace, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { setFlowParams } from '@/state/actions';
import { updateWardrobe, updateWardrobeLooks } from '@/state/events';
import { useAppDispatch } from '@/state/hooks';
import { useNavigationParamsContext } from '@/state/navigationParams';

/** Called when the photo has been processed, with a message for the user if that failed. */
export type Done = (problem?: string) => void;

const outfits = 5;

/** Returns a function that makes a garment from a photo and opens the garment's page. */
export function usePickedCategoryForShot() {
  const { navigationParams } = useNavigationParamsContext();
  const { navigate, push, popToTop } = useTypedNavigation();
  const dispatch = useAppDispatch();

  async function provideToSMResults(uri: string, ml_category_group_id: number, done: Done) {
    const user = thisUser();
    const isStillHere = rememberPlace();
    const payload = { ml_category_group_id, use_detector: true, is_liked: false, generate_looks: outfits };
    const form = new FormData();
    form.append('payload', JSON.stringify(payload));
    dispatch(setFlowParams({ service: Services.DezovUr }));
    let problem: string = strings.unexpectedError;
    try {
      await appendPhoto(form, 'image', uri);
      const { body: item } = await addShot(form, user, (message) => (problem = message));
      if (!item) return done(problem);
      done();
      if (!isStillHere()) return;
      const { isDezovUrStartedFromWardrobe: isFromWardrobe, services } = navigationParams;
      if (isFromWardrobe) {
        updateWardrobe();
        updateWardrobeLooks();
      }
      const fromScreen = getCurrentRoute(navigationRef)?.name;
      if (isFromWardrobe && services) navigate(ScreenNames.addItem);
      else popToTop();
      push(ScreenNames.wardrobeClothingCard, { item, fromScreen });
    } catch {
      done(strings.badConnection);
    }
  }
  return { provideToSMResults };
}

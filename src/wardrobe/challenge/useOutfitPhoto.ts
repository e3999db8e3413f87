import { useState } from 'react';
import { thisUser } from '@/api/credentials';
import { RequestError } from '@/api/httpClient';
import { useLatest } from '@/api/latest';
import { unsentPhotos, useUnsentPhotos } from '@/api/unsentPhotos';
import { CreationFlow, postOneToManyShot } from '@/api/userClothingItemsAPI';
import { resizePhoto } from '@/device/resizePhoto';
import { inShape } from '@/general/inShape';
import { checkIsToday } from '@/general/time';
import { strings } from '@/i18n/strings';
import { navigateByName } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { hideError, showError } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

/**
 * The day's photo, until the user has chosen among its garments. They needn't dress up a second time, but tomorrow's
 * check-in asks for another one.
 */
export const outfit = unsentPhotos('outfit', { isStillGood: checkIsToday });
const app_screen = 'outfit_photo';

/** Sends the photo of an outfit and opens the page with the garments found on it. */
export function useOutfitPhoto(day: number) {
  const [isSending, setIsSending] = useState(false);
  const sends = useLatest();
  const [unsent] = useUnsentPhotos(outfit);

  async function send(photo: string) {
    const turn = sends.start();
    const user = thisUser();
    outfit.keep([photo]);
    hideError();
    setIsSending(true);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.challengeUploadStart, { day });
    try {
      const photo_url = await resizePhoto(photo);
      if (!turn.isCurrent()) return;
      const upload = { photo_url, app_screen, creation_flow: CreationFlow.outfitPhoto, find_similar: true, index: 0 };
      const { items: shots } = await postOneToManyShot(upload, user, turn.signal);
      if (!turn.isCurrent()) return;
      if (shots.length > 0) {
        outfit.setAnalyzed([photo]);
        navigateByName(ScreenNames.outfitFoundItems, { shots, originalUrl: photo });
      } else outfit.drop();
    } catch (error) {
      if (!turn.isCurrent()) return;
      tellOf(error);
    }
    setIsSending(false);
  }
  return { send, isSending, unsent, discard: () => outfit.drop() };
}

function tellOf(error: unknown) {
  const reply = error instanceof RequestError ? error.response : undefined;
  if (reply?.status !== 400) return showError(strings.processingImageError);
  outfit.drop(); // sending it again would get the same reply
  const { error_details } = inShape(reply.data, { error_details: { message: '' } });
  if (error_details.message) navigateByName(ScreenNames.photoError, { errorMessage: error_details.message });
  else showError(strings.aIStylistV2_analyzeError);
}

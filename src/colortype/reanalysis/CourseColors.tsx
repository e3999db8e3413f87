import { useEffect } from 'react';
import { lastPhoto } from '@/analysis/lastPhoto';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useShared } from '@/state/sharedState';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { briefPalette, useFindColorType } from '../colorTypes';
import { useNewestTask } from '../parts/useNewestTask';
import { usePhotoWithLandmarksCrop } from '../parts/usePhotoWithLandmarksCrop';
import { useLastTaskPhoto } from '../useLastTaskPhoto';
import { ColorsQuestion } from './ColorsQuestion';

/** A step of the style course, about the user's current colors. */
export function CourseColors() {
  const navigation = useTypedNavigation();
  const { color_type_id } = useAccountContext();
  const findColorType = useFindColorType();
  const selfie = useShared(lastPhoto);
  const portrait = useLastTaskPhoto();
  const photoUri = usePhotoWithLandmarksCrop(useNewestTask(portrait === null && selfie === null));
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.courseColorTypeConfirmView), []);

  function goOn() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.courseColorTypeConfirmDone, { value: 'yes' });
    navigation.replace(ScreenNames.discoverColorProfileFinish);
  }
  function chooseOthers() {
    navigation.navigate(ScreenNames.colorTypeChooseManual, {
      photoUri,
      fromScreen: getCurrentRoute(navigation)?.name,
    });
    KivAnalytics.sendEvent(AnalyticsEventsEnum.courseColorTypeConfirmDone, { value: 'no' });
  }

  return (
    <ColorsQuestion
      title={strings.colorAnalysisResult_styleCourseNavbar}
      question={[strings.colorAnalysisResult_styleCourseResult]}
      palette={briefPalette(findColorType(color_type_id))}
      photo={portrait ?? (portrait === null && selfie ? selfie : photoUri)}
      onYes={goOn}
      onNo={chooseOthers}
    />
  );
}

import { useEffect } from 'react';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { briefPalette, useFindColorType } from '../colorTypes';
import { usePhotoWithLandmarksCrop } from '../parts/usePhotoWithLandmarksCrop';
import type { NewColorsParams } from '../screens';
import { ColorsQuestion } from './ColorsQuestion';
import { useTakeColors } from './useTakeColors';

/** The colors found by another analysis. They are saved only if the user likes them. */
export function NewColors(params: NewColorsParams) {
  const [, task] = params.taskPair;
  const navigation = useTypedNavigation();
  const photoUri = usePhotoWithLandmarksCrop(task);
  const findColorType = useFindColorType();
  const { isSaving, takeColors } = useTakeColors(params);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.colorAnalysisResultFinishView), []);

  function chooseOthers() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.mainElevateProfileColorAnalysisManually);
    const fromScreen = getCurrentRoute(navigation)?.name;
    navigation.replace(ScreenNames.colorTypeChooseManual, { photoUri, fromScreen, cb: params.onCTChange });
  }

  return (
    <ColorsQuestion
      title={strings.results}
      question={[strings.colorAnalysisResult_newFlowResult1, strings.colorAnalysisResult_newFlowResult2]}
      palette={briefPalette(findColorType(task.color_type_id))}
      photo={photoUri}
      isSaving={isSaving}
      onYes={takeColors}
      onNo={chooseOthers}
    />
  );
}

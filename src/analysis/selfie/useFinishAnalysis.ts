import { useRef } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useLatest } from '@/api/latest';
import type { ColortypeTask } from '@/api/tasksAPI';
import { useCatalogContext } from '@/catalog/useCatalogContext';
import { showDialog } from '@/device/dialog';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { detectedTypes } from '@/state/detectedTypes';
import { useExperiments } from '@/state/experiments';
import { retrieveData, storeData } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { KivAmplitudeAnalyticsEventsEnum } from '@/telemetry/milestones';
import { useSendEventOnce } from '@/telemetry/useSendEventOnce';
import type { StyleTypeAnalysisScreenParams } from '../screens';
import { unsaved } from './unsaved';
import { useSaveTypes } from './useSaveTypes';

type Options = StyleTypeAnalysisScreenParams & {
  /** Called if the result can't be saved and the user doesn't want to try again. */
  onGiveUp: () => void;
  /** Called just before another screen opens. */
  onHandOver: () => void;
};

/**
 * What follows a successful analysis: the result is saved while the landmarks still pulse, then the next screen opens.
 */
export function useFinishAnalysis({ fromScreen, onContinue, retakeData, newRetakeFlow, ...options }: Options) {
  const navigation = useTypedNavigation();
  const { archetype_id: formerArchetypeId } = useAccountContext();
  const { onboardingV13, onboardingStoryTelling } = useExperiments();
  const { updatePersonalFilters } = useCatalogContext();
  const sendFirstRetake = useSendEventOnce({ event: KivAmplitudeAnalyticsEventsEnum.style_analysis_done });
  const saveTypes = useSaveTypes();
  const saved = useRef<Promise<boolean>>(undefined);
  const endings = useLatest();

  /**
   * Starts saving the result. Retakes are saved by the screens that follow, and one of the onboardings saves at its
   * end.
   */
  function save(task: ColortypeTask) {
    const isInOnboarding = navigation.getState().routes.some(({ name }) => name === ScreenNames.onboarding);
    if (onboardingV13.value && !onboardingStoryTelling.value && isInOnboarding) {
      const { archetype_id, color_type_id, task_id } = task;
      void detectedTypes.change(() => ({
        detectedArchetypeId: archetype_id!,
        detectedColorTypeId: color_type_id!,
        detectedTaskId: task_id,
      }));
    } else if (!retakeData) saved.current = saveTypes(task);
  }

  /** Opens the next screen once the result is saved. After a failure, a dialog offers to try again. */
  const finish = async (task: ColortypeTask) => {
    const turn = endings.start();
    const isSafe = (await saved.current) ?? true;
    if (!turn.isCurrent()) return;
    if (isSafe) return handOver(task);
    const tryAgain = () => {
      save(task);
      void finish(task);
    };
    showDialog(unsaved.title, unsaved.help, [
      { text: strings.cancel, style: 'cancel', onPress: options.onGiveUp },
      { text: unsaved.retry, onPress: tryAgain },
    ]);
  };

  function handOver({ archetype_id }: ColortypeTask) {
    updatePersonalFilters(true, true, false);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.magic_analysing_finish_view, { fromScreen });
    if (retakeData && formerArchetypeId && !newRetakeFlow) {
      sendFirstRetake();
      navigation.replace(ScreenNames.styleTypeSelectResult, { retakeData, detectedArchetypeId: archetype_id! });
    } else if (onContinue) {
      options.onHandOver();
      if (retakeData) return onContinue(archetype_id!);
      void countAnalysis();
      onContinue();
    } else navigation.goBack();
  }

  return { save, finish };
}

/** Reports each analysis after the user's first one. */
async function countAnalysis() {
  const key = AsyncStorageKeys.passedPhotoAnalysisBefore;
  if (await retrieveData(key)) KivAnalytics.sendEvent(AnalyticsEventsEnum.onboardingColorTypeEditRetakeSelfieDone);
  else await storeData(key, 'true');
}

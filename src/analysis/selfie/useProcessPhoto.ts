import { StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { useLatest } from '@/api/latest';
import type { ColortypeTask } from '@/api/tasksAPI';
import { useUnsentPhotos } from '@/api/unsentPhotos';
import { isIOS } from '@/device/platform';
import { useDelayed, useTimer } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { navigationRef, replaceByName, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { hideError, showError } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { keepLastPhoto } from '../lastPhoto';
import { canSendAgain } from '../parts/canSendAgain';
import { unsentSelfie } from '../parts/unsentSelfie';
import { useWhenBack } from '../parts/useWhenBack';
import type { StyleTypeAnalysisScreenParams } from '../screens';
import { analyzeSelfie, type Outcome } from './analyzeSelfie';
import { isComplete } from './judgeReply';
import { useFinishAnalysis } from './useFinishAnalysis';

/** A photo during its analysis. */
export type Scan = {
  photo: string;
  /** "slow": the analysis takes longer than usual. "over": the bar is full, and the next screen is about to open. */
  stage: 'prepared' | 'sent' | 'slow' | 'done' | 'over';
  /** The result, if there is one already. */
  task?: ColortypeTask;
};

/** Nearly all selfies are analyzed within this many milliseconds. */
export const usualMs = 15_000;

/**
 * Analyzes one selfie after the other. While there is no `scan`, the camera shows; `keptPhoto` can be sent again from
 * there.
 */
export function useProcessPhoto(params: StyleTypeAnalysisScreenParams) {
  const { fromScreen, retakeData, ignoreErrors = true, isNewInstruction, retryData } = params;
  const navigation = useTypedNavigation();
  const [scan, setScan] = useState<Scan | undefined>(retryData && { ...retryData, stage: 'prepared' });
  const [keptPhoto] = useUnsentPhotos(unsentSelfie);
  const attempts = useLatest();
  const whenBack = useWhenBack();
  const showCamera = () => setScan(undefined);
  /** Closes this screen after the analysis, if the next step hasn't opened another one or comes back to this one. */
  const closeIfInFront = useDelayed(() => navigation.isFocused() && navigation.goBack(), 500);
  const { save, finish } = useFinishAnalysis({
    ...params,
    onGiveUp: showCamera,
    onHandOver() {
      whenBack(navigation.goBack);
      closeIfInFront();
    },
  });
  useTimer(() => setScan(scan && { ...scan, stage: 'slow' }), scan?.stage === 'sent' ? usualMs : null);

  async function processPhoto(photo: string) {
    const turn = attempts.start();
    hideError();
    setScan({ photo, stage: 'prepared' });
    unsentSelfie.keep([photo]);
    const outcome = await analyzeSelfie(photo, turn, {
      ignoreErrors,
      isRetake: Boolean(retakeData),
      onSend: () => setScan({ photo, stage: 'sent' }),
      onAnswer(sent) {
        void keepLastPhoto(sent);
        KivAnalytics.sendEvent(AnalyticsEventsEnum.magic_upload_photo, { fromScreen });
      },
    });
    if (!outcome) return;
    if (!canSendAgain(outcome)) unsentSelfie.drop();
    act(outcome, photo);
  }

  function act(outcome: Outcome, photo: string) {
    if (outcome.kind === 'done') return succeed(outcome.task, photo);
    if (outcome.kind === 'declined') return openDeclined(outcome, photo);
    showError(outcome.message);
    if (outcome.kind === 'failed') return showCamera();
    navigation.replace(ScreenNames.cameraNetworkError, {
      onRetry: () => replaceByName(ScreenNames.styleTypeAnalysisScreen, { ...params, retryData: { photo } }),
    });
  }

  function succeed(task: ColortypeTask, photo: string) {
    if (!isComplete(task)) {
      showError(strings.somethingWentWrong);
      return showCamera();
    }
    save(task);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.magicScanFinishView, { fromScreen });
    setScan({ photo, stage: 'done', task });
  }

  /**
   * Opens the page about the declined photo. It leads back to the camera or, if the user accepts the result, to the end
   * of the analysis.
   */
  function openDeclined({ task, photo: sent, isUsable }: Outcome & { kind: 'declined' }, photo: string) {
    whenBack(showCamera);
    navigation.navigate(ScreenNames.photoDeclinedWithOptions, {
      photo: sent,
      task,
      hideUseCurrentOption: !isUsable,
      onUseCurrent() {
        whenBack(undefined);
        succeed(task, photo);
      },
      onBack: () => navigationRef.dispatch(isIOS && !isNewInstruction ? StackActions.popToTop() : StackActions.pop(2)),
    });
  }

  function endScan() {
    if (scan?.stage !== 'done') return;
    setScan({ ...scan, stage: 'over' });
    void finish(scan.task!);
  }

  return { scan, keptPhoto, processPhoto, endScan };
}

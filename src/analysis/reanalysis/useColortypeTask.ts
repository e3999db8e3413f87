import { StackActions } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { type Turn, useLatest } from '@/api/latest';
import type { ColortypeTask } from '@/api/tasksAPI';
import { unsentPhotos, useUnsentPhotos } from '@/api/unsentPhotos';
import { crashReports } from '@/device/crashReports';
import type { Photo } from '@/device/photo';
import { sleep } from '@/general/retries';
import { useTimer } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { navigationRef, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { hideError, showError } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { keepLastPhoto } from '../lastPhoto';
import { canSendAgain } from '../parts/canSendAgain';
import { useWhenBack } from '../parts/useWhenBack';
import type { ColorAnalysisCameraParams } from '../screens';
import { analyzeColors, type Outcome } from './analyzeColors';
import { usePreviousTask } from './usePreviousTask';

/** It shows a white sheet of paper, unlike the selfie for the style type. */
const unsent = unsentPhotos('colors');

/** A photo during its analysis, and the progress that the bar below it moves to. */
export type Scan = {
  /** Its size is 0 until it has been prepared for sending. */
  photo: Photo;
  /** The last state that the backend has sent. */
  task?: ColortypeTask;
  /** The points to draw on the face. */
  landmarks?: ColortypeTask['face_landmarks'];
  progress: number;
  duration?: number;
};

/** Error 11, the missing white sheet: the instructions have asked for one already. */
const disabledErrorsIds = [11];
const closingMs = 3000;
/** While the photo is being sent, the bar moves to 35% within two seconds. */
const sent = { progress: 35, duration: 2000 };
/** Then it moves on slowly, so that it never stands still while the user waits. */
const waiting = { progress: 90, duration: 45_000 };

const begin = (uri: string): Scan => ({ photo: { uri, width: 0, height: 0 }, progress: 0 });

/**
 * Analyzes the colors of one photo after the other. While there is no `scan`, the camera shows; `keptPhoto` can be sent
 * again from there.
 */
export function useColortypeTask(params: ColorAnalysisCameraParams) {
  const { onContinue, onCTChange, retryPhoto } = params;
  const navigation = useTypedNavigation();
  const { accuracy } = useAccountContext();
  const [scan, setScan] = useState(retryPhoto && begin(retryPhoto.uri));
  const [keptPhoto] = useUnsentPhotos(unsent);
  const attempts = useLatest();
  const whenBack = useWhenBack();
  const previousTask = usePreviousTask();
  /** The first analysis with landmarks on this screen, by its id. Only its landmarks are drawn. */
  const marked = useRef<number>(undefined);
  const update = (news: Partial<Scan>) => setScan((scan) => scan && { ...scan, ...news });
  const showCamera = () => setScan(undefined);
  useTimer(() => update(waiting), scan?.progress === sent.progress ? sent.duration : null);

  async function startColortypeTask(photo: string) {
    const turn = attempts.start();
    hideError();
    setScan(begin(photo));
    unsent.keep([photo]);
    const outcome = await analyzeColors(photo, turn, {
      preventSaving: accuracy.color_analysis,
      disabledErrorsIds,
      onPhoto: (photo) => update({ photo, ...sent }),
      onTask(task) {
        if (task.face_landmarks && !marked.current) marked.current = task.task_id;
        update({ task, landmarks: marked.current === task.task_id ? task.face_landmarks : null });
      },
    });
    if (!outcome) return;
    if (!canSendAgain(outcome)) unsent.drop();
    act(outcome, photo, turn);
  }

  function act(outcome: Outcome, photo: string, turn: Turn) {
    switch (outcome.kind) {
      case 'done':
        void keepLastPhoto(outcome.photo.uri);
        return void finish(outcome.task, turn);
      case 'declined':
        return openDeclined(outcome.task, outcome.photo);
      case 'noWhiteSheet':
        return navigation.replace(ScreenNames.whiteSheetError);
      case 'unreachable':
        crashReports.message('Color type task network error:', { error: String(outcome.error) });
        return offerRetry(photo);
      case 'failed':
        showError(strings.somethingWentWrong);
        return showCamera();
    }
  }

  async function finish(task: ColortypeTask, turn: Turn) {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.elevateProfileSelfieSentSuccess);
    update({ progress: 100, duration: closingMs });
    const [previous] = await Promise.all([previousTask(), sleep(closingMs)]);
    if (!turn.isCurrent()) return;
    if (onContinue) onContinue([previous, task]);
    else navigation.replace(ScreenNames.colorAnalysisResults, { taskPair: [previous, task], onCTChange });
  }

  /** Opens the page about the declined photo. All ways out of that page lead back to the camera. */
  function openDeclined(task: ColortypeTask, { uri }: Photo) {
    whenBack(() => {
      KivAnalytics.sendEvent(AnalyticsEventsEnum.elevateProfileSelfiePhotoErrors);
      showCamera();
    });
    const goBack = () => navigationRef.dispatch(StackActions.pop());
    navigation.navigate(ScreenNames.photoDeclinedWithOptions, {
      task,
      photo: uri,
      hideUseCurrentOption: true,
      handleRetake: goBack,
      onBack: goBack,
    });
  }

  /** Offers to try again: then a new camera screen analyzes the same photo. */
  function offerRetry(photo: string) {
    const retry = StackActions.replace(ScreenNames.colorAnalysisCamera, { ...params, retryPhoto: { uri: photo } });
    navigation.replace(ScreenNames.cameraNetworkError, { onRetry: () => navigationRef.dispatch(retry) });
  }

  return { scan, keptPhoto, startColortypeTask };
}

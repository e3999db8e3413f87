import { useEffect } from 'react';
import { fetchRestOfCode } from '@/device/restOfCode';
import { useReportStyleFormula } from '@/styleformula/useReportStyleFormula';
import { useSendImageStatisticsInterval } from '@/telemetry/imageStatistics';
import { loadLateParts } from '@/ui/latePart';
import { useResumeEmailImport } from '@/wardrobe/emailImport';
import { useFirstGarments } from '@/wardrobe/useFirstGarments';
import { useWardrobeSettings } from '@/wardrobe/useWardrobeSettings';
import { useKeepChallenge } from '@/wardrobe/wardrobeChallenge';
import { useTrackTakeScreenshot } from '../services/useTrackTakeScreenshot';
import { useClearNotificationsBadgeCounter } from './useClearNotificationsBadgeCounter';
import { useNewLanguage } from './useNewLanguage';
import { useNoteFinishedQuiz } from './useNoteFinishedQuiz';
import { usePrefetchStaticImages } from './usePrefetchStaticImages';
import { useRefreshWhenBack } from './useRefreshWhenBack';
import { useTrackBadSelfieAndSendEvent } from './useTrackBadSelfieAndSendEvent';

/** Work that belongs to no screen and can wait. It begins a second after the start, and its code loads only then. */
export function BackgroundWork() {
  useEffect(() => void loadLateParts().then(fetchRestOfCode), []);
  useTrackTakeScreenshot();
  useSendImageStatisticsInterval(60_000);
  usePrefetchStaticImages();
  useTrackBadSelfieAndSendEvent();
  useClearNotificationsBadgeCounter();
  useNoteFinishedQuiz();
  useReportStyleFormula();
  useFirstGarments();
  useWardrobeSettings();
  useResumeEmailImport();
  useKeepChallenge();
  useRefreshWhenBack();
  useNewLanguage();
  return null;
}

import { useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { Queries, readQuery } from '@/api/storeQueries';
import { useSaveProfile } from '@/api/useSaveProfile';
import { rememberPlace, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppDispatch } from '@/state/hooks';
import { KivAmplitudeAnalyticsEventsEnum } from '@/telemetry/milestones';
import { useSendEventOnce } from '@/telemetry/useSendEventOnce';
import type { QuizParams, ResultsParams } from '../screens';

type Options = QuizParams & ResultsParams & { findStyleType: () => Promise<number | undefined> };

/**
 * Returns a function that saves the quiz's style type as the user's own, and shows it. After a failure the quiz stays
 * open.
 */
export function useFinishQuiz({ findStyleType, images, styleCourse }: Options) {
  const { archetype_id } = useAccountContext();
  const { navigate, replace } = useTypedNavigation();
  const dispatch = useAppDispatch();
  const saveProfile = useSaveProfile();
  const sendFirstTime = useSendEventOnce({ event: KivAmplitudeAnalyticsEventsEnum.style_analysis_done });
  const [isFinishing, setIsFinishing] = useState(false);

  async function take(archetypeId: number | undefined) {
    if (archetypeId !== archetype_id) return archetypeId !== undefined && saveProfile({ archetype_id: archetypeId });
    // the type is the same, but the quiz has made the profile more accurate: reload it
    await dispatch(readQuery(Queries.me()));
    return true;
  }

  async function finish() {
    const isStillHere = rememberPlace();
    setIsFinishing(true);
    const isSaved = await take(await findStyleType());
    setIsFinishing(false);
    if (!isSaved) return;
    sendFirstTime();
    if (!isStillHere()) return;
    if (styleCourse) replace(ScreenNames.archetypeDescription, { styleCourse });
    else navigate(ScreenNames.resultsV2, { images });
  }

  return { isFinishing, finish };
}

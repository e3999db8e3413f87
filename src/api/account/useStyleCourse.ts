import { useCallback, useEffect, useState } from 'react';
import { createStorage, parseStored } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { setAnalyticsUserProperty } from '@/telemetry/analytics';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { KivAmplitudeAnalyticsPropertiesEnum } from '@/telemetry/userProperties';
import type { StyleCourse } from '../account';
import { useLatest } from '../latest';
import { getStyleCourseState } from '../profileAPI';

export const unknownStyleCourse: StyleCourse = {
  guide_discover_ct: null,
  guide_sq_and_outfits: null,
  guide_chat: null,
  guide_wardrobe: null,
  guide_is_selfie_good: null,
  guide_how_to_style: null,
  guide_match: null,
  guide_shopping: null,
};

/**
 * Returns how far the user is in the style course. It loads when both types are known, and again when one of them
 * changes.
 */
export function useStyleCourse({
  userId,
  archetypeId,
  colortypeId,
}: {
  userId: string;
  archetypeId?: number | null;
  colortypeId?: number | null;
}) {
  const [loaded, setLoaded] = useState({ userId: '', styleCourse: unknownStyleCourse });
  const styleCourse = loaded.userId === userId ? loaded.styleCourse : unknownStyleCourse;
  const requests = useLatest();

  const fetchStyleCourse = useCallback((): Promise<void> => {
    const turn = requests.start();
    return getStyleCourseState(turn.signal).then((state) => {
      if (!state || !turn.isCurrent()) return;
      reportNewSteps(state).catch(() => {});
      void setAnalyticsUserProperty(KivAmplitudeAnalyticsPropertiesEnum.courseTasksCompleted, doneSteps(state));
      setLoaded({ userId, styleCourse: state });
    });
  }, [userId, requests]);

  useEffect(() => {
    if (archetypeId && colortypeId) void fetchStyleCourse();
  }, [archetypeId, colortypeId, fetchStyleCourse]);

  const { guide_wardrobe, guide_chat, guide_how_to_style, guide_match } = styleCourse;
  const styleCourseCompleted = Boolean(guide_wardrobe && guide_chat && guide_how_to_style && guide_match);
  return { styleCourse, fetchStyleCourse, styleCourseCompleted };
}

const doneSteps = (course: Partial<StyleCourse>) =>
  (Object.keys(course) as (keyof StyleCourse)[]).filter((step) => course[step] === true);

/** Compares the steps with the stored ones, and reports changes to analytics. */
async function reportNewSteps(fresh: StyleCourse) {
  const storage = createStorage(AsyncStorageKeys.styleCourse);
  const known = parseStored<Partial<StyleCourse>>(await storage.getItem());
  const steps = Object.keys({ ...known, ...fresh }) as (keyof StyleCourse)[];
  if (known && steps.every((step) => known[step] === fresh[step])) return;
  void storage.setItem(JSON.stringify(fresh));
  if (!known) return;
  const newSteps = doneSteps(fresh).filter((step) => step in known && known[step] !== true);
  KivAnalytics.sendEvent(AnalyticsEventsEnum.courseTaskComplete, { task_name: newSteps.join(', ') || undefined });
}

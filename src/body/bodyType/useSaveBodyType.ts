import { useState } from 'react';
import { useSaveProfile } from '@/api/useSaveProfile';
import { useTypedNavigation } from '@/navigation/navigate';
import { setFlowParams } from '@/state/actions';
import { useAppDispatch } from '@/state/hooks';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

/**
 * Saves a new body type and goes back to the page about body and shape. After a failure the user stays and can try
 * again.
 */
export function useSaveBodyType(fromScreen: string) {
  const saveProfile = useSaveProfile();
  const { navigate, isFocused } = useTypedNavigation();
  const dispatch = useAppDispatch();
  const [isSaving, setIsSaving] = useState(false);

  async function save(figureType: number | undefined) {
    if (figureType === undefined || isSaving) return;
    setIsSaving(true);
    const isSaved = await saveProfile({ figure_type_id: figureType });
    setIsSaving(false);
    if (!isSaved) return;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.bodyAnalysisBodyTypeSave);
    if (!isFocused()) return; // the user has left meanwhile
    dispatch(setFlowParams({ personalStyleNewOnboardingParams: { figureType } }));
    navigate('figureAndFit', { isElevateMode: false, fromScreen });
  }

  return { save, isSaving };
}

import { useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useLatest } from '@/api/latest';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { setFlowParams } from '@/state/actions';
import { showError } from '@/state/events';
import { useAppDispatch } from '@/state/hooks';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

/** Saves a new body type and goes back to the body-and-shape page. When that fails, the user stays and can try again. */
export function useSaveBodyType(fromScreen: string) {
  const { profilePatch } = useAccountContext();
  const { navigate } = useTypedNavigation();
  const dispatch = useAppDispatch();
  const [isSaving, setIsSaving] = useState(false);
  const saving = useLatest();

  async function save(figureType: number | undefined) {
    if (figureType === undefined || isSaving) return;
    const turn = saving.start();
    setIsSaving(true);
    const { saved } = await profilePatch({ figure_type_id: figureType });
    if (saved) KivAnalytics.sendEvent(AnalyticsEventsEnum.bodyAnalysisBodyTypeSave);
    if (!turn.isCurrent()) return;
    setIsSaving(false);
    if (!saved) return showError(strings.somethingWentWrong);
    dispatch(setFlowParams({ personalStyleNewOnboardingParams: { figureType } }));
    navigate('figureAndFit', { isElevateMode: false, fromScreen });
  }

  return { save, isSaving };
}

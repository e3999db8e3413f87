import { useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useLatest } from '@/api/latest';
import { strings } from '@/i18n/strings';
import { detectedTypes } from '@/state/detectedTypes';
import { hideError, showError } from '@/state/events';
import { useShared } from '@/state/sharedState';

/**
 * Saves the color type and style type that the selfie's analysis left for the end of the onboarding, and turns the
 * style formula on. Those types are stored nowhere else, so a failed save shows an error and can be repeated. If there
 * are none, the analysis has saved everything itself, and the user doesn't wait.
 */
export function useSaveDetectedTypes(onSaved: () => void) {
  const { profilePatchAsync } = useAccountContext();
  const { detectedArchetypeId, detectedColorTypeId, detectedTaskId } = useShared(detectedTypes) ?? {};
  const [hasFailed, setHasFailed] = useState(false);
  const attempts = useLatest();

  async function save() {
    const turn = attempts.start();
    hideError();
    setHasFailed(false);
    const saving = profilePatchAsync({
      archetype_id: detectedArchetypeId,
      color_type_id: detectedColorTypeId,
      favorite_ct_task_id: detectedTaskId,
      do_not_log_at_ct_change: true,
      sf_color: true,
      sf_fabric: true,
      sf_print: true,
      sf_shape: true,
    });
    if (!detectedTaskId) return onSaved();
    const { saved } = await saving;
    if (!turn.isCurrent()) return;
    if (saved) {
      void detectedTypes.change(() => null);
      return onSaved();
    }
    setHasFailed(true);
    showError(strings.somethingWentWrong);
  }

  return { save, hasFailed };
}

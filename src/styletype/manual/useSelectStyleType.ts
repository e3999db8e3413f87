import { useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useSaveProfile } from '@/api/useSaveProfile';
import { useTypedNavigation } from '@/navigation/navigate';
import { createStorage } from '@/state/keyValue';
import { useNavigationParamsContext } from '@/state/navigationParams';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import type { SelectStyleTypeParams } from '../screens';
import { useStyleTypes } from '../useStyleTypes';

/** Keeps the style type that the user has selected, saves it and closes the screen. */
export function useSelectStyleType({ cb, fromScreen }: SelectStyleTypeParams) {
  const { archetype_id } = useAccountContext();
  const { goBack } = useTypedNavigation();
  const { styleFormulaEditFlow } = useNavigationParamsContext();
  const { titleOf } = useStyleTypes();
  const saveProfile = useSaveProfile();
  const [chosen, setChosen] = useState(archetype_id);
  const [isSaving, setIsSaving] = useState(false);

  function choose(id: number) {
    if (!isSaving) setChosen(id); // the page closes once the type is saved: another choice would be lost
  }

  async function save() {
    if (isSaving || !chosen) return;
    setIsSaving(true);
    const isSaved = await saveProfile({ archetype_id: chosen });
    setIsSaving(false);
    if (!isSaved) return;
    const isChanged = chosen !== archetype_id;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.styleFormulaStyleTypeEditSelectManualyDone, {
      style_type_changed: isChanged,
      prev_style_type: titleOf(archetype_id),
      new_style_type: titleOf(chosen),
      from: fromScreen,
      flow: styleFormulaEditFlow,
    });
    goBack();
    if (!isChanged) return;
    void createStorage(AsyncStorageKeys.quizFinished).setItem('true'); // ends the invitations to the quiz
    cb?.(chosen);
  }

  return { chosen, choose, isSaving, save };
}

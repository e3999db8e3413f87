import { useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useSaveProfile } from '@/api/useSaveProfile';
import { DialogueTypes, setActiveCTCase } from '@/chat/starterCases';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { useNavigationParamsContext } from '@/state/navigationParams';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { closeColorAnalysisTip } from '../colorAnalysisTip';
import { useFindColorType } from '../colorTypes';
import type { ColorTypeChooseManualParams } from '../screens';

type Options = ColorTypeChooseManualParams & {
  /** Saved as the favorite analysis if the profile has none. */
  newestTaskId: number | undefined;
};

/** Keeps the color type that the user has selected, saves it and opens the next screen. */
export function useChooseColorType({ newestTaskId, ...params }: Options) {
  const { color_type_id, favorite_ct_task_id } = useAccountContext();
  const navigation = useTypedNavigation();
  const findColorType = useFindColorType();
  const { styleFormulaEditFlow } = useNavigationParamsContext();
  const { chatAdoptionV3 } = useExperiments();
  const saveProfile = useSaveProfile();
  const [chosen, setChosen] = useState(color_type_id);
  const [isSaving, setIsSaving] = useState(false);

  function choose(id: number) {
    if (isSaving) return; // the page closes once the type is saved: another choice would be lost
    KivAnalytics.sendEvent(AnalyticsEventsEnum.mainElevateProfileColorAnalysisManuallyChoose, { id });
    setChosen(id);
  }

  async function save() {
    if (isSaving) return;
    setIsSaving(true);
    const taskId = favorite_ct_task_id ?? (color_type_id ? newestTaskId : undefined);
    const isSaved = await saveProfile({ color_type_id: chosen, ...(taskId && { favorite_ct_task_id: taskId }) });
    setIsSaving(false);
    if (!isSaved) return;
    tellOthers();
    if (params.styleCourse) navigation.replace(ScreenNames.discoverColorProfileFinish);
    else navigation.pop();
  }

  function tellOthers() {
    const isChanged = chosen !== color_type_id;
    if (params.fromOnboarding) KivAnalytics.sendEvent(AnalyticsEventsEnum.onboardingColorTypeEditSelectManualyDone);
    else
      KivAnalytics.sendEvent(AnalyticsEventsEnum.styleFormulaColorTypeEditSelectManualyDone, {
        prev_color_type: findColorType(color_type_id)?.title,
        new_color_type: findColorType(chosen)?.title,
        color_type_changed: isChanged,
        from: params.fromScreen ?? '',
        flow: styleFormulaEditFlow,
      });
    closeColorAnalysisTip();
    const { adoptionV3CtChange, adoptionColorPaletteWithCtChange } = DialogueTypes;
    void setActiveCTCase(chatAdoptionV3.value ? adoptionV3CtChange : adoptionColorPaletteWithCtChange);
    if (isChanged && chosen) params.cb?.(chosen);
  }

  return { chosen, choose, isSaving, save };
}

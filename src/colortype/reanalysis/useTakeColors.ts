import { useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useSaveProfile } from '@/api/useSaveProfile';
import { DialogueTypes, setActiveCTCase } from '@/chat/starterCases';
import { useTypedNavigation } from '@/navigation/navigate';
import { useExperiments } from '@/state/experiments';
import { useNavigationParamsContext } from '@/state/navigationParams';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { closeColorAnalysisTip } from '../colorAnalysisTip';
import { useFindColorType } from '../colorTypes';
import type { NewColorsParams } from '../screens';

/** Saves the colors of an analysis as the user's own. `onCTChange` is called only once they are saved. */
export function useTakeColors({ taskPair: [previous, task], onCTChange }: NewColorsParams) {
  const navigation = useTypedNavigation();
  const { color_type_id } = useAccountContext();
  const findColorType = useFindColorType();
  const { styleFormulaEditFlow } = useNavigationParamsContext();
  const { chatAdoptionV3 } = useExperiments();
  const saveProfile = useSaveProfile();
  const [isSaving, setIsSaving] = useState(false);

  async function takeColors() {
    if (isSaving) return;
    setIsSaving(true);
    const isSaved = await saveProfile({ color_type_id: task.color_type_id, favorite_ct_task_id: task.task_id });
    setIsSaving(false);
    if (isSaved) {
      tellOthers();
      navigation.pop();
    }
  }

  function tellOthers() {
    const former = previous ? previous.color_type_id : color_type_id;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.styleFormulaColorTypeEditRetakeSelfieDone, {
      prev_color_type: findColorType(former)?.title,
      new_color_type: findColorType(task.color_type_id)?.title,
      color_type_changed: former !== task.color_type_id,
      flow: styleFormulaEditFlow,
    });
    closeColorAnalysisTip();
    const { adoptionColorPaletteWithCtChangeV2, adoptionColorPaletteWithCtChange } = DialogueTypes;
    void setActiveCTCase(chatAdoptionV3.value ? adoptionColorPaletteWithCtChangeV2 : adoptionColorPaletteWithCtChange);
    if (task.color_type_id && task.color_type_id !== color_type_id) onCTChange?.(task.color_type_id);
  }

  return { isSaving, takeColors };
}

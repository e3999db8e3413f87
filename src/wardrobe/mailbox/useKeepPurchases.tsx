import { useState } from 'react';
import { thisUser } from '@/api/credentials';
import { setShotLikes } from '@/api/userClothingItemsAPI';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { hideError, showError, updateWardrobeLooksImmediately } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { LargeButton } from '@/ui/LargeButton';
import { clearTask, type EmailParseTask, sendEmailParseEvent } from '../emailImport';
import { tellOfNewGarments } from '../shots';
import { noStat, refreshStat } from '../stat';
import { openCloset } from './openCloset';

/**
 * Puts the selected purchases into the closet, drops the others and ends the import. After a failure the choice stays
 * as it is.
 */
export function useKeepPurchases(task: EmailParseTask) {
  const { replace } = useTypedNavigation();
  const [isSaving, setIsSaving] = useState(false);

  async function keep(selected: number[]) {
    const user = thisUser();
    hideError();
    setIsSaving(true);
    sendEmailParseEvent(AnalyticsEventsEnum.wardrobeEmailSyncCompleteItemsDone);
    const unselected = task.user_clothing_item_ids.filter((id) => !selected.includes(id));
    const isKept = await setShotLikes({ selected, unselected, email_parse_task_id: task.task_id }, user).then(
      () => true,
      () => false,
    );
    setIsSaving(false);
    if (!user.isHere()) return;
    if (!isKept) return showError(strings.badConnection2);
    sendEmailParseEvent(AnalyticsEventsEnum.addItemToWardrobe, { amountOfItems: selected.length });
    clearTask();
    tellOfNewGarments();
    void refreshStat();
    updateWardrobeLooksImmediately();
    replace(ScreenNames.addItemCongratulations, {
      showAddedItemsCount: true,
      statData: noStat,
      selectedItems: task.user_clothing_items.filter(({ image_id }) => selected.includes(image_id)),
      ButtonsBlock: <LargeButton text={strings.viewCloset} onPress={openCloset} style={{ marginHorizontal: 16 }} />,
    });
  }
  return { keep, isSaving };
}

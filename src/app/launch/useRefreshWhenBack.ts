import { useHandbooksContext } from '@/api/HandbooksProvider';
import { useNoteLeaving, useReturn } from '@/general/activity';
import { checkHasHoursPassed, checkIsTheSameDay } from '@/general/time';
import { useCheckIfLooksFetchDateMatchGenDate } from '@/looks/useCheckIfLooksFetchDateMatchGenDate';
import { saveLastGeneration } from '@/state/actions';
import { updateLooks } from '@/state/events';
import { useAppDispatch } from '@/state/hooks';
import { notePushPermission } from '@/telemetry/notePushPermission';

/** Reloads the outfits for users who come back on another day, and the shops after more than two hours. */
export function useRefreshWhenBack() {
  const { refreshPartnersDynamic } = useHandbooksContext();
  useNoteLeaving();
  const hasNewestLooks = useCheckIfLooksFetchDateMatchGenDate('all');
  const dispatch = useAppDispatch();
  useReturn((leftAt) => {
    if (!hasNewestLooks && !checkIsTheSameDay(leftAt)) {
      dispatch(saveLastGeneration({ lastGeneration: { all: Date.now() } }));
      updateLooks();
    }
    if (!checkHasHoursPassed(leftAt, 2)) return;
    void refreshPartnersDynamic();
    void notePushPermission();
  });
}

import { useHandbooksContext } from '@/api/HandbooksProvider';
import { useNoteLeaving, useReturn } from '@/general/activity';
import { checkHasHoursPassed, checkIsTheSameDay } from '@/general/time';
import { useCheckIfLooksFetchDateMatchGenDate } from '@/looks/useCheckIfLooksFetchDateMatchGenDate';
import { saveLastGeneration } from '@/state/actions';
import { updateLooks } from '@/state/events';
import { useAppDispatch } from '@/state/hooks';
import { notePushPermission } from '@/telemetry/notePushPermission';

/** Who comes back on another day finds the newest outfits, and after more than two hours the newest shops. */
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

import { useHandbooksContext } from '@/api/HandbooksProvider';
import { useNoteLeaving, useReturn } from '@/general/activity';
import { checkHasHoursPassed } from '@/general/time';
import { notePushPermission } from '@/telemetry/notePushPermission';

/** Who comes back after more than two hours finds the newest shops. */
export function useRefreshWhenBack() {
  const { refreshPartnersDynamic } = useHandbooksContext();
  useNoteLeaving();
  useReturn((leftAt) => {
    if (!checkHasHoursPassed(leftAt, 2)) return;
    void refreshPartnersDynamic();
    void notePushPermission();
  });
}

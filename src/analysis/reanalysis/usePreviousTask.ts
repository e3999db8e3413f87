import { useEffect, useRef } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { type ColortypeTask, getLastCTTask, getTaskFromServer } from '@/api/tasksAPI';
import { withTimeLimit } from '@/general/retries';

/** Milliseconds that a finished analysis waits for the one before. */
const patienceMs = 3000;

/**
 * Gives the operation that answers the color analysis that stood before this screen's: the user's favorite or, where the
 * profile names none, the newest. Undefined without one, and when it doesn't come in time.
 */
export function usePreviousTask() {
  const { selectedColorTypeTask, favorite_ct_task_id, color_type_id } = useAccountContext();
  const newest = useRef<Promise<ColortypeTask | undefined>>(undefined);
  const isNewestWanted = Boolean(color_type_id && !favorite_ct_task_id);
  useEffect(() => {
    // asked at once: after the analysis, that one is the newest
    newest.current = isNewestWanted ? getLastCTTask().catch(() => undefined) : undefined;
  }, [isNewestWanted]);

  return async function previousTask(): Promise<ColortypeTask | undefined> {
    if (selectedColorTypeTask) return selectedColorTypeTask;
    const asked = favorite_ct_task_id ? getTaskFromServer(favorite_ct_task_id) : newest.current;
    return asked && withTimeLimit(asked, patienceMs).catch(() => undefined);
  };
}

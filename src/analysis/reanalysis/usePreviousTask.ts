import { useEffect, useRef } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { type ColortypeTask, getLastCTTask, getTaskFromServer } from '@/api/tasksAPI';
import { withTimeLimit } from '@/general/retries';

/** Milliseconds that a finished analysis waits for the previous one. */
const patienceMs = 3000;

/**
 * Returns a function that resolves to the color analysis from before this screen: the user's favorite or, if the
 * profile names none, the newest. Undefined if there is none, or if loading it takes too long.
 */
export function usePreviousTask() {
  const { selectedColorTypeTask, favorite_ct_task_id, color_type_id } = useAccountContext();
  const newest = useRef<Promise<ColortypeTask | undefined>>(undefined);
  const isNewestWanted = Boolean(color_type_id && !favorite_ct_task_id);
  useEffect(() => {
    // loaded right away, because later the new analysis will be the newest
    newest.current = isNewestWanted ? getLastCTTask().catch(() => undefined) : undefined;
  }, [isNewestWanted]);

  return async function previousTask(): Promise<ColortypeTask | undefined> {
    if (selectedColorTypeTask) return selectedColorTypeTask;
    const asked = favorite_ct_task_id ? getTaskFromServer(favorite_ct_task_id) : newest.current;
    return asked && withTimeLimit(asked, patienceMs).catch(() => undefined);
  };
}

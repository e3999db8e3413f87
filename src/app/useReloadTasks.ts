import { Queries, readQuery } from '@/api/storeQueries';
import { useInterval } from '@/general/timers';
import type { Store } from '@/state/store';

/** Reloads the user's analysis tasks every five seconds while the backend is working on one of them. */
export function useReloadTasks({ getState, dispatch }: Store) {
  useInterval(() => {
    const { authInformation, tasks } = getState().queryEntities;
    const isAtWork = Object.values(tasks ?? {}).some(({ status }) => unfinished.includes(status));
    if (authInformation?.user_id && isAtWork) void dispatch(readQuery(Queries.tasksList()));
  }, 5000);
}

const unfinished = ['PROCESSING', 'CHECK_REQUIRED'];

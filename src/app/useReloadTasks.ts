import { Queries, readQuery } from '@/api/storeQueries';
import { useInterval } from '@/general/timers';
import type { Store } from '@/state/store';

/** Keeps the user's analysis tasks up to date while one of them is being worked on. */
export function useReloadTasks({ getState, dispatch }: Store) {
  useInterval(() => {
    const { authInformation, tasks } = getState().queryEntities;
    const isAtWork = Object.values(tasks ?? {}).some(({ status }) => unfinished.includes(status));
    if (authInformation?.user_id && isAtWork) void dispatch(readQuery(Queries.tasksList()));
  }, 5000);
}

const unfinished = ['PROCESSING', 'CHECK_REQUIRED'];

import { useEffect } from 'react';
import { sleep } from '@/general/retries';
import { sharedState, useShared } from '@/state/sharedState';
import { type Turn, useLatest } from '../latest';
import { type ColortypeTask, getTaskFromServer } from '../tasksAPI';

const loaded = sharedState<ColortypeTask | null>(null);
const firstRetryMs = 2000;

/**
 * Returns the color analysis that the user keeps, or null if there is none or the first one hasn't loaded yet. When
 * the user keeps another one, it replaces the last one as soon as it has loaded; loading is repeated until it
 * succeeds.
 */
export function useFavoriteTask(taskId: number | null): ColortypeTask | null {
  const task = useShared(loaded);
  const requests = useLatest();
  const isLoaded = task?.task_id === taskId;

  useEffect(() => {
    if (taskId !== null && !isLoaded) void load(taskId, requests.start());
  }, [taskId, isLoaded, requests]);

  return taskId === null ? null : task;
}

async function load(taskId: number, { isCurrent, signal }: Turn) {
  for (let wait = firstRetryMs; isCurrent(); wait *= 2) {
    const task = await getTaskFromServer(taskId, signal).catch(() => null);
    if (isCurrent() && task?.task_id === taskId) return loaded.set(task);
    await sleep(wait);
  }
}

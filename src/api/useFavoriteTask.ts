import { useEffect, useState } from 'react';
import { useLatest } from './latest';
import { type ColortypeTask, getTaskFromServer } from './tasksAPI';

/** The color analysis that the user keeps: null while there is none, and until it is loaded. */
export function useFavoriteTask(taskId: number | null): ColortypeTask | null {
  const [task, setTask] = useState<ColortypeTask | null>(null);
  const requests = useLatest();
  const isLoaded = task?.task_id === taskId;

  useEffect(() => {
    if (taskId === null || isLoaded) return;
    const turn = requests.start();
    getTaskFromServer(taskId, turn.signal).then(
      (loaded) => {
        if (turn.isCurrent()) setTask(loaded);
      },
      () => {}, // shown as missing
    );
  }, [taskId, isLoaded, requests]);

  return isLoaded ? task : null;
}

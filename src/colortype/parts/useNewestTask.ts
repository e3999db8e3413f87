import { useEffect, useState } from 'react';
import { useLatest } from '@/api/latest';
import { type ColortypeTask, getLastCTTask } from '@/api/tasksAPI';

/**
 * The newest finished analysis of the user's colors, loaded once `isWanted` is true. Undefined until then, and if there
 * is none.
 */
export function useNewestTask(isWanted: boolean): ColortypeTask | undefined {
  const [task, setTask] = useState<ColortypeTask>();
  const requests = useLatest();
  useEffect(() => {
    if (!isWanted) return;
    const turn = requests.start();
    getLastCTTask(turn.signal).then(
      (newest) => {
        if (turn.isCurrent()) setTask(newest);
      },
      () => {}, // treated like no analysis
    );
  }, [isWanted, requests]);
  return task;
}

import type { ColortypeTask } from '../tasksAPI';
import { query } from './query';

export const taskQueries = {
  /** The newest color analysis; the store keeps no other task. */
  tasksList: () =>
    query<{ items: ColortypeTask[] }>('GET', 'crm/tasks?sorting=time_created{desc}', {
      force: true,
      entities: ({ items }) => ({ tasks: newestAnalysis(items) }),
    }),
};

/**
 * Returns the newest color analysis by its id, together with the number of all analyses. The list has the newest
 * first.
 */
function newestAnalysis(tasks: ColortypeTask[]) {
  const analyses = tasks.filter(({ task_type }) => task_type === 'CLASSIFY_COLOR_TYPE');
  const [newest] = analyses;
  return newest ? { [newest.task_id]: { ...newest, total_services: analyses.length } } : {};
}

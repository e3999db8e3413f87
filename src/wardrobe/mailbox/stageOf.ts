import { type EmailParseTask, EmailTaskState, shouldPollTask } from '../emailImport';

/** The state of an import as the user sees it. An import without garments isn't shown as a success. */
export function stageOf(task: EmailParseTask): 'running' | 'failed' | 'empty' | 'found' {
  if (shouldPollTask(task)) return 'running';
  if (task.state === EmailTaskState.FAILED) return 'failed';
  return task.user_clothing_items.length > 0 ? 'found' : 'empty';
}

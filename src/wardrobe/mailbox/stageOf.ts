import { type EmailParseTask, EmailTaskState, shouldPollTask } from '../emailImport';

/** What the user is to know of an import. One that ended without a garment is no success. */
export function stageOf(task: EmailParseTask): 'running' | 'failed' | 'empty' | 'found' {
  if (shouldPollTask(task)) return 'running';
  if (task.state === EmailTaskState.FAILED) return 'failed';
  return task.user_clothing_items.length > 0 ? 'found' : 'empty';
}

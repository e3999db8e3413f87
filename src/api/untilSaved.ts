import { sleep } from '@/general/retries';
import { rememberUser } from './credentials';

const firstWaitMs = 5000;
const longestWaitMs = 160_000;

/**
 * For a change that nobody waits for and that must not be lost: `save` tells whether it worked, and is called again with
 * growing pauses, for some minutes and for this user alone. Tells how it ended.
 */
export async function untilSaved(save: () => Promise<boolean>): Promise<boolean> {
  const isSameUser = rememberUser();
  for (let wait = firstWaitMs; isSameUser(); wait *= 2) {
    if (await save()) return isSameUser();
    if (wait > longestWaitMs) break;
    await sleep(wait);
  }
  return false;
}

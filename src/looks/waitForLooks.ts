import type { Turn } from '@/api/latest';
import { getLook } from '@/api/looksAPI';
import type { Look } from '@/api/records';
import { sleep } from '@/general/retries';
import { RequestStatuses } from './lookRecords';

const pollMs = 2000;
/** Outfits that are still being made after so many questions count as failed. */
const patience = 60;

/**
 * Follows outfits that were ordered until each is finished or has failed. `show` gets the finished ones as they come,
 * those that are finished already at once.
 */
export async function waitForLooks(ordered: Look[], show: (finished: Look[]) => void, turn: Turn): Promise<void> {
  const sort = (looks: Look[]) => {
    const are = (state: string) => looks.filter(({ generate_context }) => generate_context.state === state);
    const finished = are(RequestStatuses.SUCCESS);
    if (finished.length) show(finished);
    return are(RequestStatuses.PROCESSING);
  };
  let making = sort(ordered);
  for (let polls = 0; making.length > 0 && polls < patience; polls++) {
    await sleep(pollMs);
    if (!turn.isCurrent()) return;
    const lookId = making.map(({ look_id }) => look_id).join(',');
    const answer = await getLook({ lookId, signal: turn.signal });
    if (!turn.isCurrent()) return;
    if (answer) making = sort(answer); // after a failure the same question follows
  }
}

import type { Turn } from '@/api/latest';
import { getLook } from '@/api/looksAPI';
import type { Look } from '@/api/records';
import { RequestStatuses } from './lookRecords';
import { untilMade } from './untilMade';

/**
 * Polls the ordered outfits until each is finished or has failed. `show` is called with the finished ones as they
 * come. If some are finished already, it is called at once.
 */
export async function waitForLooks(ordered: Look[], show: (finished: Look[]) => void, turn: Turn): Promise<void> {
  let making: Look[] | undefined;
  async function ask() {
    const lookId = making?.map(({ look_id }) => look_id).join(',');
    const answer = lookId ? await getLook({ lookId, signal: turn.signal }) : ordered;
    if (!turn.isCurrent()) return false;
    if (!answer) return true;
    const are = (state: string) => answer.filter(({ generate_context }) => generate_context.state === state);
    const finished = are(RequestStatuses.SUCCESS);
    if (finished.length) show(finished);
    making = are(RequestStatuses.PROCESSING);
    return making.length > 0;
  }
  await untilMade(ask, { isWanted: turn.isCurrent });
}

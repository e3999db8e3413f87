import { getLooksV3 } from '@/api/looksAPI';
import type { Look } from '@/api/records';
import { dislikedLooks, liked } from '@/looks/favorites';
import { RequestStatuses } from '@/looks/lookRecords';
import { untilMade } from '@/looks/untilMade';
import { LooksFilters } from '@/state/enums';

const most = 4;
/** Milliseconds for each request: the user is waiting, and the quiz can end without outfits. */
const abortAfter = 12_000;

/**
 * Up to four outfits that the user hasn't rated yet. If some are still being made, it waits for them for a while. The
 * list may be empty.
 */
export async function findOutfits(): Promise<Look[]> {
  let found: Look[] = [];
  async function ask() {
    const { data = [] } = await getLooksV3({ look_filter: LooksFilters.ALL, limit: 10, abortAfter });
    const judged = [...liked.get().looks, ...((await dislikedLooks.read()) ?? [])];
    const isIn = (state: string) => (look: Look) => look.generate_context?.state === state;
    found = data.filter(isIn(RequestStatuses.SUCCESS)).filter(({ look_id }) => !judged.includes(look_id));
    return found.length === 0 && data.some(isIn(RequestStatuses.PROCESSING));
  }
  await untilMade(ask, { pause: 2500, patience: 5 });
  return found.slice(0, most);
}

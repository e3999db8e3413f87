import { getLooksV3 } from '@/api/looksAPI';
import type { Look } from '@/api/records';
import { sleep } from '@/general/retries';
import { dislikedLooks, liked } from '@/looks/favorites';
import { RequestStatuses } from '@/looks/lookRecords';
import { LooksFilters } from '@/state/enums';

const most = 4;
const repollMs = 2500;
const patience = 5;

/** Some outfits that the user hasn't judged yet. It waits a little for those that are being made; there may be none. */
export async function findOutfits(tries = 1): Promise<Look[]> {
  const { data = [] } = await getLooksV3({ look_filter: LooksFilters.ALL, limit: 10 });
  const judged = [...liked.get().looks, ...((await dislikedLooks.read()) ?? [])];
  const isIn = (state: string) => (look: Look) => look.generate_context?.state === state;
  const found = data.filter(isIn(RequestStatuses.SUCCESS)).filter(({ look_id }) => !judged.includes(look_id));
  if (found.length || tries === patience || !data.some(isIn(RequestStatuses.PROCESSING))) return found.slice(0, most);
  await sleep(repollMs);
  return findOutfits(tries + 1);
}

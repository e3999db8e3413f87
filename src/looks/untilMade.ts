import { sleep } from '@/general/retries';

type Options = {
  /** Polling ends when this returns false. */
  isWanted?: () => boolean;
  /** Milliseconds between a reply and the next request. */
  pause?: number;
  /** The number of requests after which outfits that are still being made count as failed. */
  patience?: number;
};

/** Polls while the backend makes outfits. `ask` shows the finished ones, and resolves to true if more will follow. */
export async function untilMade(ask: () => Promise<boolean>, options: Options): Promise<void> {
  const { isWanted = () => true, pause = 2000, patience = 60 } = options;
  for (let left = patience; isWanted() && (await ask()) && left > 1; left--) await sleep(pause);
}

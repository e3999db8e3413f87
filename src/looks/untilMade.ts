import { sleep } from '@/general/retries';

type Options = {
  /** Ends the questions once nobody wants the answer any more. */
  isWanted?: () => boolean;
  /** Milliseconds between an answer and the next question. */
  pause?: number;
  /** Outfits that are still being made after so many questions count as failed. */
  patience?: number;
};

/** Asks again and again while the backend makes outfits. `ask` shows what is there, and resolves to whether more will come. */
export async function untilMade(ask: () => Promise<boolean>, options: Options): Promise<void> {
  const { isWanted = () => true, pause = 2000, patience = 60 } = options;
  for (let left = patience; isWanted() && (await ask()) && left > 1; left--) await sleep(pause);
}

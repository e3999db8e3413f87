import chat from '../../content/chat.json';
import closetWords from '../../content/closetWords.json';
import { ownWith } from './picks';
import { inDialogue, listed } from './script';
import type { Reply, Turn } from './turn';
import type { Traits } from './wish';

/** What goes with everything, the most useful first. */
const basics: Record<string, { name: string; wanted: Traits }[]> = closetWords.basics;
const named = 3;

/** "What am I missing?": the first of the basics that aren't in their closet. Undefined if it's empty, or has them all. */
export function lacking({ user, kept }: Turn): Reply | undefined {
  if (!ownWith(user, {}).length) return undefined;
  const missing = basics[user.profile.gender].filter(({ wanted }) => !ownWith(user, wanted).length).slice(0, named);
  const [line] = inDialogue('items_in_sf_from_description', 'typed')!;
  if (!missing.length) return undefined;
  const kind = missing.flatMap(({ wanted }) => wanted.kind ?? []);
  return {
    lines: [{ ...line, text: chat.own.lacks }],
    facts: { missing: [listed(missing.map(({ name }) => name))] },
    wish: { unwanted: kept.unwanted, most: kept.most, isCheap: kept.isCheap, wanted: { kind } },
  };
}

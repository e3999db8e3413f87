import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import type { Message } from '../messages';
import { isAskedAgain, outfitsFor } from '../outfitFor';
import { placeIn } from '../pointedAt';
import { isPicture } from '../shown';
import { mentions } from '../text/plainText';
import type { Reply, Turn } from '../turn';
import { keptWish } from '../wish/keeping';
import { isEmpty, saysNothing } from '../wish/wish';

/** "Go back to that one", or "to the second one", points at what is on show. */
const toThis = / back to (?:it|this|that|these|those|them) /;
const isPointedAt = (text: string) => toThis.test(text) || (placeIn(text) ?? -1) >= 0;

/** What was on show so many messages ago, with what the user wanted then. */
function showAgain(before: readonly Message[], at: number): Reply {
  const { lookIds, itemIds, garmentIds } = before[at];
  return { lines: chat.memory.again, lookIds, itemIds, garmentIds, wish: keptWish(before.slice(at)) };
}

const idsOf = ({ lookIds = [], itemIds = [], garmentIds = [] }: Message) =>
  `${[...lookIds, ...itemIds, ...garmentIds]}`;

/** "Go back", "put it back": what was on show before the last change, with what the user wanted then. */
export function showFormer(turn: Turn): Reply | undefined {
  const { text, now, before } = turn;
  const at = isAskedAgain(turn) && isEmpty(now.wanted) && !now.unwanted.length ? outfitsFor(turn) : undefined;
  if (at !== undefined) return showAgain(before, at);
  if (!saysNothing(now) || !mentions(text, chatWords.back) || isPointedAt(text)) return undefined;
  const [newest, ...others] = before.filter(isPicture);
  const former = others.find((message) => idsOf(message) !== idsOf(newest));
  return former && showAgain(before, before.indexOf(former));
}

import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import { lastOffer, lastShown } from '../shown';
import type { Meaning } from '../text/meaning';
import { startsWith } from '../text/plainText';
import { readWish } from '../text/readWish';
import type { Reply, Turn } from '../turn';
import { goOn } from '../wish/keeping';
import { isEmpty, isStrict, isWelcome, lookStyleOf, noWish, saysNothing, shadesOf } from '../wish/wish';
import { isOfOtherKind } from './dislikes';
import { changeShown, showOutfits } from './wanted';

/** Where and when something is worn: a detail of what the user has just asked for. */

/** Whether the stylist's last answer shows or offers something. */
const isAnswerOpen = (before: Turn['before']) =>
  (lastShown(before.filter(({ answers }) => answers && answers === before[0].answers)) ?? lastOffer(before)) !==
  undefined;

/** "I work in a bank, at the counter" names no circumstance. */
const isCircumstance = (clause: string) =>
  startsWith(clause, chatWords.circumstances) && !saysNothing(readWish(clause));

/** "It's outdoors", "in a coffee shop, by the way", "I don't do dresses", or "no bright colors". */
export const isOnCircumstances = (turn: Turn) => {
  const { text, now, kept, before } = turn;
  return (
    isEmpty(now.wanted) &&
    !isOfOtherKind(turn) &&
    (lastShown(before.slice(0, 3)) ?? lastOffer(before) ?? kept.occasion) !== undefined &&
    (now.unwanted.length || now.tone
      ? startsWith(text, chatWords.objections) && isAnswerOpen(before)
      : (now.occasion ?? now.season ?? now.isRainy ?? now.formality ?? now.most) !== undefined &&
        text.split(',').some(isCircumstance))
  );
};

/** A place doesn't replace the occasion, but an interview in a coffee shop is less formal. */
export function heedCircumstances(turn: Turn): Reply {
  const { now, kept } = turn;
  const { occasion, ...others } = now;
  if (!occasion || !kept.occasion) return changeShown(turn);
  const isRelaxed = !isStrict(kept) && [1, 2].includes(lookStyleOf({ ...noWish, occasion }) ?? 0);
  const news = { ...others, ...(isRelaxed && { formality: 'casual' as const }) };
  // "it's in a restaurant" changes nothing about a christening
  const way = saysNothing(news) ? showOutfits : changeShown;
  return way({ ...turn, now: news, wish: goOn(kept, news) });
}

/** "Can I wear white?", after the user has asked for a wedding. */
export function refuseColor({ now, kept }: Turn, meaning: Meaning): Reply | undefined {
  const { kind, color } = now.wanted;
  const occasion = now.occasion ?? kept.occasion;
  if (!['allowed', 'suits me'].includes(meaning) || kind || !color || !occasion) return undefined;
  const dress = { cut: 'dress/wrap', color: shadesOf(color[0])[0] };
  if (isWelcome(dress, { ...noWish, occasion })) return undefined;
  return { lines: chat.judged.clash, facts: { color, occasion: [occasion] }, wish: kept };
}

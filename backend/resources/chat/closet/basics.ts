import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { advise, adviseUnless } from '../acts/advice';
import { isFitting } from '../clothes/offers';
import { sumOf } from '../clothes/outfitPrices';
import { ownWith } from '../clothes/picks';
import { tipFor } from '../clothes/things';
import { topicOf } from '../reading/read';
import { itemLines, listed, nameOf, namesOfAll, withText } from '../script';
import { outfitsShown } from '../shown';
import { mentions } from '../text/plainText';
import type { Reply, Responder, Turn } from '../turn';
import type { Traits } from '../wish/wish';
import { amountIn, planDays } from './packingList';

/** What the user's closet lacks. */

/** What goes with everything, the most useful first. */
const basics: Record<string, { name: string; wanted: Traits }[]> = closetWords.basics;
const named = 3;

/** "Do I need another coat?" */
function tellIfEnough({ user, wish }: Turn, wanted: Traits): Reply {
  const own = ownWith(user, wanted);
  return {
    lines: chat.own[own.length > 1 ? 'enough' : own.length ? 'one_only' : 'none_yet'],
    facts: { all: [namesOfAll(own.slice(0, named))], tip: [tipFor(wanted) ?? ''] },
    garmentIds: own.length ? own.map(({ image_id }) => image_id) : undefined,
    wish: { ...wish, wanted },
  };
}

/** "What do I need to buy for it?", of outfits: the least of them, without bag and jewelry. */
function tellLeast({ user, kept, before }: Turn): Reply {
  const [{ look_id, bought }] = outfitsShown(user, before)
    .map(({ look_id, items }) => ({
      look_id,
      bought: items.filter(({ clothingItemId, role }) => clothingItemId && !['bag', 'small'].includes(role)),
    }))
    .sort((a, b) => sumOf(a.bought) - sumOf(b.bought));
  if (!bought.length) return { lines: chat.own.complete, wish: kept };
  return {
    lines: chat.own.to_buy,
    facts: { bought: [listed(bought.map(nameOf))], sum: [`${sumOf(bought)}`] },
    lookIds: [look_id],
    wish: kept,
  };
}

/** "What am I missing?", "… for the winter?": the first basics that the closet lacks, and then the next ones. */
export const suggestBasics: Responder = (turn) => {
  const { user, text, now, kept, wish, before } = turn;
  if (amountIn(text) && mentions(text, [...closetWords.own_only, 'capsule'])) return planDays(turn);
  const written = adviseUnless(turn, ['what is missing', 'do i need one', 'what comes first']);
  if (written) return written;
  const topic = topicOf(turn.typed, 'basics');
  if (now.wanted.kind && topic !== 'what is missing') return tellIfEnough(turn, now.wanted);
  if (topic === 'do i need one' && outfitsShown(user, before).length) return tellLeast(turn);
  if (!ownWith(user, {}).length) return advise(turn);
  const missing = basics[user.profile.gender].filter(
    ({ wanted }) => !ownWith(user, wanted).length && isFitting(user, { ...now, wanted, unwanted: wish.unwanted }),
  );
  const told = before.filter(({ line }) => line === chat.own.lacks[0]).length * named;
  // "which is the most important one?" is about those just named
  const next = mentions(text, closetWords.one_thing) ? missing.slice(0, 1) : missing.slice(told, told + named);
  if (!next.length) return { lines: chat.own.complete, wish: kept };
  return {
    lines: withText(itemLines, chat.own.lacks),
    facts: { missing: [listed(next.map(({ name }) => name))] },
    wish: { ...wish, wanted: { kind: next.flatMap(({ wanted }) => wanted.kind ?? []) } },
  };
};

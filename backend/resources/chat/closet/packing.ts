import { type Garment, roleOf } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { isInSeason } from '../../../content/seasons';
import { advise, adviseUnless } from '../acts/advice';
import { preferably } from '../clothes/offers';
import { bestFirst } from '../clothes/suitability';
import { type Thing, thingsIn } from '../clothes/things';
import { topicOf } from '../reading/read';
import { nameOf } from '../script';
import { garmentsIn } from '../shown';
import { startsWith } from '../text/plainText';
import type { Reply, Responder, Turn } from '../turn';
import { has } from '../wish/wish';
import { listsBefore, namesSpan, planDays } from './packingList';
import { ownLeft } from './partedWith';

/** What to take along for a few days. */

/** "Do I take my parka?", "shoes for hiking?": the own thing of that kind that is best there. */
function judgeForTrip(turn: Turn, { traits }: Thing): Reply {
  const { season, isRainy } = turn.wish;
  const isRight = (one: Garment) =>
    !season || isInSeason(one, season) || (isRainy === true && has(one, { kind: ['trench'] }));
  const own = bestFirst(turn.user, ownLeft(turn, traits));
  const [best] = preferably(own, isRight, 1);
  if (!best) return advise(turn);
  const [list] = listsBefore(turn.before);
  const isListed = !list || garmentsIn(turn.user, [list]).includes(best);
  const isBulky = ['outer', 'shoes'].includes(roleOf(best) ?? '');
  return {
    lines: chat.packed[!isRight(best) ? 'left' : !isListed ? 'unneeded' : isBulky ? 'worn' : 'taken'],
    facts: { item: [`the ${nameOf(best)}`], season: [season === 'winter' ? 'warm' : 'cold'] },
    garmentIds: [best.image_id],
  };
}

export const pack: Responder = (turn) => {
  const written = adviseUnless(turn, ['what to pack', 'take this or not']); // "how do I fold a suit?"
  if (written) return written;
  const [question = turn.typed] = /[^.!?]+\?/.exec(turn.typed) ?? [];
  const things = thingsIn(question).filter(({ traits }) => traits.kind);
  const thing = things.find(({ isKnown }) => isKnown) ?? things[0]; // "a jacket, or is the trench enough?"
  const isOfThing = topicOf(turn.typed, turn.act) !== 'what to pack'; // "… just a small bag"
  if (!thing || !turn.now.wanted.kind || !isOfThing) {
    const [list] = listsBefore(turn.before);
    if (!list || namesSpan(turn.text)) return planDays(turn);
    // "can I bring perfume?", though there is a list
    return startsWith(turn.text, closetWords.whether) ? advise(turn) : planDays(turn, garmentsIn(turn.user, [list]));
  }
  return { ...judgeForTrip(turn, thing), things: [thing], wish: turn.kept };
};

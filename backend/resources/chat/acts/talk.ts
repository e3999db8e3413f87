import chat from '../../../content/chat.json';
import { judgeColors } from '../answers/colors';
import { takeOne } from '../answers/shownBefore';
import { judgeTogether } from '../answers/together';
import { judgeAmount } from '../answers/tooMuch';
import { changeShown, showOthers } from '../answers/wanted';
import { colorsIn } from '../clothes/things';
import { isCounted, thingsPointedAt } from '../pointedAt';
import { withOffer } from '../script';
import { lastShown, newestPictures } from '../shown';
import { garmentsKnown } from '../topic';
import type { Reply, Responder, Turn } from '../turn';
import { goOn, stillWanted } from '../wish/keeping';
import { isEmpty, nameTraits, noWish, saysNothing, type Wish } from '../wish/wish';
import { advise, adviseUnless } from './advice';
import { heedDislike } from './opinions';

/** What the user says of clothes without asking for any. It may tell what they want all the same. */

/** What other clothes can put right. To everything else, there's a written answer. */
const mendable = [
  'wrong kind of thing',
  'only the one piece',
  'too expensive',
  'wrong color',
  'wrong material',
  'wrong pattern or detail',
  'wrong for the weather or job',
  'same thing again',
  "that's what i always wear",
  'not my style or age',
  "you don't listen",
  'told you not to say that',
  'no accessory',
  'no such shoes',
  'not that kind of garment',
  'not that one there',
  'no to color or pattern',
  'changed your mind',
  'a plain no',
  'repeats what was said',
  'changed their mind',
  'made a plan',
];

function change(turn: Turn, now: Wish): Reply {
  const kept = stillWanted(turn.before, now, 'different');
  return changeShown({ ...turn, act: 'different', now, kept, wish: goOn(kept, now) });
}

/** "These are all dark, I said lighter" */
const putRight: Responder = (turn) => {
  const written = adviseUnless(turn, mendable);
  const { now } = turn;
  if (written || (saysNothing(now) && !lastShown(turn.before))) return written ?? advise(turn);
  const reply = saysNothing(now) ? showOthers(turn) : change(turn, now);
  return { ...reply, isSorry: reply.lines !== chat.wishes.as_it_was };
};

/** "No, the shoes", "no tie" */
const takeNo: Responder = (turn) => {
  const { now } = turn;
  const written = adviseUnless(turn, mendable);
  if (written || saysNothing(now)) return written ?? advise(turn);
  return isEmpty(now.wanted) && now.unwanted.length ? heedDislike(turn) : change(turn, now);
};

const wishes = ['items', 'outfits', 'different', 'others', 'dislike', 'circumstances', 'what to wear', 'what with'];

/** "Tangerine? Isn't that too loud?", "isn't olive with brown too dull?", "that's a lot of brown" */
function doubtColor(turn: Turn): Reply | undefined {
  const colors = colorsIn(turn.typed);
  const ofAmount = judgeAmount(turn);
  if (ofAmount || turn.act !== 'doubt' || !colors.length) return ofAmount;
  if (colors.length > 1) return judgeTogether(turn);
  return turn.now.wanted.kind ? undefined : judgeColors(turn);
}

/** "Perhaps a skirt after all", "but it's summer", "a cardigan, really?" */
const takeUp: Responder = (turn) => {
  const { act, typed, now, kept, wish, second, before } = turn;
  // "the heeled sandals", "third one looks ok"
  const pointedAt = isCounted(turn) ? thingsPointedAt({ ...turn, now: noWish }) : garmentsKnown(turn);
  if (act === 'remark' && pointedAt.length === 1) return takeOne(turn);
  const written = doubtColor(turn) ?? adviseUnless(turn, mendable);
  if (written || saysNothing(now)) return written ?? advise(turn);
  if (isEmpty(now.wanted) && now.unwanted.length) return heedDislike(turn);
  const mayBeWish = wishes.includes(second) && !typed.endsWith('?');
  const isStory = act === 'remark' && now.occasion !== undefined; // "my boss hates my boots" asks for nothing to work in
  const isOfShown = !isStory && newestPictures(before) === before[0];
  if (isEmpty(now.wanted)) return (mayBeWish || act === 'doubt') && isOfShown ? change(turn, now) : advise(turn);
  if (!mayBeWish && (!now.wanted.kind || act === 'remark')) return advise(turn);
  const facts = { things: [nameTraits(now.wanted, '')] };
  return mayBeWish
    ? { lines: withOffer({ text: chat.taken_up, offer: 'clothes' }), facts, wish: kept, offer: wish }
    : { lines: [{ text: chat.doubted }], facts, wish: kept };
};

export const talk = { complaint: putRight, no: takeNo, doubt: takeUp, remark: takeUp } satisfies Record<
  string,
  Responder
>;

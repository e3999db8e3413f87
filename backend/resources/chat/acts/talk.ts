import chat from '../../../content/chat.json';
import { takeOne } from '../answers/shownBefore';
import { changeShown, showOthers } from '../answers/wanted';
import { roles } from '../messages';
import { isCounted, thingsPointedAt } from '../pointedAt';
import { withOffer } from '../script';
import { garmentsShown, lastShown, newestPictures } from '../shown';
import { mentions, plain } from '../text/plainText';
import { garmentsKnown } from '../topic';
import type { Reply, Responder, Turn } from '../turn';
import { goOn, stillWanted } from '../wish/keeping';
import { has, isEmpty, nameTraits, noWish, saysNothing, type Wish } from '../wish/wish';
import { advise, adviseUnless } from './advice';
import { heedDislike } from './opinions';

/** What the user says of clothes without asking for any. It may tell what they want all the same. */

/** What the stylist has written answers to, some of which ask back. */
const advised = ['care', 'fit', 'fabrics', 'beauty', 'body', 'how to wear', 'money', 'fashion'];
const telling = ['remark', 'circumstances', 'i have', 'doubt'];

const asksBack = /\b(?:what|which|where|how|who|change)\b[^.!?]*\?$/i;
const adding = /^ (?:(?:and|its|but|okay|,) )*(?:with|for|on|in|at|under|over|the) (?:\S+ ){1,3}$/;

/** "What is it made of?" is answered by the next line, whatever that reads like, and "for summer" adds to a question. */
export function withAnswer(turn: Turn): Turn {
  const { act, typed, text, now, before } = turn;
  const [newest] = before;
  const isShort = telling.includes(act) && !typed.includes('?') && typed.split(' ').length < 7;
  if (!isShort || newest?.context?.dialogue_options) return turn;
  const isAsked = asksBack.test(newest?.text ?? '') && !saysNothing(now);
  const last = before.find(({ role }) => role === roles.user);
  if (!advised.includes(last?.act ?? '')) return isAsked ? { ...turn, act: 'different' } : turn;
  if (!adding.test(text) && !(isAsked && !isEmpty(now.wanted))) return turn;
  const both = `${last!.text} ${typed}`;
  return { ...turn, act: last!.act!, typed: both, text: plain(both) };
}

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

const wishing = ['i said', 'i asked', 'i want', 'i wanted', 'i mean', 'i meant', 'i need', 'only', 'just', 'where'];

/** "That's suede" names what is wrong with the things on show, "I said linen" what they should be. */
function wishIn(turn: Turn): Wish {
  const { wanted, unwanted } = turn.now;
  const isWrong =
    !isEmpty(wanted) &&
    !unwanted.length &&
    !mentions(turn.text, wishing) &&
    garmentsShown(turn).some((garment) => has(garment, wanted));
  return isWrong ? { ...turn.now, wanted: {}, unwanted: [wanted] } : turn.now;
}

function change(turn: Turn, now: Wish): Reply {
  const kept = stillWanted(turn.before, now, 'different');
  return changeShown({ ...turn, act: 'different', now, kept, wish: goOn(kept, now) });
}

/** "These are all dark, I said lighter" */
const putRight: Responder = (turn) => {
  const written = adviseUnless(turn, mendable);
  const now = wishIn(turn);
  if (written || (saysNothing(now) && !lastShown(turn.before))) return written ?? advise(turn);
  return { ...(saysNothing(now) ? showOthers(turn) : change(turn, now)), isSorry: true };
};

/** "No, the shoes", "no tie" */
const takeNo: Responder = (turn) => {
  const { now } = turn;
  const written = adviseUnless(turn, mendable);
  if (written || saysNothing(now)) return written ?? advise(turn);
  return isEmpty(now.wanted) && now.unwanted.length ? heedDislike(turn) : change(turn, now);
};

const wishes = ['items', 'outfits', 'different', 'others', 'dislike', 'circumstances', 'what to wear', 'what with'];

/** "Perhaps a skirt after all", "but it's summer", "a cardigan, really?" */
const takeUp: Responder = (turn) => {
  const { act, typed, now, kept, wish, second, before } = turn;
  // "the heeled sandals", "third one looks ok"
  const pointedAt = isCounted(turn) ? thingsPointedAt({ ...turn, now: noWish }) : garmentsKnown(turn);
  if (act === 'remark' && pointedAt.length === 1) return takeOne(turn);
  const written = adviseUnless(turn, mendable);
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

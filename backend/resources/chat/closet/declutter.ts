import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { scoreOf } from '../../../items/score';
import { ownWith } from '../clothes/picks';
import { bestFirst, fromHeadToToe } from '../clothes/suitability';
import { nameOf, namesOfAll, toMeaning } from '../script';
import { garmentsShown } from '../shown';
import { mentions } from '../text/plainText';
import type { Reply, Responder, Turn } from '../turn';
import { isEmpty, nameTraits } from '../wish/wish';

/** Which of the user's own clothes can stay, and which can go. */

const named = 3;
/** From now on the talk is about them. */
const wishFor = ({ kept, now }: Turn) => (now.wanted.kind ? { ...kept, wanted: { kind: now.wanted.kind } } : kept);

const shown = 8;

/** "What do I have that I could still wear?" */
export const tellWhatStays: Responder = (turn) => {
  const { user, now } = turn;
  const own = ownWith(user, now.wanted);
  if (!own.length) return { lines: toMeaning('my outfits'), facts: { own: undefined } };
  const suiting = own.filter((garment) => scoreOf(garment, user.profile).match);
  const best = fromHeadToToe(bestFirst(user, suiting.length ? suiting : own));
  return {
    lines: chat.own[suiting.length < own.length ? 'stays' : own.length > named ? 'all_stay' : 'few_stay'],
    facts: {
      count: [`${suiting.length}`],
      all: [`${own.length} ${nameTraits(now.wanted, 'things')}`],
      best: [namesOfAll(best.slice(0, named))],
    },
    garmentIds: best.slice(0, shown).map(({ image_id }) => image_id),
    wish: wishFor(turn),
  };
};

/** "Can I keep my sneakers?" Undefined if the user has none. */
export function judgeOwn(turn: Turn): Reply | undefined {
  const { user, now } = turn;
  // "I don't wear skirts anymore, are any worth keeping?"
  const asked = isEmpty(now.wanted) ? (now.unwanted[0] ?? {}) : now.wanted;
  const [best] = asked.kind ? bestFirst(user, ownWith(user, asked)) : [];
  if (!best) return undefined;
  const { match, message_4 } = scoreOf(best, user.profile);
  if (!match) return tellWhatGoes(turn);
  return {
    lines: chat.own.keep,
    facts: { best: [`the ${nameOf(best)}`], reason: [message_4] },
    garmentIds: [best.image_id],
    wish: wishFor(turn),
  };
}

/** "Is there anything I should throw out?" */
export const tellWhatGoes: Responder = (turn) => {
  const { user, text, now } = turn;
  const own = bestFirst(user, ownWith(user, now.wanted)).toReversed();
  const going = own.filter((garment) => !scoreOf(garment, user.profile).match).slice(0, named);
  const least = going.length ? going : own.slice(0, 1);
  if (!least.length) return { lines: toMeaning('declutter') };
  const isFull = own.length > named || mentions(text, [...closetWords.give, 'give away', 'let go']);
  const few = mentions(text, ['too many']) ? 'not_many' : 'all_needed';
  return {
    lines: chat.own[going.length ? 'goes' : isFull ? 'nothing_goes' : few],
    facts: { least: [namesOfAll(least)], all: [namesOfAll(own)] },
    garmentIds: least.map(({ image_id }) => image_id),
    wish: wishFor(turn),
  };
};

/** "Why not?", about what could go. Undefined if it suits the user. */
export function tellWhyNot(turn: Turn): Reply | undefined {
  const [garment] = turn.before[0]?.garmentIds ? garmentsShown(turn) : [];
  const verdict = garment && scoreOf(garment, turn.user.profile);
  if (!verdict || verdict.match) return undefined;
  return { lines: chat.own.why_not, facts: { item: [nameOf(garment)], reason: [verdict.message_4] }, garment };
}

/** "Do I need another coat, or do I have enough?" */
export function tellIfEnough(turn: Turn): Reply | undefined {
  const { user, now } = turn;
  const own = bestFirst(user, ownWith(user, now.wanted));
  if (!now.wanted.kind || !own.length) return undefined;
  return {
    lines: chat.own[own.length > 1 ? 'enough' : 'one_only'],
    facts: { all: [namesOfAll(own.slice(0, shown))] },
    garmentIds: own.map(({ image_id }) => image_id),
    wish: wishFor(turn),
  };
}

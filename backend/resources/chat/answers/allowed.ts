import chat from '../../../content/chat.json';
import { advise } from '../acts/advice';
import { bestOf } from '../clothes/offers';
import { flawOf, judgeColor as judgeColorFor } from '../clothes/ownColors';
import { topicOf } from '../reading/read';
import { listed, withOffer } from '../script';
import { mentions } from '../text/plainText';
import { choicesOf, thingsNamed } from '../topic';
import type { Reply, Responder, Turn } from '../turn';
import { isWelcome, lookStyleOf, nameTraits, noWish, type Wish } from '../wish/wish';
import { namesUnknown } from './conditions';
import { isNearFace } from './suitsUser';
import { isPointing, type ThingAsked, thingAsked, withThingNamed } from './thingAsked';
import { judgeAmount } from './tooMuch';
import { formalityOfOthers, isOfNeed, isOtherQuestion, judge, judgeBesideOthers, needs } from './verdicts';
import { chooseOne } from './whichOne';

/** Whether something is all right for an occasion or the weather. */

interface Asked extends ThingAsked {
  /** The line as it was typed, also with what it says of others. */
  text: string;
  /** What the user wants apart from the thing: who asks about jeans doesn't want them yet. */
  wish: Wish;
  occasion: Wish['occasion'];
  topic: string;
}
type Way = (turn: Turn, asked: Asked) => Reply | undefined;

/** "Is a blazer enough, or do I need a suit?" */
const choose: Way = (turn) => (mentions(turn.text, ['or']) && choicesOf(turn).length > 1 ? chooseOne(turn) : undefined);

/** "Is a white shirt boring?" */
const tellOfPlain: Way = (turn, { text }) =>
  mentions(text, ['boring', 'dull', 'too plain', 'too basic'])
    ? { lines: advise(turn, 'doubt', 'too plain').lines }
    : undefined;

/** "Is it weird if everyone else is in jeans?" is about all that the user wears. */
const compareWithOthers: Way = (turn, { text, thing, garment }) => {
  const others = formalityOfOthers(text);
  if (!others) return undefined;
  const { kind } = turn.now.wanted;
  return {
    lines: chat.judged[judgeBesideOthers(kind && garment, others)],
    facts: { things: [kind ? thing.name : 'that'] },
  };
};

/** "Only near your face, black is too cool for you": undefined if nothing speaks against the color. */
function flawOfColor({ user, now }: Turn, { thing, garment }: Asked) {
  const [color] = now.wanted.color ?? [];
  const isNear = !thing.traits.kind || !garment || isNearFace(garment);
  if (!color || !isNear || user.profile.color_type_id === null) return undefined;
  const { fits, shades } = judgeColorFor(user, color);
  if (fits !== 'badly') return undefined;
  return { color: [color], shades: [listed(shades, 'or')], flaw: [chat.color.flaws[flawOf(user, color)]] };
}

/** Nothing speaks against it, except perhaps its color. */
function agree(turn: Turn, asked: Asked, reply: Reply): Reply {
  const flaw = flawOfColor(turn, asked);
  const [{ text, ...line }, ...others] = reply.lines;
  return flaw
    ? {
        ...reply,
        lines: [{ text }, { ...line, text: chat.color.though }, ...others],
        facts: { ...reply.facts, ...flaw },
      }
    : reply;
}

/** "Is black all right for a wedding?" */
const judgeColor: Way = (turn, asked) => {
  const { occasion } = asked;
  const { kind, color } = turn.now.wanted;
  if (!color || kind || !occasion || isPointing(turn)) return undefined;
  const facts = { color, occasion: [occasion] };
  const isRight = isWelcome({ cut: 'dress/wrap', color: color[0] }, { ...noWish, occasion });
  return isRight
    ? agree(turn, asked, { lines: withOffer({ text: chat.color_welcome, offer: 'looks' }), facts })
    : { lines: chat.judged.color_clash, facts };
};

/** "Are sneakers all right?", wherever that is */
const tellOfThing: Way = (turn, { occasion, topic }) => {
  const { now, text, act } = turn;
  const { kind } = now.wanted;
  if (occasion || now.formality || now.season || isOtherQuestion(topic) || mentions(text, needs)) return undefined;
  const written = kind ? topicOf(nameTraits({ kind }, ''), act) : topic;
  return written && !isOfNeed(written) ? { lines: advise(turn, act, written).lines } : undefined;
};

function judgmentOn(turn: Turn, { thing, garment, topic, occasion, wish }: Asked) {
  const [color = ''] = thing.traits.color ?? [];
  return garment && judge({ ...turn, wish: { ...wish, occasion } }, topic, garment, color);
}

const judgeGarment: Way = (turn, asked) => {
  const judgment = judgmentOn(turn, asked);
  if (!judgment) return undefined;
  const { thing, occasion = '' } = asked;
  const facts = {
    things: [thing.name],
    color: thing.traits.color,
    occasion: [occasion],
    formality: [turn.now.formality ?? ''],
  };
  if (!['right', 'anywhere', 'among_friends'].includes(judgment)) return { lines: chat.judged[judgment], facts };
  // "is the blazer all right if I get a nosebleed?"
  const lines = namesUnknown(turn.text) ? chat.weighed.unknown : chat.judged[judgment];
  return agree(turn, asked, { lines, facts });
};

/** "Jeans, a white tee, and sneakers: all right for a parents' evening?" is answered for the one that isn't. */
const judgeAll: Way = (turn, asked) => {
  const { occasion, wish } = asked;
  const things = thingsNamed(turn).filter(({ traits }) => traits.kind);
  if (!occasion || things.length < 2) return undefined;
  const style = lookStyleOf({ ...wish, occasion });
  const all = things.map((thing) => ({ ...asked, thing, garment: bestOf(turn.user, thing.traits, style) }));
  const wrong = all.find((one) => judgmentOn(turn, one) !== 'right');
  const together = { ...things[0], name: listed(things.map(({ name }) => name)) };
  return judgeGarment(turn, wrong ?? { ...all[0], thing: together });
};

const ways = [choose, judgeAmount, tellOfPlain, compareWithOthers, judgeColor, tellOfThing, judgeAll, judgeGarment];

/** "Would that do for my accountant?" isn't about the wedding of before. */
const elsewhere = / (?:for|at|to|on) (?:an?|my|his|her|our|their) (?!bit |age )\S| for \S+ing /;

/** "Can I wear sneakers to a wedding?", "is that warm enough?" */
export const judgeForOccasion: Responder = (line) => {
  const turn = withThingNamed(line);
  const { now, kept, typed, text, act } = turn;
  const wish = { ...turn.wish, wanted: kept.wanted, unwanted: kept.unwanted };
  const occasion = now.occasion ?? (elsewhere.test(text) ? undefined : wish.occasion);
  const topic = topicOf(typed, act) ?? '';
  const asked = { ...thingAsked(turn), text: line.text, wish, occasion, topic };
  const found = ways.reduce<Reply | undefined>((reply, way) => reply ?? way(turn, asked), undefined);
  if (!found) return { garment: asked.known, ...advise({ ...turn, kept: wish }, act, topic || 'general') };
  const offer = asked.known ? wish : { ...wish, wanted: now.wanted };
  return { garment: asked.known, wish, offer, things: thingsNamed(turn), ...found };
};

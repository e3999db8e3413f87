import type { Garment } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { scoreOf } from '../../../items/score';
import type { User } from '../../../users';
import { advise } from '../acts/advice';
import { numbers } from '../clothes/capsule';
import { ownWith } from '../clothes/picks';
import { bestFirst, fromHeadToToe } from '../clothes/suitability';
import { type Thing, thingsIn } from '../clothes/things';
import { roles } from '../messages';
import { topicOf } from '../reading/read';
import { namesOfAll } from '../script';
import { mentions } from '../text/plainText';
import { topicsOf } from '../topic';
import type { Reply, Responder, Turn } from '../turn';
import { has, isEmpty, shadesOf, type Traits } from '../wish/wish';
import { ownLeft } from './partedWith';

/** Which of the user's own clothes can stay, and which can go. */

/** Stays or goes, by what suits the user. Undefined if that can't be told from what is known of the thing. */
function judge({ user, text }: Turn, thing: Thing): Reply | undefined {
  const [own] = bestFirst(user, ownWith(user, thing.traits));
  const [color] = thing.traits.color?.flatMap(shadesOf) ?? [];
  const garment: Garment | undefined = own ?? (color ? { cut: 't-shirt/crew', color } : undefined);
  const verdict = garment && scoreOf(garment, user.profile);
  if (!verdict || verdict.details.color === null) return undefined;
  const isWorn = !mentions(text, closetWords.never_worn);
  const staying = verdict.details.color ? 'keep' : 'off_color';
  return {
    lines: chat.own[!verdict.match ? 'let_go' : isWorn ? staying : 'unworn'],
    facts: { reason: [verdict.message_4] },
    garmentIds: own && [own.image_id],
    things: [thing],
  };
}

const named = 3;
const shownAtMost = 8;

/** "I have twelve": the closet in the app doesn't show all of them. */
const hasMore = (text: string, count: number) => text.split(' ').some((word) => numbers.indexOf(word) > count + 1);

const kindOf = ({ cut }: Garment) => cut.split('/')[0];

/** Of all clothes, also those go of which only the color doesn't suit the user. */
const isUnflattering = ({ profile }: User, garment: Garment, wanted: Traits) => {
  const { match, details } = scoreOf(garment, profile);
  const isNearFace = has(garment, { kind: ['near your face'] }) && !has(garment, { color: ['white'] }); // everybody needs a white shirt
  return !match || (isEmpty(wanted) && isNearFace && details.color === false);
};

/** "What could go?": what suits the user least, and then what comes next, but never the last of its kind. */
function tellWhatGoes(turn: Turn, wanted: Traits): Reply | undefined {
  const { user, text, before } = turn;
  const lines = [chat.own.goes, chat.own.goes_next, chat.own.nothing_goes].map(([{ text }]) => text[0]);
  const told = before.filter(({ line = '' }) => lines.includes(line)).flatMap(({ garmentIds }) => garmentIds);
  const own = bestFirst(user, ownLeft(turn, wanted)).toReversed();
  const isSpare = (one: Garment) => own.filter((other) => kindOf(other) === kindOf(one)).length > 1;
  const left = own.filter((one) => !told.includes(one.image_id) && isSpare(one));
  const going = left.filter((one) => isUnflattering(user, one, wanted));
  const least = (going.length ? going : left).slice(0, named);
  if (!least.length) return undefined;
  const isFew = !going.length && own.length <= named;
  if (isFew && hasMore(text, own.length)) return undefined;
  return {
    lines: chat.own[isFew ? 'few_stay' : going.length ? 'goes' : told.length ? 'goes_next' : 'nothing_goes'],
    facts: { least: [namesOfAll(least)] },
    garmentIds: least.map(({ image_id }) => image_id),
  };
}

/** "Do I own anything that doesn't suit me?" */
export function tellUnsuited(turn: Turn): Reply | undefined {
  const own = bestFirst(turn.user, ownLeft(turn, turn.now.wanted)).toReversed();
  const least = own.filter((one) => isUnflattering(turn.user, one, {})).slice(0, shownAtMost);
  if (!least.length) return tellWhatGoes(turn, turn.now.wanted);
  return {
    lines: chat.own.unsuited,
    facts: { least: [namesOfAll(least)] },
    garmentIds: least.map(({ image_id }) => image_id),
    wish: turn.kept,
  };
}

/** "What can I still wear?": all but what doesn't suit the user. */
function tellWhatStays(turn: Turn, wanted: Traits): Reply | undefined {
  const { user } = turn;
  const own = bestFirst(user, ownLeft(turn, wanted));
  const staying = own.filter((one) => scoreOf(one, user.profile).match);
  const going = own.filter((one) => !staying.includes(one));
  if (staying.length && !isEmpty(wanted))
    return {
      lines: chat.own.yes,
      facts: { all: [namesOfAll(staying)] },
      garmentIds: staying.map((one) => one.image_id),
    };
  if (!staying.length || !going.length) return tellWhatGoes(turn, wanted);
  return {
    lines: chat.own.stays,
    facts: { count: [`${staying.length}`], all: [`${own.length}`], least: [namesOfAll(going.slice(-named))] },
    garmentIds: fromHeadToToe(staying)
      .slice(0, shownAtMost)
      .map(({ image_id }) => image_id),
  };
}

/** What the line is about: a thing that it names, or "the yellow one" of those before. */
function thingMeant(turn: Turn): Thing | undefined {
  const named = thingsIn(turn.typed).find(({ traits }) => traits.kind);
  const [it] = topicsOf(turn)[0] ?? [];
  return named ?? (it && { ...it, traits: { ...it.traits, ...turn.now.wanted } });
}

const tellersOfAll: Partial<Record<string, typeof tellWhatGoes>> = {
  'what could go': tellWhatGoes,
  'how many to keep': tellWhatGoes,
  'which to keep': tellWhatStays,
};

export const declutter: Responder = (turn) => {
  const { typed, text, kept, before } = turn;
  const unsuited = mentions(text, closetWords.not_suited) && tellUnsuited(turn);
  if (unsuited) return unsuited;
  const topic = topicOf(typed, 'declutter') ?? '';
  const tellAll = tellersOfAll[topic];
  const thing = tellAll ? thingsIn(typed).at(0) : thingMeant(turn);
  // "what do I have in green?", then "which one can go?"
  const last = before.find(({ role }) => role === roles.user)?.things?.[0];
  const ofTalk = mentions(text, closetWords.same_kind) ? (last?.traits ?? kept.wanted) : {};
  const judged = tellAll
    ? tellAll(turn, thing?.traits ?? ofTalk)
    : topic === 'stays or goes' && thing && judge(turn, thing);
  const reply = judged || advise(turn);
  // "how many is too many?"
  const isRuleWanted = judged && topic === 'how many to keep' && judged.lines !== chat.own.few_stay;
  const lines = isRuleWanted ? [...judged.lines, ...advise(turn).lines] : reply.lines;
  return { things: thing && [thing], ...reply, lines, wish: kept };
};

import type { Garment } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import { isInSeason } from '../../../content/seasons';
import { isNeutral } from '../../../items/matching';
import { scoreOf } from '../../../items/score';
import { explainColor } from '../answers/colors';
import { tellWhetherTogether } from '../clothes/harmony';
import { bestOf } from '../clothes/offers';
import { objectionTo } from '../clothes/suitability';
import { type Thing, thingsIn } from '../clothes/things';
import { roles } from '../messages';
import { garmentSeen } from '../pointedAt';
import { topicOf } from '../reading/read';
import { listed, withOffer } from '../script';
import { outfitsShown } from '../shown';
import { mentions } from '../text/plainText';
import { thingsNamed, topicsOf } from '../topic';
import type { Reply, Responder, Turn } from '../turn';
import { has, nameTraits, shadesOf } from '../wish/wish';
import { advise } from './advice';

/** Why the stylist says or shows something. */

/** "Why?", "why that one?": the reason lies in what was said before. */
const open = [
  'just why',
  'why you show this',
  'why it s better',
  'why not',
  'why not that piece',
  'why not that color',
  'why those shoes',
  'why a bright color',
];

interface Asked {
  /** The written reason that it asks for; none if the reason lies in what was said before. */
  topic?: string;
  /** What the question is about: what it names, or else what the talk was about. */
  things: Thing[];
  isNamed: boolean;
  /** "Why not heels?" */
  isAgainst: boolean;
  /** What the line before asked for. */
  lastAct?: string;
}
type Way = (turn: Turn, asked: Asked) => Reply | undefined;

const refusing = ['why not', 'why no', 'why isnt', 'why arent', 'wrong', 'bad'];

function askedIn(turn: Turn): Asked {
  const known = thingsNamed(turn);
  const named = known.length ? known : thingsIn(turn.typed).filter(({ traits }) => traits.kind ?? traits.color);
  const topic = topicOf(turn.typed, 'reasons');
  return {
    topic: open.includes(topic ?? '') ? undefined : topic,
    things: named.length ? named : (topicsOf(turn)[0] ?? []),
    isNamed: named.length > 0,
    isAgainst: mentions(turn.text, refusing),
    lastAct: turn.before.find(({ act }) => act)?.act,
  };
}

const negative = '(?:isnt|arent|doesnt|dont|wont|wouldnt|cant|didnt) (?:it|that|they|those|these|the|i|he|she|people)';
const speakingAgainst =
  'too|hate|nobody|i have to|i need to|i never|with (?!it|them|that|this)\\S+|its (?!nice|lovely|cute|good|great|just|only)\\S+';
const objection = new RegExp(` why .*(?:[,?!.]| tho| though) .*(?:${negative}|${speakingAgainst}) `);

/** "Why a scarf, isn't that too much?" The user may well be right: then it's the other one, or goes without. */
const giveIn: Way = ({ user, text, wish, kept, before }, { things: [thing, other], isAgainst, lastAct }) => {
  if (!thing || !objection.test(text)) return undefined;
  const { traits, name, later = name } = thing;
  if (isAgainst || (lastAct === 'which' && other)) {
    const better = isAgainst ? thing : other;
    return { lines: chat.reasons.other_one, facts: { other: [nameTraits(better.traits, 'ones')] }, wish: kept };
  }
  const facts = { thing: [later] };
  const isWorn = outfitsShown(user, before).some(({ items }) => items.some((item) => has(item, traits)));
  if (!isWorn) return { lines: chat.reasons.granted, facts, wish: kept };
  const unwanted = [...kept.unwanted, traits.kind ? { kind: traits.kind } : traits];
  const lines = withOffer({ text: chat.reasons.without, offer: 'looks' });
  return { lines, facts, wish: kept, offer: { ...wish, wanted: {}, unwanted } };
};

/** "Why gold?" */
const tellOfMetal: Way = ({ kept }, { things }) =>
  things.some(({ traits: { color = [], material = [] } }) => /\b(?:gold|silver)\b/.test(`${color} ${material}`))
    ? { lines: chat.reasons.metal, things, wish: kept }
    : undefined;

/** The written reasons for what she has answered with a text. */
const topicAfter: Partial<Record<string, string>> = {
  care: 'why wash it like that',
  fit: 'why that size',
  beauty: 'why for your hair or face',
  'my colors': 'why your season',
  'my shape': 'why for my shape',
  'my style': 'why my style type',
  'how to wear': 'why tuck it in',
  body: 'why long or short',
};

/** What the stylist says of things that she wouldn't take. */
const { judged, own, suited, image } = chat;
const refusals = [
  ...[judged.clash, judged.hot, judged.cool, judged.wet, judged.not_enough, judged.too_relaxed],
  ...[own.goes, own.goes_next, own.let_go, suited.no_match, image.no_match],
].map(([{ text }]) => text[0]);
const hasRefused = ({ before }: Turn) => refusals.includes(before[0]?.line ?? '');

/** "Why no navy?", or "why?" after it was said whether a color suits the user */
const tellOfColor: Way = (turn, { things: [thing], isNamed }) => {
  const last = turn.before.find(({ role }) => role === roles.user);
  const isOfColor = isNamed || (last?.things?.length && ['my colors', 'suits me'].includes(last.act ?? ''));
  const { kind, color } = thing?.traits ?? {};
  const isOfShape = mentions(turn.text, Object.values(chatWords.body).flat()); // "why does black make you slimmer?"
  return color && !kind && isOfColor && !isOfShape ? explainColor(turn, color[0]) : undefined;
};

/** "Why wool?" */
const tellWritten: Way = (turn, { topic, isNamed, lastAct = '' }) => {
  if (isNamed && hasRefused(turn)) return undefined; // "why the jeans?" doesn't ask what's good about them
  const written = topic ?? (isNamed ? undefined : topicAfter[lastAct]);
  return written ? advise(turn, 'reasons', written) : undefined;
};

/** "Why?", after two things that go together or don't */
const tellOfPair: Way = ({ kept }, { things: [one, other], lastAct }) =>
  lastAct === 'together' && other ? { ...tellWhetherTogether(one, other), wish: kept } : undefined;

/** What speaks for a thing, or against it: the user's colors and style, the occasion, the weather, the price. */
const tellOfThing: Way = (turn, { things, isNamed, isAgainst }) => {
  const { user, kept } = turn;
  const { name, traits = {} } = things[0] ?? {};
  const { kind, color } = traits;
  const garment: Garment | undefined = kind
    ? (garmentSeen(turn, traits) ?? bestOf(user, traits))
    : color && { cut: 't-shirt/crew', color: shadesOf(color[0])[0] };
  if (!garment) return undefined;
  const isRefused = isAgainst || hasRefused(turn);
  const texts = chat.reasons[isRefused ? 'against' : 'because'];
  const { details } = scoreOf(garment, user.profile);
  const { occasion, season, most = 0 } = kept;
  const isWrong = objectionTo(user, garment, { wish: { ...kept, season: undefined }, beside: [] }) === 'occasion';
  const itsColor = things.length > 1 && !isNamed ? `the color of ${name}` : 'the color';
  const reasons = [
    color && details.color === !isRefused && `${kind ? itsColor : color[0]} ${texts.color}`,
    kind && occasion && isWrong === isRefused && `${texts.occasion} ${occasion}`,
    kind && season && isInSeason(garment, season) === !isRefused && texts.weather,
    kind && details.shape === !isRefused && texts.shape,
    kind && !isRefused && isNeutral(garment.color) && chat.reasons.because.neutral,
    'price' in garment && Number(garment.price) <= most && !isRefused && chat.reasons.because.price,
  ].filter((reason) => typeof reason === 'string');
  if (!reasons.length) return undefined;
  return { lines: [{ text: [`Because ${listed(reasons.slice(0, 3))}.`] }], things, wish: kept };
};

const ways = [giveIn, tellOfMetal, tellOfColor, tellWritten, tellOfPair, tellOfThing];

export const giveReasons: Responder = (turn) => {
  const asked = askedIn(turn);
  return ways.reduce<Reply | undefined>((reply, way) => reply ?? way(turn, asked), undefined) ?? advise(turn);
};

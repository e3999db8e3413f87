import { catalogItems, type Garment } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import content from '../../../content/conditions.json';
import { type Thing, thingOf, thingsIn } from '../clothes/things';
import { roles } from '../messages';
import { garmentsShown } from '../shown';
import { phrasesIn } from '../text/phrases';
import { mentions, plain } from '../text/plainText';
import { choicesOf, topicsOf } from '../topic';
import { type Reply, saidBefore, type Turn } from '../turn';
import { has, isStrict, kindNear, type Traits } from '../wish/wish';
import { judgeForUser } from './suitsUser';
import { questionOf, thingAsked, withThingNamed } from './thingAsked';

/**
 * What mud, a baby, or swollen feet make of a garment: "is silk ok? I'll be holding the baby", "heels on grass?"
 * content/conditions.json tells what garments are like, and which of that is good or bad in each condition.
 */

interface Quality {
  /** What only the user's words tell: the shops have no wedges. */
  words?: string[];
  traits: Traits[];
}
const qualities: Record<string, Quality> = content.qualities;

interface Condition {
  words: string[];
  /** What only sounds like it: a baby shower. */
  except?: string[];
  /** The reasons, by quality. */
  no: Partial<Record<string, string>>;
  yes: Partial<Record<string, string>>;
  advice: string;
}
const conditions: Condition[] = content.conditions;

interface Weighed {
  /** "Depends", if it's good for some garments of a kind and bad for others: heels on grass. */
  way: 'good' | 'bad' | 'depends';
  why: string;
  advice: string;
}

const conditionsIn = (text: string) =>
  conditions.filter(({ words, except = [] }) => mentions(text, words) && !mentions(text, except));

type Test = (quality: Quality) => boolean;
function weighBy(test: Test, { no, yes, advice }: Condition): Weighed | undefined {
  const find = (reasons: Condition['no']) => Object.entries(reasons).find(([name]) => test(qualities[name]))?.[1];
  const [against, inFavor] = [find(no), find(yes)];
  const why = against ?? inFavor;
  return why ? { way: against ? 'bad' : 'good', why, advice } : undefined;
}

/** All that the user can mean: the very garment, or else whatever the shops have of that kind. */
function garmentsLike({ traits: { color, ...traits } }: Thing): Garment[] {
  const sold = catalogItems.filter((item) => has(item, { ...traits, kind: traits.kind?.map(kindNear) }));
  return sold.map((garment) => ({ ...garment, color: color?.[0] ?? '' }));
}

function weigh(thing: Thing, condition: Condition, known?: Garment): Weighed | undefined {
  const name = plain(thing.name);
  const named = weighBy(({ words = [] }) => mentions(name, words), condition);
  if (named) return named;
  const [first, ...others] = (known ? [known] : garmentsLike(thing)).map((garment) =>
    weighBy(({ traits }) => traits.some((one) => has(garment, one)), condition),
  );
  const isSure = others.every((other) => other?.way === first?.way);
  return isSure ? first : { way: 'depends', why: '', advice: condition.advice };
}

const clause = / (?:if|when|while|because|since|in case|during|with (?:an?|my)) ([^,]+)/;

/** Whether a plain text names a condition that says nothing to the stylist: "if I get a nosebleed". */
export function namesUnknown(text: string): boolean {
  const [, said = ''] = clause.exec(text) ?? [];
  return said !== '' && phrasesIn(said).every(({ signs }) => !signs.length);
}

/** After "heels on grass?", so short a question is still about grass: "are my loafers better?" */
const short = 6;
function conditionsOf({ typed, said = '', now, before, act }: Turn): Condition[] {
  const named = conditionsIn(plain(`${said} ${typed}`));
  const isOfBefore = ['allowed', 'which'].includes(act) && !now.occasion && typed.split(' ').length <= short;
  return named.length || !isOfBefore ? named : conditionsIn(plain(saidBefore(before).slice(0, 2).join(' , ')));
}

const isWorn = ({ traits: { kind, material, shape } }: Thing) => (kind ?? material ?? shape) !== undefined;

/** What speaks against a thing counts more than what speaks for it. */
function weighAll(thing: Thing, all: readonly Condition[], known?: Garment): Weighed | undefined {
  const weighed = all.flatMap((condition) => weigh(thing, condition, known) ?? []);
  return weighed.find(({ way }) => way === 'bad') ?? weighed.find(({ way }) => way === 'depends') ?? weighed[0];
}

const factsOf = ({ name }: Thing, { why, advice }: Weighed) => ({ things: [name], why: [why], advice: [advice] });

/** "Boots or loafers? My feet swell", "which of these is best on a bike?" */
function chooseFor(turn: Turn, all: readonly Condition[]): Reply | undefined {
  const named = choicesOf(turn).filter(isWorn);
  const choices = named.length ? named : garmentsShown(turn).map(thingOf);
  const weighed = choices.flatMap((thing) => {
    const one = weighAll(thing, all);
    return one ? { thing, ...one } : [];
  });
  const best = ['good', 'depends', 'bad'].flatMap((way) => weighed.filter((one) => one.way === way))[0];
  if (choices.length < 2 || !best || weighed.every(({ way }) => way === 'good')) return undefined;
  const things = [best.thing, ...choices.filter((thing) => thing !== best.thing)];
  const way = { good: 'best', depends: 'depends', bad: 'none' } as const;
  return { lines: chat.weighed[way[best.way]], facts: factsOf(best.thing, best), things, wish: turn.kept };
}

function judgeFor(turn: Turn, all: readonly Condition[]): Reply | undefined {
  const asked = thingAsked(withThingNamed(turn));
  const isNamed = isWorn(asked.thing);
  // "no, I mean the baby will be sick on it"
  const thing = isNamed ? asked.thing : topicsOf(turn)[0]?.find(isWorn);
  const weighed = thing && weighAll(thing, all, isNamed ? asked.known : undefined);
  // whether it's right for a wedding is still to be judged
  if (!weighed || (weighed.way === 'good' && isStrict(turn.now))) return undefined;
  const { wanted, unwanted } = turn.kept;
  const wish = { ...turn.wish, wanted, unwanted };
  const facts = factsOf(thing, weighed);
  return { lines: chat.weighed[weighed.way], facts, garment: asked.known, things: [thing], wish, act: 'allowed' };
}

const judging = ['allowed', 'suits me', 'together', 'which'];
/** After such a question, these only add a condition: "it will be muddy". */
const adding = ['remark', 'circumstances', 'joke', 'complaint', 'no', 'bad day'];

const partsOfBody = Object.values(chatWords.body).flat();
const partsIn = (text: string) => partsOfBody.filter((part) => mentions(text, [part]));

/** "Does a roll neck work with broad shoulders?", then "and a V-neck?" */
function judgeForBody(turn: Turn, lastAct: string): Reply | undefined {
  const { act, text, typed, before } = turn;
  if (act === 'which' || !judging.includes(act) || !thingsIn(typed).some(isWorn)) return undefined;
  const [last = ''] = lastAct === 'suits me' ? saidBefore(before) : [];
  const parts = [text, plain(last)].map(partsIn).find(({ length }) => length);
  return parts && judgeForUser({ ...turn, text: `${text}, ${parts.join(' , ')} ` });
}

/** What the stylist thinks of a thing in the conditions that the user names; undefined if there are none that she knows. */
export function weighConditions(line: Turn): Reply | undefined {
  const last = line.before.find(({ role }) => role === roles.user)?.act ?? '';
  const isAdded = adding.includes(line.act) && ['allowed', 'which'].includes(last);
  if (!judging.includes(line.act) && !isAdded) return undefined;
  const turn = questionOf(line);
  const all = conditionsOf(turn);
  if (!all.length) return judgeForBody(turn, last);
  return (turn.act === 'which' ? chooseFor(turn, all) : undefined) ?? judgeFor(turn, all);
}

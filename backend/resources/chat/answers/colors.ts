import chat from '../../../content/chat.json';
import colorTexts from '../../../content/colorTexts.json';
import { colorTypes } from '../../../content/colorTypes';
import { advise } from '../acts/advice';
import {
  bestColorsFor,
  flawOf,
  judgeColor,
  neutralsFor,
  ownColorsIn,
  ownColorsLike,
  varietyFor,
  worstColors,
} from '../clothes/ownColors';
import { colorsIn, type Thing, thingOf } from '../clothes/things';
import { garmentMeant, isCounted } from '../pointedAt';
import { topicOf } from '../reading/read';
import { type Facts, type Line, listed, toMeaning } from '../script';
import { mentions } from '../text/plainText';
import { topicsOf } from '../topic';
import type { Reply, Responder, Turn } from '../turn';
import { kindIsIn, nameTraits } from '../wish/wish';

/** Which colors suit the user, and what their names mean. */

const texts = chat.color;
const toThing = (name: string): Thing => ({ name, traits: { color: [name] } });

/** "Is petrol mine?", "is the second one a good color for me?", "and that color?", or "which of the two is more mine?" */
function colorsAsked(turn: Turn): Thing[] {
  const named = colorsIn(turn.typed);
  if (named.length) return named.map(toThing);
  const pointedAt = isCounted(turn) ? garmentMeant(turn) : undefined;
  if (pointedAt) return [thingOf(pointedAt)];
  const [last = []] = topicsOf(turn);
  return last.length === 2 && mentions(turn.text, ['which', 'both', 'either', 'neither']) ? last : last.slice(0, 1);
}

function judgeOne(turn: Turn, name: string): { lines: Line[]; facts: Facts } {
  const { fits, shades } = judgeColor(turn.user, name);
  const facts = { color: [name], shades: [listed(shades, fits === 'badly' ? 'or' : 'and')] };
  const flaw = fits === 'well' ? {} : { flaw: [texts.flaws[flawOf(turn.user, name)]] };
  return { lines: [{ text: texts[fits] }], facts: { ...facts, ...flaw } };
}

/** "Does pink or purple suit me?" */
function judgeSeveral({ user }: Turn, names: readonly string[]): { lines: Line[]; facts: Facts } {
  const verdicts = names.map((name) => judgeColor(user, name));
  const [good, bad] = [true, false].map((isGood) =>
    verdicts.filter(({ fits }) => (fits !== 'badly') === isGood).map(({ name }) => name),
  );
  const way = !bad.length ? 'all' : good.length ? 'mixed' : 'none';
  const facts = {
    good: [listed(good)],
    bad: [listed(bad, good.length ? 'and' : 'nor')],
    shades: [listed(ownColorsLike(user, names[0]), 'or')],
    ...(bad.length && { flaw: [texts.flaws[flawOf(user, bad[0])]] }),
  };
  return { lines: [{ text: texts[way] }], facts };
}

const season = / an? (?:(\S+) )?(spring|summer|autumn|winter) (?!clothes|coat|wedding|day)/;

/** "My friend is a winter", "would it suit a soft summer?": another color type than the user's. */
function typeNamed({ user, text }: Turn): (typeof colorTypes)[number] | undefined {
  const [, word = '', name] = season.exec(text) ?? [];
  const named = colorTypes.filter(({ title }) => name && title.toLowerCase().endsWith(` ${name}`));
  const isOwn = named.some(({ id }) => id === user.profile.color_type_id);
  return isOwn ? undefined : (named.find(({ title }) => title.toLowerCase().startsWith(`${word} `)) ?? named[0]);
}

/** Whether another color type can wear that color. */
function judgeForType({ user, kept }: Turn, type: (typeof colorTypes)[number], name: string): Reply {
  const they = { ...user, profile: { ...user.profile, color_type_id: type.id } };
  const { fits, shades } = judgeColor(they, name);
  const facts = {
    type: [type.title],
    color: [name],
    shades: [listed(shades, fits === 'badly' ? 'or' : 'and')],
    flaw: [texts.flaws[flawOf(they, name)]],
  };
  return { lines: [{ text: texts[`${fits}_on_type`] }], facts, wish: kept };
}

/** Whether the colors that the line is about suit the user; undefined if it's about none. */
export function judgeColors(turn: Turn, things = colorsAsked(turn)): Reply | undefined {
  const names = things.flatMap(({ traits }) => traits.color?.[0] ?? []);
  if (!names.length || turn.user.profile.color_type_id === null) return undefined;
  const type = typeNamed(turn);
  if (type) return judgeForType(turn, type, names[0]);
  const verdict = names.length > 1 ? judgeSeveral(turn, names) : judgeOne(turn, names[0]);
  const color = names.flatMap((name) => judgeColor(turn.user, name).shades);
  return { ...verdict, things, wish: turn.kept, offer: { ...turn.kept, wanted: { color } } }; // "then show me some"
}

function tellWorst({ user, kept }: Turn): Reply {
  const worst = worstColors(user);
  const facts = { worst: [listed(worst)], flaw: [texts.flaws[flawOf(user, worst[0])]] };
  return { lines: [{ text: texts.worst }], facts, things: worst.map(toThing), wish: kept };
}

/** "The whole list", "what else besides petrol?" */
function tellAll({ user, typed, kept }: Turn): Reply {
  const isNew = (name: string) => !colorsIn(typed).includes(name);
  const facts = {
    variety: [listed(varietyFor(user).filter(isNew))],
    neutrals: [listed(neutralsFor(user).filter(isNew))],
  };
  return { lines: [{ text: texts.whole_list }], facts, wish: kept };
}

/** "Can I wear pastels?" */
function judgeTone({ user, now, kept }: Turn): Reply | undefined {
  if (!now.tone) return undefined;
  const shades = ownColorsIn(user, now.tone);
  const facts = { tone: [now.tone.replace('-colored', '')], shades: [listed(shades)] };
  return { lines: [{ text: shades.length ? texts.toned : texts.not_toned }], facts, wish: kept };
}

const metals = ['gold', 'silver'];

/** "Gold or silver?", "would silver earrings suit me?" */
export function tellMetal(turn: Turn): Reply | undefined {
  const { now, wish, kept } = turn;
  const { kind = [], material = [] } = now.wanted;
  const isJewelry = kind.every((name) => name === 'jewelry' || kindIsIn(name, 'jewelry'));
  if (!isJewelry || !material.some((name) => metals.includes(name))) return undefined;
  const wanted = { kind: kind.length ? kind : ['jewelry'] };
  return { lines: toMeaning('metal'), wish: kept, things: topicsOf(turn)[0], offer: { ...wish, wanted } };
}

/** "Which color for my new coat?" */
function tellBest({ user, now, kept }: Turn): Reply {
  const { kind } = now.wanted;
  if (!kind) return { lines: toMeaning('my colors'), wish: kept };
  const facts = { things: [nameTraits({ kind }, '')], shades: [listed(bestColorsFor(user, { kind }), 'or')] };
  return { lines: [{ text: texts.kind }], facts, wish: kept, offer: now };
}

/** "Ochre makes me look ill": nobody sees that better than the user. */
function leaveOut({ user, typed, kept }: Turn): Reply | undefined {
  const [color] = colorsIn(typed);
  if (!color) return undefined;
  const variety = varietyFor(user)
    .filter((name) => name !== color)
    .slice(0, 5);
  return {
    lines: [{ text: texts.left_out }],
    facts: { color: [color], variety: [listed(variety)] },
    wish: { ...kept, unwanted: [...kept.unwanted, { color: [color] }] },
  };
}

/** What depends on the user's palette. To all else that is asked about colors, there are written answers. */
const ways: Partial<Record<string, (turn: Turn) => Reply | undefined>> = {
  'best colors': tellBest,
  'worst colors': tellWorst,
  'the whole list': tellAll,
  'a certain color': (turn) => judgeColors(turn),
  'a kind of color': judgeTone,
  neutrals: ({ user, kept }) => ({
    lines: [{ text: texts.neutrals }],
    facts: { neutrals: [listed(neutralsFor(user))] },
    wish: kept,
  }),
  'not that color': leaveOut,
  'names of colors': (turn) => nameColors(turn),
  'only these colors': ({ user, kept }) => ({
    lines: [{ text: texts.variety }],
    facts: { variety: [listed(varietyFor(user).slice(0, 5))] },
    wish: kept,
  }),
};

/** "Which colors suit me?", "which red is mine?", "so no orange?", "I'm no autumn" */
export const tellColors: Responder = (turn) => {
  const { user, act, kept } = turn;
  const topic = topicOf(turn.typed, act) ?? 'best colors';
  const isKnown = user.profile.color_type_id !== null;
  const told = tellMetal(turn) ?? (isKnown ? ways[topic]?.(turn) : undefined);
  return told ?? (ways[topic] ? { lines: toMeaning('my colors'), wish: kept } : advise(turn, act, topic));
};

/** Why a color suits the user, or doesn't. */
export function explainColor({ user, kept }: Turn, name: string): Reply | undefined {
  if (user.profile.color_type_id === null) return undefined;
  const reason = judgeColor(user, name).fits === 'well' ? 'fits' : flawOf(user, name);
  return { lines: [{ text: texts.why[reason] }], facts: { color: [name] }, things: [toThing(name)], wish: kept };
}

const meanings: Partial<Record<string, string>> = colorTexts;
/** "Is petrol blue or green?" asks for petrol. */
const plainColors = ['black', 'white', 'gray', 'brown', 'beige', 'red', 'orange', 'yellow', 'green', 'blue'].concat([
  'purple',
  'pink',
]);

/** "What is mauve?", "is petrol blue or green?", "rust or brick, what's the difference?" */
export function nameColors({ typed, kept }: Turn): Reply | undefined {
  const named = colorsIn(typed);
  const asked = named.filter((name) => !plainColors.includes(name));
  const names = asked.length ? asked : named;
  if (!names.length) return undefined;
  const facts = { names: [listed(names.map((name) => `${name} is ${meanings[name]}`))] };
  return { lines: [{ text: texts.named }], facts, things: names.map(toThing), wish: kept };
}

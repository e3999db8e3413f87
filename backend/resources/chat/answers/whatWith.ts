import { roleOf } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import { findOwn } from '../closet/ownClothes';
import { ownBeside, showOwnWith } from '../closet/ownMatches';
import { areOwnWanted } from '../closet/ownOnly';
import { colorsWith } from '../clothes/harmony';
import { offeredTo } from '../clothes/offers';
import { garmentNamed, type Talk } from '../clothes/picks';
import { fromHeadToToe, isSamePlace } from '../clothes/suitability';
import { shadeOf, type Thing, thingWith, tipFor } from '../clothes/things';
import { inDialogue, itemLines, listed, namesOfAll, toMeaning, withText } from '../script';
import { mentions } from '../text/plainText';
import { choicesOf, thingsNamed, topicsOf } from '../topic';
import type { Reply, Responder, Turn } from '../turn';
import { has, isEmpty, kindIsIn, nameTraits, type Traits, withoutRefused } from '../wish/wish';
import { showItems } from './wanted';
import { chooseOne } from './whichOne';

/** What is worn with a garment, and in which colors. */

const onTop = / (?:on top|over (?:it|that|this|them|the|my)) /;
const underneath = / (?:under|underneath|beneath) /;

/** "Which blouse or sweater goes with it?" can be either, but "a blouse or a sweater?" is a choice. */
const anyOf = / (?:which|what) \S+ or /;

/** "What do I wear on top?": over trousers and shoes it's a top, over anything else something warmer. */
export function layerIn({ user, text }: Turn, worn: readonly Thing[] = []): Thing | undefined {
  const isOver = onTop.test(text);
  if (!isOver && !underneath.test(text)) return undefined;
  const garments = worn.flatMap(({ traits }) => garmentNamed(user, traits) ?? []);
  const roles = garments.map(roleOf);
  const isBare = roles.length > 0 && !roles.some((role) => role && ['top', 'dress', 'outer'].includes(role));
  return thingWith({ kind: [isOver && !isBare ? 'outerwear' : 'top'] });
}

/** Nobody chooses a coat by the earrings, if the talk was about a skirt, too. */
const isExtra = ({ traits: { kind = [] } }: Thing) =>
  ['accessories', 'bag'].some((place) => kind.length > 0 && (kind[0] === place || kindIsIn(kind[0], place)));

/** What the user asks for: nothing certain in "what goes with it?" */
function kindAsked(turn: Turn, areColors: boolean): Thing | undefined {
  const { wanted } = turn.now;
  const named = thingsNamed(turn);
  const [lastTopic] = topicsOf(turn);
  const asked =
    wanted.kind && anyOf.test(turn.text)
      ? thingWith(wanted)
      : named.findLast(({ isBeside, traits }) => !isBeside && traits.kind);
  if (areColors) return asked ?? lastTopic?.at(-1);
  if (wanted.kind && asked) return asked;
  return layerIn(turn, named.some(({ traits }) => traits.kind) ? named : lastTopic) ?? asked; // "on top" names no top
}

/** What it has to go with: something that the message names, or else what the talk is about. */
function companyFor(turn: Turn, asked?: Thing): Thing | undefined {
  const named = thingsNamed(turn);
  const inTalk = topicsOf(turn).flat();
  const garmentAsked = asked && garmentNamed(turn.user, asked.traits);
  const isWornWithIt = ({ traits }: Thing) => {
    const garment = garmentNamed(turn.user, traits);
    return garment && !(garmentAsked && isSamePlace(garment, garmentAsked));
  };
  const isAsked = ({ traits: { kind = [] } }: Thing) =>
    kind.length > 0 && kind.every((name) => asked?.traits.kind?.includes(name));
  return (
    named.find(({ isBeside }) => isBeside) ??
    named.find((thing) => !isAsked(thing) && (thing.traits.kind ? isWornWithIt(thing) : thing.traits.color)) ??
    inTalk.find((thing) => !isExtra(thing) && isWornWithIt(thing)) ??
    inTalk.find(isWornWithIt)
  );
}

/** "Which trousers go with orange?" */
function suggestColors({ user, wish }: Turn, main: Thing, kind?: string[]): Reply {
  const wanted = { ...(kind && { kind }) };
  const colors = colorsWith(user, shadeOf(main), { ...wish, wanted });
  return {
    lines: kind ? withText(itemLines, chat.choice.colors) : [{ text: chat.choice.colors }],
    facts: { colors: [listed(colors, 'or')], other: [main.name] },
    wish: { ...wish, wanted: { ...wanted, color: colors } },
    things: [main, ...(kind ? [thingWith(wanted)] : [])],
  };
}

/** Shows what goes with a garment: what is asked for, or else anything. The user's own clothes come first. */
function suggestClothes(
  turn: Turn,
  garment: NonNullable<Talk['garment']>,
  main: Thing,
  asked: Thing | undefined,
  areColors: boolean,
): Reply {
  const { user, wish } = turn;
  const kind = asked?.traits.kind;
  const tip = asked && tipFor({ kind });
  if (kind && !offeredTo(user).some((item) => has(item, { kind }))) {
    const lines = tip ? [{ text: [tip] }] : chat.wishes.none;
    return { lines, facts: { asked: [nameTraits({ kind }, '')] }, garment, things: [main, asked] };
  }
  const colors = colorsWith(user, shadeOf(main), { ...wish, wanted: kind ? { kind } : {} });
  const company = asked && { ...asked.traits, ...(areColors && { color: colors }) };
  const own = ownBeside(turn, company ?? {}, garment);
  const things = asked ? [main, asked] : [main];
  if (!areColors && (wish.isOwn || (areOwnWanted(turn) && own.length)))
    return { ...showOwnWith(turn, garment, company ?? {}), things };
  const best = (company ? own : fromHeadToToe(own)).slice(0, 3);
  const facts = {
    things: [asked?.name ?? ''],
    other: [main.name],
    colors: [listed(colors, 'or')],
    own: [namesOfAll(best)],
    tip: [tip ?? ''],
  };
  const lines = inDialogue('item_advice', 'goes_with')!;
  const ofShops = company && chat.choice.company;
  const text = areColors ? chat.choice.colors : best.length ? chat.choice.own_first : ofShops;
  return {
    lines: text ? withText(lines, text) : lines,
    facts,
    garment,
    company,
    things,
    wish: { ...wish, wanted: company ?? {} },
    ...(!areColors && best.length && { garmentIds: best.map(({ image_id }) => image_id) }),
  };
}

/** Others of a kind, from where the user wants them. */
const showKind = (turn: Turn, wanted: Traits) =>
  areOwnWanted(turn)
    ? findOwn({ ...turn, now: { ...turn.now, wanted } })
    : showItems({ ...turn, wish: { ...turn.wish, wanted } });

/** "What shoes go with the green dress?", "and which bag?", "what do I wear with it?" */
export const suggestWith: Responder = (turn) => {
  const { user, text, now } = turn;
  if (choicesOf(turn).length > 1 && mentions(text, ['or']) && !anyOf.test(text)) return chooseOne(turn); // "a sweater or a shirt?"
  const areSeveral = turn.isBesideIt && isEmpty(turn.beside) && (now.wanted.kind ?? []).length > 1;
  if (areSeveral) return showItems(turn); // "shoes and a bag for it"
  const areColors = mentions(text, ['color', 'shade']);
  const asked = kindAsked(turn, areColors);
  const main = companyFor(turn, asked);
  const kind = asked?.traits.kind;
  const [refused] = now.unwanted;
  // "what do I wear instead of the white shirt?" wants other shirts, and "instead of heels?" other shoes
  if (!kind && refused?.kind) return showKind(turn, withoutRefused({ kind: refused.kind }, refused));
  const garment = main && garmentNamed(user, main.traits);
  if (garment) return suggestClothes(turn, garment, main, asked, areColors);
  if (main?.traits.color) return suggestColors(turn, main, kind);
  return kind ? showKind(turn, asked!.traits) : { lines: toMeaning('which kind') };
};

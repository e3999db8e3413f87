import { roleOf } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import { ownBeside, showOwnWith } from '../closet/ownMatches';
import { colorsWith } from '../clothes/harmony';
import { offeredTo } from '../clothes/offers';
import { garmentNamed, type Talk } from '../clothes/picks';
import { fromHeadToToe, isSamePlace } from '../clothes/suitability';
import { shadeOf, type Thing, thingWith, tipFor } from '../clothes/things';
import { inDialogue, itemLines, listed, namesOfAll, toMeaning, withText } from '../script';
import { areOwnShown } from '../shown';
import { mentions } from '../text/plainText';
import { choicesOf, thingsNamed, topicsOf } from '../topic';
import type { Reply, Responder, Turn } from '../turn';
import { has, nameTraits, withoutRefused } from '../wish/wish';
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

/** What the user asks for, and what it has to go with: both can be missing in "which color?", or "and a bag?". */
function meantBy(turn: Turn, areColors: boolean): { asked?: Thing; main?: Thing } {
  const named = thingsNamed(turn);
  const topics = topicsOf(turn);
  const { wanted } = turn.now;
  const namedKind =
    wanted.kind && anyOf.test(turn.text)
      ? thingWith(wanted)
      : named.findLast(({ isBeside, traits }) => !isBeside && traits.kind);
  const isNamed = areColors || (wanted.kind && namedKind);
  const worn = named.some(({ traits }) => traits.kind) ? named : topics[0];
  const layer = isNamed ? undefined : layerIn(turn, worn); // "on top" names no top
  const asked = layer ?? namedKind ?? (areColors ? topics[0]?.at(-1) : undefined);
  const garmentAsked = asked && garmentNamed(turn.user, asked.traits);
  const isWornWithIt = ({ traits }: Thing) => {
    const garment = garmentNamed(turn.user, traits);
    return garment && !(garmentAsked && isSamePlace(garment, garmentAsked));
  };
  const beside = named.find(({ isBeside }) => isBeside);
  const main =
    beside ??
    named.find((thing) => thing !== asked && (thing.traits.kind ? isWornWithIt(thing) : thing.traits.color)) ??
    topics.flat().find(isWornWithIt);
  return { asked, main };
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
  const { user, now, wish } = turn;
  const kind = asked?.traits.kind;
  const isSold = !kind || offeredTo(user).some((item) => has(item, { kind }));
  const colors = colorsWith(user, shadeOf(main), { ...wish, wanted: kind && isSold ? { kind } : {} });
  const company = asked && { ...now.wanted, ...asked.traits, ...(areColors && { color: colors }) };
  const own = ownBeside(turn, company ?? {}, garment);
  const best = (company ? own : fromHeadToToe(own)).slice(0, 3);
  const tip = asked && tipFor({ kind });
  const facts = {
    things: [asked?.name ?? ''],
    other: [main.name],
    colors: [listed(colors, 'or')],
    own: [namesOfAll(best)],
    tip: [tip ?? ''],
  };
  const next = {
    facts,
    garment,
    company,
    things: asked ? [main, asked] : [main],
    wish: { ...wish, wanted: company ?? {} },
  };
  if (!isSold) {
    const lines = tip ? [{ text: [tip] }] : areColors ? [{ text: chat.choice.colors }] : chat.wishes.none;
    return { ...next, lines, facts: { ...facts, asked: [nameTraits({ kind }, '')] }, company: undefined };
  }
  const lines = inDialogue('item_advice', 'goes_with')!;
  if (areColors && colors.length) return { ...next, lines: withText(lines, chat.choice.colors) };
  if (areOwnShown(user, turn.before) && own.length)
    return { ...showOwnWith(turn, garment, company ?? {}), things: next.things };
  if (!best.length) return { ...next, lines: company ? withText(lines, chat.choice.company) : lines };
  return {
    ...next,
    lines: withText(lines, chat.choice.own_first),
    garmentIds: best.map(({ image_id }) => image_id),
  };
}

/** "What shoes go with the green dress?", "and which bag?", "what do I wear with it?" */
export const suggestWith: Responder = (turn) => {
  const { user, text, now, wish } = turn;
  if (choicesOf(turn).length > 1 && mentions(text, ['or']) && !anyOf.test(text)) return chooseOne(turn); // "a sweater or a shirt?"
  const areColors = mentions(text, ['color', 'shade']);
  const { asked, main } = meantBy(turn, areColors);
  const kind = asked?.traits.kind;
  const [refused] = now.unwanted;
  // "what do I wear instead of the white shirt?" wants other shirts, and "instead of heels?" other shoes
  if (!kind && refused?.kind)
    return showItems({ ...turn, wish: { ...wish, wanted: withoutRefused({ kind: refused.kind }, refused) } });
  const garment = main && garmentNamed(user, main.traits);
  if (garment) return suggestClothes(turn, garment, main, asked, areColors);
  if (main?.traits.color) return suggestColors(turn, main, kind);
  return kind ? showItems({ ...turn, wish: { ...wish, wanted: asked!.traits } }) : { lines: toMeaning('which kind') };
};

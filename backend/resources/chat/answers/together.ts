import chat from '../../../content/chat.json';
import { verdictFor } from '../../../items/score';
import { areInOnePlace, relationOf, tellWhetherTogether } from '../clothes/harmony';
import { bestOf } from '../clothes/offers';
import { garmentNamed } from '../clothes/picks';
import { type Thing } from '../clothes/things';
import { garmentSeen } from '../pointedAt';
import { listed, nameOf, toColor, toGarment, toMeaning, withText } from '../script';
import { mentions } from '../text/plainText';
import { garmentsKnown, thingsNamed, topicsOf } from '../topic';
import type { Reply, Responder, Turn } from '../turn';
import { kindIsIn } from '../wish/wish';

/** Opinions on garments and colors: what goes together, and what suits the user. */

const isBad = ([one, other]: Thing[]) => ['apart', 'prints', 'rare', 'same', 'neck'].includes(relationOf(one, other));

/** "With brown shoes?" names something that we don't know if nothing is found in it. */
const unknown = / (?:with|and|in|over|under) (?!it |that |this |them |those |these |all )\S/;

/** All that the user asks about: what the message names, and what the talk is about if that's meant, too. */
function thingsAsked(turn: Turn): Thing[] {
  const named = thingsNamed(turn);
  if (named.length > 1 && !turn.isBesideIt) return named;
  const topics = topicsOf(turn).flat();
  const withIt = (known: Thing[]) => {
    const others = topics.filter((thing) =>
      known.every((one) => thing.name !== one.name && !areInOnePlace(thing, one)),
    );
    const it = (known[0]?.traits.kind && others.find(({ traits }) => traits.kind)) || others[0];
    return it ? [it, ...known] : known;
  };
  return named.length || unknown.test(turn.text) ? withIt(named) : withIt(withIt([]));
}

/** "Does navy go with black?", "and the boots?" */
export const judgeTogether: Responder = (turn) => {
  const { user, wish, kept } = turn;
  const all = thingsAsked(turn);
  const pairs = all.flatMap((one, n) => all.slice(n + 1).map((other) => [one, other]));
  const bad = pairs.find(isBad);
  const [one, other] = bad ?? all;
  if (!one || (!other && !topicsOf(turn).length)) return { lines: [{ text: chat.pairs.unknown }], wish: kept };
  const asked = thingsNamed(turn).find(({ isBeside }) => !isBeside)?.traits;
  const next = {
    things: all,
    garment: garmentSeen(turn, one.traits) ?? garmentNamed(user, one.traits),
    wish: kept,
    ...(asked?.kind && { offer: { ...wish, wanted: asked } }), // "then show me some"
  };
  if (!other) return { lines: [{ text: chat.pairs.new }], facts: { other: [one.name] }, ...next };
  return all.length > 2 && !bad
    ? { lines: [{ text: chat.pairs.all }], facts: { things: [listed(all.map(({ name }) => name))] }, ...next }
    : { ...tellWhetherTogether(one, other), ...next };
};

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

/** "What are my colors? I wear so much gray" asks for all of them. */
const all = / (?:what|which) (?:(?:is|are|would be|were) )?(?:my |the )?(?:\S+ )?color /;

/** "Which red is mine?", "so no orange?", "my hair has gone gray" */
export const tellColors: Responder = (turn) => {
  const { user, text, now, kept } = turn;
  const color = [now.wanted, ...now.unwanted].flatMap((traits) => traits.color ?? []);
  const ofAll = { lines: toMeaning('my colors', text), wish: kept };
  return tellMetal(turn) ?? { ...ofAll, ...(color.length > 0 && !all.test(text) && toColor(user, color)) };
};

/** "Does red suit me?", "could I pull off a hat?" */
export const judgeForUser: Responder = (turn) => {
  const { user, text, wish, kept } = turn;
  const metal = tellMetal(turn);
  if (metal) return metal;
  const [named] = thingsNamed(turn).filter(({ traits }) => traits.kind ?? traits.color);
  const thing = named ?? topicsOf(turn)[0]?.[0];
  if (!thing) return { lines: toMeaning('opinion') };
  if (mentions(text, ['old', 'young', 'age']))
    return { lines: chat.suited.any_age, facts: { things: [thing.name] }, wish: kept };
  const { kind, color } = thing.traits;
  const [known] = named ? garmentsKnown(turn) : [];
  const garment = known ?? (kind && bestOf(user, { kind, ...(color && { color }) }));
  if (color && !garment) return { lines: toMeaning('my colors'), ...toColor(user, color) };
  const verdict = garment && verdictFor(user, garment);
  if (!verdict) return { lines: chat.suited.unsold, facts: { things: [thing.name] } };
  const facts = { things: [thing.name], reason: [verdict.message_4], item: [nameOf(garment)] };
  const seen = toGarment(verdict.match);
  if (!named || known) return { lines: verdict.match ? withText(seen, chat.suited.seen) : seen, facts, garment };
  const lines = chat.suited[verdict.match ? 'match' : 'no_match'];
  return { lines, facts, garment, wish: kept, offer: { ...wish, wanted: thing.traits } };
};

import chat from '../../../content/chat.json';
import { areInOnePlace, relationOf, tellWhetherTogether } from '../clothes/harmony';
import { isOwn } from '../clothes/ownColors';
import { garmentNamed } from '../clothes/picks';
import { shadeOf, type Thing } from '../clothes/things';
import { garmentSeen } from '../pointedAt';
import { listed } from '../script';
import { thingsNamed, topicsOf } from '../topic';
import type { Responder, Turn } from '../turn';
import { judgeAmount } from './tooMuch';

/** Opinions on garments and colors: what goes together, and what suits the user. */

const isBad = ([one, other]: Thing[]) => ['apart', 'prints', 'rare', 'same', 'neck'].includes(relationOf(one, other));

/** All that the user asks about: what the message names, and what the talk is about if that's meant, too. */
function thingsAsked(turn: Turn): Thing[] {
  const named = thingsNamed(turn);
  if (named.length > 1 && !turn.isBesideIt) return named;
  const inTalk = topicsOf(turn).flat();
  const withIt = (known: Thing[]) => {
    const others = inTalk.filter((thing) =>
      known.every((one) => thing.name !== one.name && !areInOnePlace(thing, one)),
    );
    const it = others.find(({ traits }) => traits.kind) ?? others[0];
    return it ? [it, ...known] : known;
  };
  return named.length ? withIt(named) : withIt(withIt([]));
}

const ofOwn = { lines: [{ text: chat.pairs.own }] };

const judgePair: Responder = (turn) => {
  const { user, wish, kept } = turn;
  const all = thingsAsked(turn);
  const pairs = all.flatMap((one, n) => all.slice(n + 1).map((other) => [one, other]));
  const areOwn = (pair: Thing[]) =>
    relationOf(pair[0], pair[1]) === 'apart' && pair.every((thing) => isOwn(user, shadeOf(thing) ?? ''));
  const bad = pairs.find((pair) => isBad(pair) && !areOwn(pair));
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
    : { ...tellWhetherTogether(one, other), ...(!bad && areOwn([one, other]) && ofOwn), ...next };
};

/** "Does navy go with black?", "and the boots?", "isn't that too much brown?" */
export const judgeTogether: Responder = (turn) => judgeAmount(turn) ?? judgePair(turn);

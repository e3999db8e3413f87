import { type Garment, roleOf } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import { verdictFor } from '../../../items/score';
import { bestOf } from '../clothes/offers';
import { ownWith } from '../clothes/picks';
import { areInOnePlace, tellWhetherTogether, thingNamed, thingOf, thingsIn } from '../clothes/things';
import { nameOf, toColor, toGarment, toMeaning } from '../script';
import { garmentMeant, garmentsOfTalk, garmentsShown } from '../shown';
import { mentions, plain } from '../text/plainText';
import { type Responder, saidBefore, type Turn } from '../turn';
import { describe, noWish, type Traits } from '../wish/wish';
import { chooseNamed } from './whichOne';

/** Opinions on garments and colors: what goes together, and what suits the user. */

/** A garment as the user names it, or the user's own: "my coat". */
function thingMeant({ user, text }: Turn, named: Traits) {
  const [own] = named.kind && mentions(text, ['my']) && !mentions(text, chatWords.people) ? ownWith(user, named) : [];
  return own ? thingOf(own) : thingNamed(named);
}

/** "Do navy and black go together?", or "would that go with my boots?" */
export const judgePair: Responder = (turn) => {
  const { text, now, wish, kept } = turn;
  const chosen = chooseNamed(turn);
  if (chosen) return chosen;
  const [one, other] = thingsIn(text).map((named) => thingMeant(turn, named));
  const shown = garmentMeant(turn);
  // "do white sneakers go with everything?"
  const { tip } = (other ? undefined : (one ?? (shown && thingOf(shown)))) ?? {};
  if (tip && mentions(text, ['everything', 'anything', 'all'])) return { lines: [{ text: [tip] }] };
  const isBeside = (garment: Garment) =>
    roleOf(garment) !== undefined && (!one || !areInOnePlace(one, thingOf(garment)));
  const beside = shown && isBeside(shown) ? shown : garmentsOfTalk(turn).find(isBeside);
  // "I have a silk scarf", "does it suit my coat?"
  const [told] = saidBefore(turn.before)
    .slice(0, 3)
    .flatMap((said) => thingsIn(plain(said).replace(/ (?:with|suit|match) my [^,]+/, ' ')))
    .map(thingNamed);
  const it = beside ? thingOf(beside) : told;
  const pair = other ? [one, other] : one && it ? [it, one] : undefined;
  const [named] = thingsIn(text);
  const own = named?.kind && mentions(text, ['my']) ? ownWith(turn.user, named)[0] : undefined;
  return {
    garment: beside ?? (other ? own : undefined), // "and which bag?"
    ...(pair ? tellWhetherTogether(pair[0], pair[1]) : { lines: [{ text: chat.pairs.unknown }] }),
    wish: now.wanted.kind ? { ...wish, wanted: { kind: now.wanted.kind.slice(0, 1) } } : kept, // "then show me some"
  };
};

/** "Does red suit me?", "could I pull off a hat?" */
export const judgeForUser: Responder = (turn) => {
  const { user, now } = turn;
  const { kind, color } = now.wanted;
  const isOfColor = !kind || `${kind}` === 'near your face';
  if (color && isOfColor) return toColor(user, color) ?? { lines: toMeaning('my colors') };
  const garment = kind ? bestOf(user, { kind, ...(color && { color }) }) : garmentsShown(turn)[0];
  const verdict = garment && verdictFor(user, garment);
  if (!verdict) return { lines: toMeaning('opinion') };
  const facts = { things: [describe({ ...noWish, wanted: now.wanted })], reason: [verdict.message_4] };
  if (!kind) return { lines: toGarment(verdict.match), facts, garment };
  const lines = chat.suited[verdict.match ? 'match' : 'no_match'];
  return { lines, facts: { ...facts, item: [nameOf(garment)] }, garment, wish: { ...turn.wish, wanted: now.wanted } };
};

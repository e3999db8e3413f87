import chat from '../../../content/chat.json';
import { alike, answerFromBook } from '../acts/book';
import { fitOf } from '../clothes/harmony';
import { bestOf, isFitting, preferably, scoreFor } from '../clothes/offers';
import { judgeColor } from '../clothes/ownColors';
import { type Thing, thingOf } from '../clothes/things';
import { garmentMeant, garmentSeen } from '../pointedAt';
import { nameOf } from '../script';
import { garmentsShown, outfitsShown } from '../shown';
import { choicesOf, garmentsKnown, thingsNamed } from '../topic';
import type { Reply, Responder, Turn } from '../turn';
import { clothes, has, type Wish } from '../wish/wish';
import { judgeColors, tellMetal } from './colors';
import { compare, idsOf, placesNamed } from './comparisons';
import { showItems } from './wanted';

/** Which of several things the stylist would take. */

const ranks = ['badly', 'partly', 'well'];
const rankOf = ({ traits: { color } }: Thing, { user }: Turn) =>
  color ? ranks.indexOf(judgeColor(user, color[0]).fits) : 0;

/** How well it suits the user, and above all the occasion. */
function worthOf(thing: Thing, turn: Turn) {
  const { user, wish } = turn;
  const { traits } = thing;
  const garment = traits.kind && bestOf(user, traits);
  const isRight = garment && isFitting(user, { ...wish, wanted: traits });
  return 20 * rankOf(thing, turn) + (garment ? scoreFor(user, garment) : 0) + (isRight ? 100 : 0);
}

/** In what the best one differs from the others. */
function reasonFor(best: Thing, others: readonly Thing[], { occasion }: Wish) {
  const differs = (trait: 'kind' | 'color') =>
    others.some(({ traits }) => traits[trait] && `${traits[trait]}` !== `${best.traits[trait]}`);
  if (differs('kind')) return occasion ? 'occasion' : 'kind';
  return differs('color') ? 'color' : 'trait';
}

/** "Heels or flats?", or "brown or black shoes with it?" */
function chooseNamed(turn: Turn): Reply | undefined {
  const choices = choicesOf(turn);
  if (choices.length < 2) return undefined;
  const { wish, beside, isBesideIt } = turn;
  const company = isBesideIt
    ? garmentMeant(turn)
    : garmentsKnown(turn).find((garment) => beside.kind && has(garment, beside));
  const isChoice = ({ name }: Thing) => choices.some((choice) => choice.name === name);
  const other = company ? thingOf(company) : thingsNamed(turn).find((thing) => thing.isBeside && !isChoice(thing));
  const fit = (thing: Thing) => (other ? fitOf(thing, other) : 0);
  if (!other && choices.every((thing) => !thing.traits.kind && !rankOf(thing, turn))) return judgeColors(turn, choices);
  const [best, ...others] = [...choices].sort((a, b) => fit(b) - fit(a) || worthOf(b, turn) - worthOf(a, turn));
  const garment = garmentsShown(turn).find((one) => has(one, best.traits));
  return {
    lines: chat.choice[other ? 'beside' : reasonFor(best, others, wish)],
    facts: { choice: [best.name], other: [other?.name ?? ''], occasion: [wish.occasion ?? ''] },
    things: other ? [other, best] : [best, ...others],
    wish: { ...wish, wanted: best.traits },
    garment: company, // "it" is still the dress
    ...(garment && idsOf(garment)),
  };
}

/** Of outfits, the first, since the best one comes first. */
function chooseOutfit({ user, before }: Turn): Reply {
  const looks = outfitsShown(user, before);
  return { lines: [{ text: chat.wishes.best_outfit }], facts: { place: ['first'] }, lookIds: [looks[0].look_id] };
}

/** "Which one would you take?" */
export const chooseOne: Responder = (turn) => {
  const { user, typed, text, before, now } = turn;
  const named = tellMetal(turn) ?? compare(turn) ?? chooseNamed(turn);
  if (named) return named;
  if (/ or /i.test(typed) && !placesNamed(text).length)
    return answerFromBook(turn, alike) ?? { lines: chat.choice.open }; // "sheer or opaque?"
  const { wanted } = now;
  if (before[0]?.lookIds && !wanted.kind) return chooseOutfit(turn);
  const shown = garmentsShown(turn);
  const asked = shown.filter((garment) => has(garment, wanted));
  // "what's the best jacket for rain?" after jeans
  if (wanted.kind && !asked.length) return showItems(turn);
  const meant = asked.length ? asked : [garmentSeen(turn, wanted) ?? shown].flat(); // "would the olive one be better?"
  const [best] = [...preferably(meant, (garment) => has(garment, clothes), 1)].sort(
    (a, b) => scoreFor(user, b) - scoreFor(user, a),
  );
  if (!best) return { lines: chat.choice.open };
  return { lines: [{ ...chat.chosen[0], text: chat.wishes.chosen }], facts: { item: [nameOf(best)] }, ...idsOf(best) };
};

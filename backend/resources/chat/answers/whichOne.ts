import chat from '../../../content/chat.json';
import { showOwnOutfits } from '../closet/ownClothes';
import { fitOf } from '../clothes/harmony';
import { bestOf, isFitting, preferably, scoreFor } from '../clothes/offers';
import { type Thing, thingOf } from '../clothes/things';
import { garmentMeant, garmentSeen } from '../pointedAt';
import { nameOf } from '../script';
import { garmentsShown, newestPictures, outfitsShown } from '../shown';
import { choicesOf, garmentsKnown, thingsNamed } from '../topic';
import type { Reply, Responder, Turn } from '../turn';
import { clothes, has, shadesOf, type Wish } from '../wish/wish';
import { compare, idsOf, placesNamed } from './comparisons';
import { tellMetal } from './together';
import { showItems } from './wanted';

/** Which of several things the stylist would take. */

/** How well it suits the user, and above all the occasion. */
function worthOf({ traits }: Thing, { user, wish }: Turn) {
  if (!traits.kind && traits.color)
    return Math.max(...traits.color.flatMap(shadesOf).map((color) => scoreFor(user, { cut: 't-shirt/crew', color })));
  const garment = bestOf(user, traits);
  return garment ? scoreFor(user, garment) + (isFitting(user, { ...wish, wanted: traits }) ? 100 : 0) : 0;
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
  const other = company ? thingOf(company) : thingsNamed(turn).find((thing) => thing.isBeside);
  const fit = (thing: Thing) => (other ? fitOf(thing, other) : 0);
  const [best, ...others] = [...choices].sort((a, b) => fit(b) - fit(a) || worthOf(b, turn) - worthOf(a, turn));
  const seen = garmentsShown(turn).find((garment) => has(garment, best.traits));
  // "navy or gray?" after trousers of the shops
  const areSold = newestPictures(turn.before)?.itemIds && best.traits.kind && !turn.now.wanted.kind;
  const garment = seen ?? (areSold ? bestOf(turn.user, best.traits) : undefined);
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
  if (/ or /i.test(typed) && !placesNamed(text).length) return { lines: chat.choice.open }; // "sheer or opaque?"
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
  if (!best) return showOwnOutfits(turn);
  return { lines: [{ ...chat.chosen[0], text: chat.wishes.chosen }], facts: { item: [nameOf(best)] }, ...idsOf(best) };
};

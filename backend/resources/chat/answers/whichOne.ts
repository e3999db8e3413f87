import type { Garment } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import { showOwnOutfits } from '../closet/ownClothes';
import { fitOf } from '../clothes/harmony';
import { bestOf, isFitting, preferably, scoreFor } from '../clothes/offers';
import { garmentNamed } from '../clothes/picks';
import { bestFirst, isSamePlace } from '../clothes/suitability';
import { thingNamed, thingOf, thingsIn } from '../clothes/things';
import { nameOf, namesOfAll } from '../script';
import { garmentMeant, garmentsShown, lastOffer, placeIn } from '../shown';
import { mentions } from '../text/plainText';
import { readWish } from '../text/readWish';
import type { Reply, Responder, Turn } from '../turn';
import { clothes, has, isEmpty, nameTraits, shadesOf, type Traits } from '../wish/wish';
import { compare, idsOf } from './comparisons';
import { takeUpOffer } from './shownBefore';
import { showItems } from './wanted';

/** Which of several things the stylist would take. */

/** "… with a blue suit", unless that is where the choice is: "with jeans or a skirt?" */
const besideIt = / (?:with|to|over|under) (?![^,]* or )[^,]*/;

/** "Heels or flats?", or "brown or black shoes with it?", chooses between what the text names. */
export function chooseNamed(turn: Turn): Reply | undefined {
  const { user, text, wish } = turn;
  const asked = text.replace(besideIt, '');
  const sides = asked.split(' or ');
  if (sides.length < 2 || sides.some((side) => !thingsIn(side).length)) return undefined;
  const { kind: kinds = [], color: colors = [] } = readWish(asked).wanted;
  // "shoes: black or brown?"
  const things = kinds.length === 1 ? colors.map((color) => ({ kind: kinds, color: [color] })) : thingsIn(asked);
  if (things.length < 2) return undefined;
  const suits = ({ kind, color = [] }: Traits) => {
    if (!kind)
      return Math.max(...color.flatMap(shadesOf).map((shade) => scoreFor(user, { cut: 't-shirt/crew', color: shade })));
    const garment = bestOf(user, { kind, ...(color.length && { color }) }) ?? bestOf(user, { kind });
    return garment ? scoreFor(user, garment) + (isFitting(user, { ...wish, wanted: { kind } }) ? 100 : 0) : 0;
  };
  const beside = besideIt.exec(text)?.[0] ?? '';
  const shown = mentions(beside, chatWords.it) ? garmentMeant(turn) : undefined;
  const other = thingsIn(beside).map(thingNamed)[0] ?? (shown && thingOf(shown));
  const fits = (thing: Traits) => (other ? fitOf(thingNamed(thing), other) : 0);
  const [best] = [...things].sort((a, b) => fits(b) - fits(a) || suits(b) - suits(a));
  if (other)
    return {
      lines: chat.choice.beside,
      facts: { choice: [thingNamed(best).name], other: [other.name] },
      wish: { ...wish, wanted: { ...wish.wanted, ...best } },
    };
  const isForOccasion = best.kind && wish.occasion;
  return {
    lines: chat.choice[isForOccasion ? 'occasion' : best.kind ? 'kind' : 'color'],
    facts: { choice: [thingNamed(best).name], occasion: [wish.occasion ?? ''] },
    wish: { ...wish, wanted: { ...wish.wanted, ...best } },
  };
}

/** "Leather or denim?", "long or short?" */
function chooseTrait({ user, text, wish }: Turn): Reply | undefined {
  const sides = text.split(' or ').map((side) => readWish(side).wanted);
  if (sides.length < 2 || sides.some(isEmpty)) return undefined;
  const worth = (traits: Traits) => {
    const best = bestOf(user, { ...wish.wanted, ...traits });
    return best ? scoreFor(user, best) : -1;
  };
  const [best] = sides.sort((a, b) => worth(b) - worth(a));
  const wanted = { ...wish.wanted, material: undefined, shape: undefined, print: undefined, ...best };
  return { lines: chat.choice.trait, facts: { choice: [nameTraits(best, '')] }, wish: { ...wish, wanted } };
}

/** "Which one goes best with my jeans?" */
function chooseBeside({ user, text }: Turn, shown: readonly Garment[]): Reply | undefined {
  const other = garmentNamed(user, readWish(besideIt.exec(text)?.[0] ?? '').wanted);
  if (!other || shown.some((garment) => isSamePlace(garment, other))) return undefined;
  const [best] = bestFirst(user, shown, [other]);
  const facts = { choice: [`the ${nameOf(best)}`], other: [`the ${nameOf(other)}`] };
  return { lines: chat.choice.beside, facts, ...idsOf(best) };
}

/** "Which ones are waterproof?" */
function thoseWith(wanted: Traits, shown: readonly Garment[]): Reply {
  const right = shown.filter((garment) => has(garment, wanted));
  const facts = { those: [namesOfAll(right.slice(0, 3))], traits: [nameTraits(wanted, 'ones')] };
  return right.length
    ? { lines: chat.compared.those, facts, ...idsOf(...right) }
    : { lines: chat.compared.none, facts };
}

/** "Which one would you take?" */
export const chooseOne: Responder = (turn) => {
  const { user, text, before } = turn;
  if (mentions(text, ['suggest', 'advise', 'recommend']) && lastOffer(before)) return takeUpOffer(turn);
  const named = compare(turn) ?? chooseNamed(turn) ?? chooseTrait(turn);
  if (named) return named;
  if (mentions(text, ['or']) && placeIn(text) === undefined) return { lines: chat.choice.open };
  const { wanted } = turn.now;
  if (before[0]?.lookIds && !wanted.kind) return { lines: [{ text: chat.wishes.first_outfit }] };
  const shown = garmentsShown(turn);
  const beside = shown.length > 1 ? chooseBeside(turn, shown) : undefined;
  if (beside) return beside;
  // "what's the best jacket for rain?" after jeans
  if (wanted.kind && !shown.some((garment) => has(garment, wanted))) return showItems(turn);
  if (!wanted.kind && !isEmpty(wanted) && shown.length > 1) return thoseWith(wanted, shown);
  // "just the top" of an outfit
  const asked = wanted.kind ? shown.filter((garment) => has(garment, wanted)) : shown;
  const [best] = [...preferably(asked, (garment) => has(garment, clothes), 1)].sort(
    (a, b) => scoreFor(user, b) - scoreFor(user, a),
  );
  if (best)
    return {
      lines: [{ ...chat.chosen[0], text: chat.wishes.chosen }],
      facts: { item: [nameOf(best)] },
      ...idsOf(best),
    };
  return showOwnOutfits(turn);
};

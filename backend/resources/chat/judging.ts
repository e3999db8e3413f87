import { catalogItems, type Garment } from '../../content/catalog';
import chat from '../../content/chat.json';
import chatWords from '../../content/chatWords.json';
import { seasonality } from '../../content/seasons';
import { scoreOf, verdictFor } from '../../items/score';
import type { User } from '../../users';
import { fitOf } from './company';
import { comparing, idsOf } from './comparing';
import { isFitting } from './offers';
import { owning, seeingOwnOutfits } from './owning';
import { areInOnePlace, pairing, thingNamed, thingOf, thingsIn } from './pairing';
import { garmentNamed, ownWith } from './picks';
import { mentions } from './plainText';
import { readWish } from './readWish';
import { agreeing } from './recalling';
import { inDialogue, nameOf, namesOfAll, toColor, toGarment, toMeaning } from './script';
import {
  garmentMeant,
  garmentsOfTalk,
  garmentsShown,
  isPointing,
  lastOffer,
  outfitsShown,
  placeIn,
  type Reply,
  type Turn,
  type Way,
} from './turn';
import { bestFirst, isSamePlace, objectionTo } from './wearable';
import { describe, has, isEmpty, kindIsIn, nameTraits, noWish, shadesOf, type Traits, type Wish } from './wish';
import { seeingItems, seeingOutfits } from './wishing';

/** What she thinks of garments and colors: of what goes together, what suits the user, and what fits an occasion. */

const scoreFor = ({ profile }: User, garment: Garment) => scoreOf(garment, profile).score;

/** The item of the shops that suits this user best, of all that are like that. */
export const bestOf = (user: User, traits: Traits) =>
  catalogItems
    .filter((item) => item.gender === user.profile.gender && has(item, traits))
    .sort((a, b) => scoreFor(user, b) - scoreFor(user, a))
    .at(0);

/** A thing as they name it, or their own: "my coat". */
function thingMeant({ user, text }: Turn, named: Traits) {
  const [own] = named.kind && mentions(text, ['my']) ? ownWith(user, named) : [];
  return own ? thingOf(own) : thingNamed(named);
}

/** "Do navy and black go together?", or "would that go with my boots?" */
export const together: Way = (turn) => {
  const { text, now, wish, kept } = turn;
  const chosen = chosenOf(turn);
  if (chosen) return chosen;
  const [one, other] = thingsIn(text).map((named) => thingMeant(turn, named));
  // "do white sneakers go with everything?"
  if (one?.tip && !other && mentions(text, ['everything', 'anything', 'all'])) return { lines: [{ text: [one.tip] }] };
  const isBeside = (garment: Garment) => !one || !areInOnePlace(one, thingOf(garment));
  const shown = garmentMeant(turn);
  const beside = shown && isBeside(shown) ? shown : garmentsOfTalk(turn).find(isBeside);
  // "could I wear my boots?", in place of the loafers that they see
  if (one && !other && shown && !isBeside(shown) && !mentions(text, ['go', 'match']))
    return mentions(text, ['my']) ? owning({ ...turn, text: `${text}for that ` }) : allowing(turn);
  const pair = other ? [one, other] : one && beside ? [thingOf(beside), one] : undefined;
  return {
    ...(pair ? pairing(pair[0], pair[1]) : { lines: [{ text: chat.pairs.unknown }] }),
    wish: now.wanted.kind ? { ...wish, wanted: { kind: now.wanted.kind.slice(0, 1) } } : kept, // "then show me some"
  };
};

/** "Does red suit me?", "could I pull off a hat?" */
export const suiting: Way = (turn) => {
  const { user, now } = turn;
  const { kind, color } = now.wanted;
  if (color && !kind) return toColor(user, color) ?? { lines: toMeaning('my colors') };
  const garment = kind ? bestOf(user, { kind, ...(color && { color }) }) : garmentsShown(turn)[0];
  const verdict = garment && verdictFor(user, garment);
  if (!verdict) return { lines: toMeaning('opinion') };
  const facts = { things: [describe({ ...noWish, wanted: now.wanted })], reason: [verdict.message_4] };
  if (!kind) return { lines: toGarment(verdict.match), facts, garment };
  const lines = chat.suited[verdict.match ? 'match' : 'no_match'];
  return { lines, facts: { ...facts, item: [nameOf(garment)] }, wish: { ...turn.wish, wanted: now.wanted } };
};

/** What she herself would wear then, in her own words: jeans for a date. */
function isAdvised({ profile }: User, kind: readonly string[], { occasion, season }: Partial<Wish>) {
  const [{ text }] = toMeaning('what to wear', '', { occasion, season });
  const advice = Array.isArray(text) ? text : text[profile.gender];
  return advice.some((one) => readWish(one).wanted.kind?.some((name) => kind.includes(name)));
}

/** "Can I wear sneakers to a wedding?", "is that warm enough?" */
export const allowing: Way = (turn) => {
  const { user, now, kept, wish } = turn;
  // "too much for a dinner" asks about a dinner
  const named = now.occasion ?? readWish(/ for [^,]*/.exec(turn.text)?.[0] ?? '').occasion;
  const { wanted, season } = now;
  const occasion = named ?? (season ? undefined : kept.occasion);
  const shown = garmentsShown(turn)[0];
  const [look] = outfitsShown(user, turn.before);
  if (!wanted.kind && look && season === 'winter') {
    const coat = look.items.find((piece) => has(piece, { kind: ['outerwear'] }) && seasonality(piece, 'winter') > 0);
    return { lines: chat.judged[coat ? 'warm' : 'too_cold'], facts: { item: [coat ? nameOf(coat) : ''] } };
  }
  if (!wanted.kind && shown && season) {
    const isWarm = seasonality(shown, 'winter') > 0;
    return { lines: chat.judged[isWarm ? 'warm' : 'cool'], facts: { item: [nameOf(shown)] } };
  }
  if (wanted.kind?.[0] === 'tie') return { lines: toMeaning('tie', turn.text, { occasion }) };
  // "is the first one all right for work?"
  const isOfIt = mentions(turn.text, [...chatWords.it, 'one']) || isPointing(turn.text);
  const pointedAt = wanted.kind || !isOfIt ? undefined : garmentMeant(turn);
  if (pointedAt && named) {
    const isRight = !objectionTo(pointedAt, { wish: { ...wish, occasion, wanted: {} }, beside: [] });
    const { cut, color } = pointedAt;
    const facts = { things: [describe({ ...noWish, wanted: { kind: [cut], color: [color] }, occasion })] };
    return { lines: chat.judged[isRight ? 'good' : 'bad'], facts, garment: pointedAt, wish };
  }
  const isKnown = wanted.kind && bestOf(user, { kind: wanted.kind }) && (occasion || season);
  if (!isKnown) return { lines: chat.judged.open, wish: wanted.kind ? { ...wish, wanted } : kept };
  const fits =
    isFitting(user, { ...now, occasion }) ||
    isAdvised(user, wanted.kind!, { occasion, season }) ||
    wanted.kind!.every((name) => kindIsIn(name, 'accessories'));
  return {
    lines: chat.judged[fits ? 'good' : 'bad'],
    facts: { things: [describe({ ...noWish, wanted, occasion, season })] },
    wish: { ...wish, wanted },
    garment: ownWith(user, wanted)[0],
  };
};

/** "… with a blue suit", unless that is where the choice is: "with jeans or a skirt?" */
const besideIt = / (?:with|to|over|under) (?![^,]* or )[^,]*/;

/** "Heels or flats?", or "brown or black shoes with it?", chooses between what the text names. */
function chosenOf(turn: Turn): Reply | undefined {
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
function likesOf({ user, text, wish }: Turn): Reply | undefined {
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

/** "Which one would you take?" */
export const choosing: Way = (turn) => {
  const { user, text, wish, before } = turn;
  if (mentions(text, ['suggest', 'advise', 'recommend']) && lastOffer(before)) return agreeing(turn);
  // "I'm going to a wedding, what do you suggest?"
  if (turn.now.occasion && turn.now.occasion !== turn.kept.occasion && isEmpty(turn.now.wanted))
    return seeingOutfits(turn);
  const named = comparing(turn) ?? chosenOf(turn) ?? likesOf(turn);
  if (named) return named;
  if (mentions(text, ['or']) && placeIn(text) === undefined) return { lines: chat.choice.open };
  const { wanted } = turn.now;
  if (before[0]?.lookIds && !wanted.kind) return { lines: [{ text: chat.wishes.first_outfit }] };
  const shown = garmentsShown(turn);
  // "which one goes best with my jeans?"
  const other = garmentNamed(user, readWish(besideIt.exec(text)?.[0] ?? '').wanted);
  if (other && shown.length > 1 && !shown.some((garment) => isSamePlace(garment, other))) {
    const [best] = bestFirst(user, shown, [other]);
    return {
      lines: chat.choice.beside,
      facts: { choice: [`the ${nameOf(best)}`], other: [`the ${nameOf(other)}`] },
      ...idsOf(best),
    };
  }
  // "what's the best jacket for rain?" after jeans
  if (wanted.kind && !shown.some((garment) => has(garment, wanted))) return seeingItems(turn);
  // "which ones are waterproof?"
  if (!wanted.kind && !isEmpty(wanted) && shown.length > 1) {
    const right = shown.filter((garment) => has(garment, wanted));
    const itemIds = right.flatMap((garment) => idsOf(garment).itemIds ?? []);
    const facts = { those: [namesOfAll(right.slice(0, 3))], traits: [nameTraits(wanted, 'ones')] };
    return {
      lines: chat.compared[right.length ? 'those' : 'none'],
      facts,
      itemIds: itemIds.length ? itemIds : undefined,
    };
  }
  // "just the top" of an outfit
  const asked = wanted.kind ? shown.filter((garment) => has(garment, wanted)) : shown;
  const [best] = [...asked].sort((a, b) => scoreFor(user, b) - scoreFor(user, a));
  if (best)
    return {
      lines: [{ ...chat.chosen[0], text: chat.wishes.chosen }],
      facts: { item: [nameOf(best)] },
      ...idsOf(best),
    };
  return wish.occasion
    ? { lines: inDialogue('looks_from_description', 'typed')!, wish: { ...wish, wanted: {} } }
    : seeingOwnOutfits(turn);
};

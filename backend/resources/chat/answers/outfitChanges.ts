import chat from '../../../content/chat.json';
import type { Look } from '../../looks/look';
import { showOwnAround, showOwnOutfits } from '../closet/ownClothes';
import { areOwnWanted } from '../closet/ownOnly';
import { isAsFormal, offeredTo } from '../clothes/offers';
import { areWhole, sumOf } from '../clothes/outfitPrices';
import { type AnyGarment, ownWith } from '../clothes/picks';
import { areSamePlace } from '../clothes/suitability';
import { isInTone } from '../clothes/tones';
import { looksPointedAt, nameMeant } from '../pointedAt';
import { listed, outfitLines, withText } from '../script';
import { chosenSoFar, garmentsOfThing, outfitsShown } from '../shown';
import type { Reply, Turn } from '../turn';
import { goOn } from '../wish/keeping';
import {
  has,
  isEmpty,
  kindNear,
  type Manner,
  nameTraits,
  saysNothing,
  type Traits,
  type Wish,
  withoutRefused,
} from '../wish/wish';
import { isIn, replacing, type Swap, swapIn, wornInAll } from './outfitSwap';
import { outfitsWith } from './showOutfits';

/** Changes the outfits that the user sees. */

/** The outfits that the line is about: "the second one", the one that the user has chosen, or all of them. */
function looksMeant(turn: Turn, seen: readonly Look[], pointedAt: readonly Look[]): readonly Look[] {
  const chosen = chosenSoFar(turn);
  const isRefused = (garment: AnyGarment) => turn.now.unwanted.some((traits) => has(garment, traits));
  const isChosen = (look: Look) =>
    garmentsOfThing(turn.user, look).every((garment) => isRefused(garment) || chosen.includes(garment));
  return [pointedAt, seen.filter(isChosen), seen].find(({ length }) => length) ?? [];
}

/** Other outfits for the changed wish, cheaper than those before if that's asked for. */
function showAnew(turn: Turn, changed: Wish): Reply {
  const { user, now, before } = turn;
  // "in the rain, jeans and a sweater": the jeans that they see stay
  const wish = now.wanted.kind ? { ...changed, wanted: now.wanted } : changed;
  if (areOwnWanted(turn)) return { ...showOwnOutfits({ ...turn, wish }), wantsOthers: true };
  const sums = outfitsShown(user, before).map(({ items }) => sumOf(items));
  const isCheaper = now.isCheap && !now.most && sums.length > 0;
  const chosen = chosenSoFar(turn);
  return {
    ...outfitsWith(turn, areWhole(chosen) ? [] : chosen, wish), // with all of it again, nothing would be new
    wantsOthers: true,
    most: isCheaper ? 10 * Math.ceil(Math.min(...sums) / 12) : undefined,
  };
}

/** "Make the first one more elegant": what isn't yet. */
const unfitIn = ({ items }: Look, now: Wish): Traits[] =>
  items
    .filter((item) => !isAsFormal(item, now) || !isInTone(item, now))
    .map(({ cut, color }) => ({ kind: [cut], color: [color] }));

/** Boots go with the skirt wanted before, but trousers take its place. */
function wantedTogether({ kind: before = [], ...others }: Traits, now: Traits): Traits {
  const { kind, ...look } = now;
  if (!kind || !isEmpty(others) || !isEmpty(look)) return now; // "white sneakers" want no white jeans
  return { kind: [...before.filter((name) => !areSamePlace({ kind: [name] }, now)), ...kind] };
}

const noManner = { tone: undefined, formality: undefined, season: undefined, isCheap: undefined };

/** What the user wants after the change, also of other outfits. */
function wishAfter({ now, kept }: Turn, { garments, wanted, another, refused, unwanted }: Swap): Wish {
  const isTakenBack = (traits: Traits) => garments.some((garment) => has(garment, traits));
  const left = { ...kept, wanted: {}, unwanted: kept.unwanted.filter((traits) => !isTakenBack(traits)) };
  const manner = another.length ? noManner : {}; // "darker trousers" want nothing else dark
  return {
    ...goOn(left, { ...now, ...manner, wanted, unwanted }),
    wanted: isEmpty(wanted) ? refused.reduce(withoutRefused, kept.wanted) : wantedTogether(kept.wanted, wanted),
  };
}

function nameManner({ tone, formality, season, isCheap }: Manner): string {
  const name = tone ?? formality ?? season ?? '';
  const more: Partial<Record<string, string>> = chat.wishes.more;
  return isCheap ? 'cheaper' : name && (more[name] ?? `more ${name}`);
}

/** "With other shoes and without jackets" */
function nameChange(turn: Turn, swap: Swap) {
  const { garments, wanted, another, refused, like } = swap;
  const isReplaced = replacing(swap);
  const gone = refused.filter((traits) => !isReplaced(traits)).map((traits) => nameTraits(traits, 'things'));
  const manner = like.look ? '' : `${nameManner(like) || 'other'} `;
  const others = another.map((traits) => nameTraits({ ...traits, ...like.look }, 'things'));
  const changes = [
    others.length && `with ${manner}${listed(others)}`,
    garments.length && `with ${listed(garments.map((garment) => `the ${nameMeant(turn, garment)}`))}`,
    !isEmpty(wanted) && `with ${nameTraits({ ...wanted, kind: wanted.kind?.map(kindNear) }, 'things')}`,
    gone.length && `without ${[...new Set(gone)].join(' or ')}`,
  ];
  return changes.filter(Boolean).join(' and ');
}

/** "Other earrings", if the closet has only these, or "with a hat", if there is none. */
function tellMissing(turn: Turn, looks: readonly Look[], { wanted, another }: Swap): Reply | undefined {
  const { user, kept, wish } = turn;
  const areOwn = areOwnWanted(turn);
  const isOther = (garment: AnyGarment) => !looks.some((look) => garmentsOfThing(user, look).includes(garment));
  const only = areOwn ? another.find((traits) => !ownWith(user, traits).some(isOther)) : undefined;
  const isThere = (traits: Traits) =>
    ownWith(user, traits).length > 0 ||
    (!areOwn && offeredTo(user).some((item) => has(item, { ...traits, kind: traits.kind?.map(kindNear) })));
  const none = wanted.kind?.map((name) => ({ ...wanted, kind: [name] })).find((traits) => !isThere(traits));
  const missing = only ?? none;
  if (!missing) return undefined;
  const things = [nameTraits(missing, 'things')];
  if (!areOwn) return { lines: chat.wishes.none, facts: { asked: things }, wish: kept };
  const lines = chat.own[only ? 'no_other' : 'none'];
  return { lines, facts: { things, wish: things }, wish: kept, offer: { ...wish, wanted: missing } };
}

/** Says that the outfits are like that already. If they share little, or the user insists, others come instead. */
function showUnchanged(turn: Turn, looks: readonly Look[], wish: Wish): Reply {
  const common = wornInAll(turn.user, looks);
  const isTold = turn.before[0]?.line === chat.wishes.as_it_was[0].text[0];
  if (common.length > 2 && !isTold)
    return { lines: chat.wishes.as_it_was, lookIds: looks.map(({ look_id }) => look_id), wish };
  if (!common.length) return showAnew(turn, wish);
  return { ...(areOwnWanted(turn) ? showOwnAround(turn, common) : outfitsWith(turn, common, wish)), wantsOthers: true };
}

/** Changes the outfits that the user sees, or the one that the user points at. `its`: "put them in" means these. */
export function changeOutfits(turn: Turn, its: readonly AnyGarment[] = []): Reply {
  const { user, text, now, before } = turn;
  const seen = outfitsShown(user, before);
  const pointedAt = looksPointedAt(user, seen, text);
  const looks = looksMeant(turn, seen, pointedAt);
  const swap = swapIn(turn, looks, its);
  const missing = tellMissing(turn, looks, swap);
  if (missing) return missing;

  const { garments, wanted, another, refused, like } = swap;
  const wish = wishAfter(turn, swap);
  const isOfThings = another.length + garments.length > 0 || wanted.kind !== undefined;
  const isRefusedWorn = looks.some((look) => refused.some((traits) => isIn(look, traits)));
  const unfit = isOfThings || isRefusedWorn || looks.length !== 1 ? [] : unfitIn(looks[0], now);
  const isChange = isOfThings || isRefusedWorn || unfit.length > 0;
  const isNamed = (its[0] ?? now.wanted.kind ?? turn.beside.kind) !== undefined || now.unwanted.length > 0;
  const isOpen = saysNothing({ ...now, wanted, unwanted: [] });
  if (looks.length && !isChange && (pointedAt.length || (isOpen && isNamed))) return showUnchanged(turn, looks, wish);
  if (!looks.length || !isChange) return showAnew(turn, wish);

  const own = areOwnWanted(turn) ? showOwnOutfits({ ...turn, now: { ...now, wanted }, wish }) : undefined;
  return {
    wish,
    ...own,
    lines: withText(own?.lines ?? outfitLines, chat.wishes.changed),
    facts: { ...own?.facts, change: [unfit.length ? nameManner(like) : nameChange(turn, swap)] },
    change: { lookIds: looks.map(({ look_id }) => look_id), another, refused: [...refused, ...unfit], like },
    garments,
  };
}

import { catalogItems, roleOf } from '../../../content/catalog';
import { isInTone } from '../clothes/tones';
import type { Message } from '../messages';
import {
  atOtherPrice,
  entriesOf,
  excludes,
  has,
  isEmpty,
  isLike,
  kindIsIn,
  kindsFor,
  noWish,
  shadesOf,
  type Traits,
  type Wish,
  withoutRefused,
} from './wish';

/** Which parts of a wish stay as the talk goes on. */

export const keptWish = (before: readonly Message[]): Wish => before.find(({ wish }) => wish)?.wish ?? noWish;

const circumstances = ['occasion', 'season', 'isRainy', 'tone', 'formality'] as const;
const prices = ['most', 'isCheap'] as const;

/** Whether each kind is a part of the others: sneakers are shoes. */
const areIn = (names: readonly string[], places: readonly string[] = []) =>
  names.every((name) => places.some((place) => name === place || kindIsIn(name, place)));

/** What is worn with the clothes for an occasion. */
const extras = ['shoes', 'bag', 'small', 'outer'];
const areExtras = (kind: readonly string[]) =>
  catalogItems.every((item) => !has(item, { kind: [...kind] }) || extras.includes(roleOf(item) ?? ''));

/** For how many messages the occasion, the weather, and the price of a wish hold. */
function lastingFor({ kind }: Traits, before: Wish, act: string) {
  if (['outfits', 'different', 'others'].includes(act)) return Infinity; // it's about what is on show
  if (act !== 'items' || !kind || areIn(kind, before.wanted.kind)) return 12;
  return areExtras(kind) ? 8 : 3;
}

const without = (wish: Wish, names: readonly string[]): Wish =>
  names.length ? (Object.fromEntries(Object.entries(wish).filter(([name]) => !names.includes(name))) as never) : wish;

/** What the user wants by taking up the last offer. It holds until something is shown. */
export function offeredWish(before: readonly Message[]): Wish {
  const shown = before.findIndex(({ itemIds, lookIds, garmentIds }) => itemIds ?? lookIds ?? garmentIds);
  const since = before.slice(0, shown < 0 ? undefined : shown);
  return since.find(({ offer }) => offer)?.offer ?? keptWish(before);
}

/** "I don't want tops, I need shoes" is about buying: nobody goes without them. */
const isNeeded = ({ kind = [], ...look }: Traits) =>
  isEmpty(look) && kind.length > 0 && kind.every((name) => ['top', 'bottoms', 'shoes'].includes(name));

/** What the user still wants from before. Less of it holds when the user turns to another kind of garment. */
export function stillWanted(before: readonly Message[], { wanted, occasion }: Wish, act: string): Wish {
  const wishes = before.flatMap(({ wish }) => wish ?? []);
  const takesUp = !wanted.kind && !occasion && ['yes', 'items', 'outfits'].includes(act);
  const kept = takesUp ? offeredWish(before) : keptWish(before);
  const lasting = lastingFor(wanted, kept, act);
  const isOld = (name: keyof Wish) =>
    kept[name] !== undefined &&
    wishes.length >= lasting &&
    wishes.slice(0, lasting).every((wish) => wish[name] === kept[name]);
  const unwanted = kept.unwanted.filter((traits) => !isNeeded(traits));
  const isAnew = act === 'items' && isEmpty(wanted) && occasion && occasion !== kept.occasion; // "now something for the gym"
  const { kind, ...look } = wanted;
  const isWhole = act === 'items' && kind && !isEmpty(look); // "show me striped T-shirts", after red ones
  const left = {
    ...(prices.some(isOld) ? atOtherPrice(kept) : kept),
    unwanted,
    ...((isAnew || isWhole) && { wanted: {} }),
  };
  const old: string[] = circumstances.filter(isOld);
  if (old.includes('occasion')) old.push('season', 'isRainy'); // of that day
  return without(left, old);
}

/** The kind that goes on with a new look. But "short sleeves" aren't about the shoes. */
function kindWith({ shape = [] }: Traits, kind: string[] = []) {
  const isOfSleeves = shape.some((name) => name.includes('sleeve'));
  const isMade = catalogItems.some((item) => has(item, { kind, shape }));
  return kind.length && (isMade || !isOfSleeves) ? kind : undefined;
}

/** "A dark one", after ivory coats, isn't ivory. */
function withTone({ color, ...traits }: Traits, { tone }: Wish): Traits {
  const areInTone = color?.flatMap(shadesOf).some((shade) => isInTone({ cut: 't-shirt/crew', color: shade }, { tone }));
  return color && areInTone ? { color, ...traits } : traits;
}

/** Which traits of the garment wanted before still hold. */
function traitsKept(before: Traits, { wanted, unwanted }: Wish): Traits {
  if (wanted.kind && before.kind && !areIn(wanted.kind, before.kind)) return {};
  if (wanted.kind && !before.kind && areExtras(wanted.kind)) return {}; // "something blue", then "and shoes"
  if (wanted.kind) return before.color ? { color: before.color } : before;
  // "linen, instead of the blazer", but "wide, not skinny ones" are still jeans
  const isGone = ({ kind = [], ...look }: Traits) =>
    kind.length > 0 && ((isEmpty(look) && `${kind}` === `${before.kind}`) || !areIn(kind, before.kind));
  return !isEmpty(wanted) && unwanted.some(isGone) ? {} : { ...before, kind: kindWith(wanted, before.kind) };
}

/**
 * Whether one of the things wanted is a refused one: "ok, brown then", of boots, though no brown ones were wanted. But
 * "sweaters" asks for no wool, even if all of them are.
 */
const asksFor = (wanted: Traits, kinds: readonly string[] | undefined, refused: Traits) =>
  entriesOf(refused).some(([trait]) => wanted[trait]) &&
  (kinds ?? [undefined]).some((kind) => excludes(refused, { ...wanted, ...(kind && { kind: [kind] }) }));

/** Adds a new wish to the one before. The new one wins where they differ. */
export function goOn(before: Wish, { notFor, ...now }: Wish): Wish {
  const isOtherKind = Boolean(now.wanted.kind && before.wanted.kind && !areIn(now.wanted.kind, before.wanted.kind));
  const { tone, formality, ...others } = isOtherKind ? atOtherPrice(before) : before;
  // "in June" was about the wedding, but a weekend that is a trip has the same weather
  const areOfTime = [now.occasion, others.occasion].every((one) => one === 'the weekend' || isLike(one, 'a trip'));
  if (now.occasion && others.occasion && now.occasion !== others.occasion && !areOfTime)
    Object.assign(others, { season: undefined, isRainy: undefined });
  const isForSport = now.formality === 'elegant' && isLike(others.occasion, 'sport');
  if (isForSport || (notFor && others.occasion === notFor)) delete others.occasion;
  const named = { ...withTone(traitsKept(before.wanted, now), now), ...now.wanted };
  const wanted = now.unwanted.reduce(withoutRefused, {
    ...named,
    kind: kindsFor(now.occasion ?? before.occasion, named.kind),
  });
  return {
    ...others,
    ...(isOtherKind || (now.occasion && !now.wanted.kind)
      ? {}
      : { formality, tone: now.wanted.color ? undefined : tone }),
    ...(!isEmpty(now.wanted) && { each: undefined }),
    ...now,
    wanted: Object.fromEntries(entriesOf(wanted).filter(([, names]) => names?.length)),
    // who asks for what they have refused takes that back
    unwanted: [...before.unwanted, ...now.unwanted].filter((traits) => !asksFor(now.wanted, named.kind, traits)),
  };
}

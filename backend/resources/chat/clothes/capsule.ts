import { type CatalogItem, catalogItems, type Garment, type Role, roleOf } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import { type Season, seasonality } from '../../../content/seasons';
import { type OwnGarment, wardrobeOf } from '../../../items/closet';
import { scoreOf, speakFor } from '../../../items/score';
import type { User } from '../../../users';
import type { World } from '../../../world';
import type { Outfit } from '../../looks/outfits';
import { ownPiece, type Piece, shopPiece } from '../../looks/pieces';
import { wishesOf } from '../../looks/taste';
import { listed, nameOf, namesOfAll, withText } from '../script';
import type { Reply } from '../turn';
import { has, isWelcome, lookStyleOf, type Traits, type Wish } from '../wish/wish';
import { isInexpensive, isWornFor, preferably } from './offers';
import { bestFirst, isSamePlace, objectionTo } from './suitability';

/** A few things that all go together, for several days: from the own closet first, the rest from the shops. */

type Thing = OwnGarment | CatalogItem;

export interface Plan {
  /** "the weekend" */
  span: string;
  /** How many things the plan has, apart from a coat. */
  count: number;
  wish: Wish;
  /** Nothing is to be bought. */
  isOwn?: boolean;
  /** The user has seen a plan, and told of the weather or something else since. */
  isChange?: boolean;
  /** The occasion in the evening of one of these days. */
  evening?: Wish['occasion'];
  /** The things of the last plan, as the user sees them. */
  shown: readonly Thing[];
  /** What is certainly packed: all that the user didn't ask to change, and what they want to add. */
  packed: readonly Thing[];
}

/** The first three make an outfit, and each further one makes several more. */
const order = [
  ...['bottoms', 'top', 'shoes', 'top', 'bottoms', 'top', 'shoes', 'top', 'bottoms', 'top'],
  ...['outerwear', 'dress', 'bag', 'top', 'bottoms', 'top', 'shoes', 'dress', 'outerwear', 'top'],
];

export const numbers = 'no one two three four five six seven eight nine ten eleven twelve'.split(' ');
const counted = (count: number, things: string) => `${numbers[count] ?? count} ${things}${count === 1 ? '' : 's'}`;

const relaxed: Traits = { kind: ['sneakers', 'jeans', 'top', 'outerwear'] };

const isComfortable = (thing: Garment, { formality }: Wish) =>
  !has(thing, { kind: ['heels'] }) && (formality !== 'casual' || has(thing, relaxed));

const warm: Traits = { kind: ['coat'], material: ['wool', 'alpaca'] };

/** What is better to take along, the most important first. */
const preferences = (plan: Plan, season: Season, things: readonly Thing[]) => [
  (thing: Garment) => isComfortable(thing, plan.wish),
  (thing: Garment) => isWornFor(lookStyleOf(plan.wish), thing),
  (thing: Garment) => season !== 'winter' || !has(thing, { kind: ['top'] }) || has(thing, { shape: ['long-sleeved'] }),
  (thing: Garment) => !has(thing, { kind: ['outerwear'] }) || has(thing, warm),
  ({ cut, color }: Garment) => !things.some((thing) => thing.cut === cut || thing.color === color),
  // the first of each place is for the weather, the others can be worn over or under it
  (thing: Garment) => things.some((other) => isSamePlace(thing, other)) || seasonality(thing, season) > 0,
];

/** The best thing that goes with the others: one that the user has chosen or owns, or else one from the shops. */
function nextThing(user: User, plan: Plan, season: Season, things: readonly Thing[], kind: string) {
  const { profile } = user;
  const { wish, isOwn, shown } = plan;
  const wanted = { kind: [kind] };
  const rightFor = (purpose: Wish) => (thing: Thing) => {
    const beside = things.filter((other) => !isSamePlace(thing, other));
    const isFree = has(thing, wanted) && !things.includes(thing);
    const weather = kind === 'trench' ? undefined : season; // it rains in any season
    return isFree && !objectionTo(user, thing, { wish: { ...purpose, season: weather, wanted }, beside });
  };
  const own = wardrobeOf(user);
  const sold = catalogItems.filter(
    (item) => item.gender === profile.gender && !item.sport && isInexpensive(item) && speakFor(scoreOf(item, profile)),
  );
  const isRight = rightFor(wish);
  // before they buy something for the office, their jeans will do
  const isUsable = rightFor({ ...wish, formality: undefined, occasion: undefined });
  const chosen = shown.filter((thing) => isUsable(thing) && isComfortable(thing, wish));
  const found = [
    chosen.filter((thing) => 'image_id' in thing),
    isOwn ? [] : chosen.filter(isRight),
    own.filter(isRight),
    own.filter(isUsable),
    // everybody has a coat, even if it isn't in the app
    isOwn || kind === 'outerwear' ? [] : sold.filter(isRight),
  ].find(({ length }) => length);
  const preferred = preferences(plan, season, things).reduce<Thing[]>(
    (some, test) => preferably(some, test, 1),
    found ?? [],
  );
  return bestFirst(user, preferred, things).at(0);
}

function thingsFor(user: User, plan: Plan, season: Season) {
  const things = [...plan.packed];
  const countOf = (kind: string) => things.filter((thing) => has(thing, { kind: [kind] })).length;
  const add = (kind: string, wish = plan.wish) => {
    const thing = nextThing(user, { ...plan, wish }, season, things, kind);
    if (thing) things.push(thing);
    return thing;
  };
  // nobody takes a coat along in summer, unless it rains
  const isCoatNeeded = !plan.packed.length && (season === 'winter' || plan.wish.isRainy);
  // of a list that has changed, only what nobody can do without is replaced
  const count = plan.packed.length ? 3 : plan.count;
  const kinds = Array.from({ length: count }, (_, n) => order[n % order.length]);
  for (const [n, kind] of kinds.entries()) {
    const needed = kinds.slice(0, n + 1).filter((other) => other === kind).length;
    if (countOf(kind) < needed) add(kind);
    if (n === 2 && isCoatNeeded && !countOf('outerwear')) add(plan.wish.isRainy ? 'trench' : 'outerwear');
  }
  if (plan.count > order.length) {
    const rest = wardrobeOf(user).filter((thing) => !things.includes(thing) && isWelcome(thing, plan.wish));
    things.push(...bestFirst(user, rest).slice(0, Math.max(0, plan.count - things.length)));
  }
  const scarf = wardrobeOf(user).find((thing) => has(thing, { kind: ['scarf'] }) && seasonality(thing, 'winter') > 0);
  if (scarf && !plan.packed.length && plan.count < 10 && plan.wish.season === 'winter') things.push(scarf);
  const festive = things.find((thing) => has(thing, { kind: ['blouse', 'shirt/classic', 'blazer'] }));
  const extra =
    plan.evening &&
    (things.find((thing) => has(thing, { kind: ['dress'] })) ??
      add('dress', { ...plan.wish, formality: undefined, occasion: plan.evening }) ??
      festive);
  return { things, extra };
}

/** In what a plan differs from the one before, if that's quickly told. What is to be bought needs its price. */
function changesIn({ isChange, shown }: Plan, things: readonly Thing[]) {
  const added = things.filter((thing) => !shown.includes(thing));
  const removed = shown.filter((thing) => !things.includes(thing));
  const facts = { added: [namesOfAll(added)], removed: [namesOfAll(removed)] };
  if (!isChange || added.length > 2 || added.some((thing) => 'id' in thing)) return { facts };
  if (added.length) return { change: removed.length ? 'swapped' : 'added', facts } as const;
  if (removed.length) return { change: 'fewer', facts } as const;
  return { change: 'same', facts } as const;
}

/** Chooses the things for a reply that has a plan. */
export function withPlan(world: World, user: User, { plan, ...reply }: Reply): Reply {
  if (!plan) return reply;
  const { things, extra } = thingsFor(user, plan, plan.wish.season ?? wishesOf(world, user).season);
  const own = things.filter((thing) => 'image_id' in thing);
  const bought = things.filter((thing) => 'id' in thing);
  const countOf = (role: Role) => things.filter((thing) => roleOf(thing) === role).length;
  const way = !bought.length ? 'own' : own.length ? 'mixed' : 'new';
  const { change, facts } = changesIn(plan, things);
  return {
    ...reply,
    lines: change ? withText(chat.packed[way], chat.repacked[change]) : chat.packed[way],
    facts: {
      ...facts,
      span: [plan.span],
      count: [counted(things.length, 'thing')],
      bought: [listed(bought.map(nameOf))],
      sum: [`${bought.reduce((sum, { price }) => sum + price, 0)}`],
      evening: [extra ? `The ${nameOf(extra)} is for ${plan.evening}.` : ''],
      outfits: [counted(countOf('top') * countOf('bottom') + countOf('dress'), 'outfit')],
    },
    garmentIds: own.map(({ image_id }) => image_id),
    wish: reply.wish && (bought.length ? reply.wish : { ...reply.wish, isOwn: true }), // who packs doesn't shop
    itemIds: bought.length ? bought.map(({ id }) => id) : undefined,
  };
}

/** The outfits that these things make, one for each day. */
export function outfitsOf(things: readonly Thing[], count: number): Outfit[] {
  const pieces = things.map((thing) => ('image_id' in thing ? ownPiece(thing) : shopPiece(thing)));
  const worn = (role: Role) => pieces.filter((piece) => piece?.role === role) as Piece[];
  const [tops, bottoms, dresses] = [worn('top'), worn('bottom'), worn('dress')];
  const pairs = tops.flatMap((_, turn) => bottoms.map((bottom, n) => [tops[(n + turn) % tops.length], bottom]));
  const others = (['outer', 'shoes', 'bag'] as const).flatMap((role) => worn(role).slice(0, 1));
  return [...pairs.slice(0, count - dresses.length), ...dresses.map((dress) => [dress])].map((day, n) => ({
    look_style_id: 1,
    title: `Day ${n + 1}`,
    pieces: [...day, ...others],
  }));
}

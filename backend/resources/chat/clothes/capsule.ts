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
import { listed, nameOf, namesOfAll } from '../script';
import type { Reply } from '../turn';
import { has, lookStyleOf, type Traits, type Wish } from '../wish/wish';
import { isInexpensive, isWornFor, preferably } from './offers';
import { bestFirst, isSamePlace, objectionTo } from './suitability';

/** A few things that all go together, for several days: from the own closet first, the rest from the shops. */

type Thing = OwnGarment | CatalogItem;

export interface Plan {
  /** "the weekend" */
  span: string;
  /** How many things the plan has. */
  count: number;
  wish: Wish;
  /** What the user has chosen in this talk. */
  chosen: readonly Thing[];
  /** The occasion in the evening of one of these days. */
  evening?: Wish['occasion'];
  /** The user has just named it. */
  isEveningNew: boolean;
  /** The user has just refused something. */
  isRefused: boolean;
  /** The user wants to spend less. */
  isDear?: boolean;
  isRainy: boolean;
  /** The most things that may come from the shops. */
  mostNew?: number;
  /** The things of the last plan, as the user sees them. */
  shown: readonly Thing[];
}

/** The first four make an outfit, and each further one makes several more. */
const order = ['bottoms', 'top', 'shoes', 'outerwear', 'top', 'bottoms', 'top', 'top', 'bottoms', 'top'];

export const numbers = 'no one two three four five six seven eight nine ten eleven twelve'.split(' ');
const counted = (count: number, things: string) => `${numbers[count] ?? count} ${things}${count === 1 ? '' : 's'}`;

const comfortable: Traits = { kind: ['sneakers', 'jeans', 'top', 'outerwear'] };

const longSleeved: Traits = { shape: ['long-sleeved'] };
const rainCoat: Traits = { kind: ['trench'] };

const musts = ({ wish, isRainy }: Plan) => [
  (thing: Garment) => !isRainy || !has(thing, { kind: ['outerwear'] }) || has(thing, rainCoat),
  // as they have said, not by the calendar
  (thing: Garment) => wish.season !== 'winter' || !has(thing, { kind: ['top'] }) || has(thing, longSleeved),
  (thing: Garment) => !has(thing, { kind: ['heels'] }),
  (thing: Garment) => wish.formality !== 'casual' || has(thing, comfortable),
];

const warm: Traits = { kind: ['coat'], material: ['wool', 'alpaca'] };

/** What is better to take along, the most important first. */
const preferences = (plan: Plan, season: Season, things: readonly Thing[]) => [
  ...musts(plan),
  (thing: Garment) => isWornFor(lookStyleOf(plan.wish), thing),
  (thing: Garment) => season !== 'winter' || !has(thing, { kind: ['top'] }) || has(thing, longSleeved),
  (thing: Garment) => !has(thing, { kind: ['outerwear'] }) || has(thing, plan.isRainy ? rainCoat : warm),
  ({ cut, color }: Garment) => !things.some((thing) => thing.cut === cut || thing.color === color),
  // the first of each place is for the weather, the others can be worn over or under it
  (thing: Garment) => things.some((other) => isSamePlace(thing, other)) || seasonality(thing, season) > 0,
];

/** The best thing that goes with the others: one that the user has chosen or owns, or else one from the shops. */
function nextThing(
  user: User,
  plan: Plan,
  season: Season,
  things: readonly Thing[],
  wanted: Traits,
  isEvening = false,
) {
  const { profile } = user;
  const isFree = (thing: Thing) => has(thing, wanted) && !things.includes(thing);
  const rightFor = (wish: Wish) => (thing: Thing) => {
    const beside = things.filter((other) => !isSamePlace(thing, other));
    return isFree(thing) && !objectionTo(thing, { wish: { ...wish, season, wanted }, beside });
  };
  const own = wardrobeOf(user);
  const isFull = things.filter((thing) => 'id' in thing).length >= (plan.mostNew ?? Infinity);
  const sold = (isFull ? [] : catalogItems).filter(
    (item) => item.gender === profile.gender && !item.sport && isInexpensive(item) && speakFor(scoreOf(item, profile)),
  );
  const { wish } = plan;
  const isRight = rightFor(isEvening ? { ...wish, formality: undefined, occasion: plan.evening } : wish);
  // before they buy something for the office, their jeans will do
  const isUsable = isEvening ? isRight : rightFor({ ...wish, formality: undefined, occasion: undefined });
  const chosen = plan.chosen.filter((thing) => isUsable(thing) && musts(plan).every((test) => test(thing)));
  const isOwn = (thing: Thing) => own.some((one) => one === thing);
  const found = [
    chosen.filter((thing) => isOwn(thing) && isRight(thing)),
    chosen.filter(isOwn),
    isFull ? [] : chosen.filter(isRight),
    own.filter(isRight),
    own.filter(isUsable),
    // everybody has a coat, even if it isn't in the app
    wanted.kind?.includes('outerwear') ? [] : sold.filter(isRight),
  ].find(({ length }) => length);
  const preferred = preferences(plan, season, things).reduce<Thing[]>(
    (some, test) => preferably(some, test, 1),
    found ?? [],
  );
  return bestFirst(user, preferred, things).at(0);
}

function thingsFor(user: User, plan: Plan, season: Season) {
  const things: Thing[] = [];
  const add = (kind: string, isEvening?: boolean) => {
    const thing = nextThing(user, plan, season, things, { kind: [kind] }, isEvening);
    if (thing) things.push(thing);
    return thing;
  };
  // nobody takes a coat along in summer
  for (const kind of order.slice(0, plan.count)) if (season === 'winter' || kind !== 'outerwear') add(kind);
  const scarf = wardrobeOf(user).find((thing) => has(thing, { kind: ['scarf'] }) && seasonality(thing, 'winter') > 0);
  const isCold = plan.wish.season === 'winter' && !plan.isRainy; // as they have said
  if (scarf && (isCold || plan.shown.includes(scarf))) things.push(scarf);
  const festive = things.find((thing) => has(thing, { kind: ['blouse', 'shirt/classic', 'blazer'] }));
  const extra = plan.evening && (add('dress', true) ?? festive);
  return { things, extra };
}

/** Chooses the things for a reply that has a plan. */
export function withPlan(world: World, user: User, { plan, ...reply }: Reply): Reply {
  if (!plan) return reply;
  const { things, extra } = thingsFor(user, plan, plan.wish.season ?? wishesOf(world, user).season);
  const own = things.filter((thing) => 'image_id' in thing);
  const bought = things.filter((thing) => 'id' in thing);
  const countOf = (role: Role) => things.filter((thing) => roleOf(thing) === role).length;
  const added = things.filter((thing) => !plan.shown.includes(thing));
  const isKept = plan.shown.length > 0 && plan.shown.every((thing) => things.includes(thing));
  const isSame = isKept && added.every((thing) => thing === extra);
  const dressy = extra && plan.isEveningNew ? 'festive' : 'same';
  const kept = plan.isRefused ? 'without' : plan.isDear && bought.length ? 'cheapest' : dressy;
  const made = !bought.length ? 'own' : own.length ? 'mixed' : 'new';
  const way = !isSame || (plan.isDear && !bought.length) ? made : added.length ? 'evening' : kept;
  return {
    ...reply,
    lines: [...chat.packed[way], ...reply.lines],
    facts: {
      span: [plan.span],
      count: [counted(things.length, 'thing')],
      own: [listed(own.map(nameOf))],
      bought: [listed(bought.map(nameOf))],
      sum: [`${bought.reduce((sum, { price }) => sum + price, 0)}`],
      evening: [extra ? `The ${nameOf(extra)} is for ${plan.evening}.` : ''],
      weather: [namesOfAll(things.filter((thing) => ['outer', 'shoes'].includes(roleOf(thing) ?? '')))],
      extra: [extra ? nameOf(extra) : ''],
      occasion: [plan.evening ?? ''],
      outfits: [counted(countOf('top') * countOf('bottom') + countOf('dress'), 'outfit')],
    },
    garmentIds: own.map(({ image_id }) => image_id),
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

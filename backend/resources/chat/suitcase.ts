import { type CatalogItem, catalogItems, type Garment, type Role, roleOf } from '../../content/catalog';
import chat from '../../content/chat.json';
import { type Season, seasonality } from '../../content/seasons';
import { type OwnGarment, wardrobeOf } from '../../items/closet';
import { scoreOf, speakFor } from '../../items/score';
import type { User } from '../../users';
import type { World } from '../../world';
import type { Outfit } from '../looks/outfits';
import { ownPiece, type Piece, shopPiece } from '../looks/pieces';
import { wishesOf } from '../looks/taste';
import { isInexpensive, preferably } from './offers';
import { listed, nameOf } from './script';
import type { Reply } from './turn';
import { bestFirst, objectionTo } from './wearable';
import { has, type Traits, type Wish } from './wish';

/** A few things that all go together, for several days: from the own closet first, the rest from the shops. */

type Thing = OwnGarment | CatalogItem;

export interface Plan {
  /** "the weekend" */
  span: string;
  /** How many things there are to be. */
  count: number;
  wish: Wish;
  /** What they have chosen in this talk. */
  chosen: readonly Thing[];
  /** One of these days ends with it. */
  evening?: Wish['occasion'];
  isRainy: boolean;
  /** The things of the plan that they see. */
  shown: readonly Thing[];
}

/** The first four make an outfit, and each of the others several more. */
const order: Role[] = ['bottom', 'top', 'shoes', 'outer', 'top', 'bottom', 'top', 'top', 'small', 'top'];

const numbers = 'no one two three four five six seven eight nine ten eleven twelve'.split(' ');
const counted = (count: number, things: string) => `${numbers[count] ?? count} ${things}${count === 1 ? '' : 's'}`;

function thingsFor(user: User, { wish, chosen, count, evening, isRainy }: Plan, season: Season) {
  const { profile } = user;
  const sold = catalogItems.filter(
    (item) => item.gender === profile.gender && !item.sport && isInexpensive(item) && speakFor(scoreOf(item, profile)),
  );
  const things: Thing[] = [];
  function add(role: Role, occasion: Wish['occasion'], only: Traits = {}) {
    const beside = things.filter((thing) => roleOf(thing) !== role);
    const isFirst = !things.some((thing) => roleOf(thing) === role);
    const purpose = { wish: { ...wish, season, occasion, wanted: {} }, beside };
    const isRight = (thing: Thing) =>
      roleOf(thing) === role && has(thing, only) && !things.includes(thing) && !objectionTo(thing, purpose);
    const isNew = ({ cut, color }: Garment) => !things.some((thing) => thing.cut === cut || thing.color === color);
    const isForWeather = (thing: Garment) =>
      isRainy && role === 'outer' ? has(thing, { kind: ['trench'] }) : seasonality(thing, season) > 0;
    const isComfortable = (thing: Garment) => !has(thing, { kind: ['heels'] });
    for (const some of [chosen, wardrobeOf(user), sold]) {
      const right = preferably(preferably<Thing>(some.filter(isRight), isComfortable, 1), isNew, 1);
      const [best] = bestFirst(user, isFirst ? preferably(right, isForWeather, 1) : right, beside);
      if (best) {
        things.push(best);
        return best;
      }
    }
    return undefined;
  }
  // nobody takes a coat along in summer
  const roles = order.filter((role) => season === 'winter' || role !== 'outer');
  for (const role of roles.slice(0, season === 'winter' ? count : count - 1)) add(role, wish.occasion);
  const isWoman = profile.gender === 'FEMALE';
  const extra = evening && add(isWoman ? 'dress' : 'outer', evening, isWoman ? {} : { kind: ['blazer'] });
  return { things, extra };
}

/** The same reply with the things of its plan, if it has one. */
export function withPlan(world: World, user: User, { plan, ...reply }: Reply): Reply {
  if (!plan) return reply;
  const { things, extra } = thingsFor(user, plan, plan.wish.season ?? wishesOf(world, user).season);
  const own = things.filter((thing) => 'image_id' in thing);
  const bought = things.filter((thing) => 'id' in thing);
  const countOf = (role: Role) => things.filter((thing) => roleOf(thing) === role).length;
  const added = things.filter((thing) => !plan.shown.includes(thing));
  const isKept = plan.shown.length > 0 && plan.shown.every((thing) => things.includes(thing));
  const isSame = isKept && added.every((thing) => thing === extra);
  const way = isSame ? (added.length ? 'evening' : 'same') : !bought.length ? 'own' : own.length ? 'mixed' : 'new';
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
      extra: [extra ? nameOf(extra) : ''],
      occasion: [plan.evening ?? ''],
      outfits: [counted(countOf('top') * countOf('bottom') + countOf('dress'), 'outfit')],
    },
    garmentIds: own.map(({ image_id }) => image_id),
    itemIds: bought.length ? bought.map(({ id }) => id) : undefined,
  };
}

/** What these things make together, day by day. */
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

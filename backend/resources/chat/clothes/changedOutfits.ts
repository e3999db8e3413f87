import type { Role } from '../../../content/catalog';
import { isInSeason } from '../../../content/seasons';
import { goTogether } from '../../../items/matching';
import type { User } from '../../../users';
import { type Look, looksOf } from '../../looks/look';
import type { Outfit, Wishes } from '../../looks/outfits';
import { isSame, type Piece } from '../../looks/pieces';
import { nameOf } from '../script';
import { has, isWelcome, type Wish } from '../wish/wish';
import { isAsFormal, isWornFor, preferably } from './offers';
import { different, extras, idsOf, sumOf } from './outfitPrices';
import type { Change } from './picks';
import { isSamePlace } from './suitability';
import { isInTone } from './tones';

/** What the changed outfits are made of, and what they have to keep to. */
interface Order {
  things: readonly Piece[];
  /** What all of them have to have. */
  given: readonly Piece[];
  wishes: Wishes;
  wish: Wish;
  change: Change;
}

/** The places for which something is wanted, beside what is given. */
const rolesAsked = ({ things, given, wish: { wanted } }: Order) => [
  ...new Set(
    things
      .filter((piece) => wanted.kind && has(piece, wanted) && !given.some((one) => isSamePlace(one, piece)))
      .map(({ role }) => role),
  ),
];

/** The places of a changed outfit: a dress takes the place of top and trousers, and the other way round. */
function rolesWith(order: Order, before: readonly Piece[]): Role[] {
  const { given } = order;
  // a skirt takes the place of a dress, and then there's a top to choose, too
  const apart = given.filter((one) => before.some((piece) => piece.role !== one.role && isSamePlace(one, piece)));
  const news = [...rolesAsked(order), ...apart.map(({ role }) => role)];
  const roles = [...new Set([...[...before, ...given].map(({ role }) => role), ...news])];
  if (news.includes('dress')) return roles.filter((role) => role !== 'top' && role !== 'bottom');
  const isApart = roles.includes('dress') && (news.includes('top') || news.includes('bottom'));
  return isApart ? [...new Set<Role>(['top', 'bottom', ...roles])].filter((role) => role !== 'dress') : roles;
}

const isAsked = (piece: Piece, order: Order) =>
  !rolesAsked(order).includes(piece.role) || has(piece, order.wish.wanted);

/** What can take the place of an outfit's old things, beside the pieces that stay. The best comes first. */
function replacementsFor(old: readonly Piece[], role: Role, style: number, pieces: readonly Piece[], order: Order) {
  const { things, wishes, wish, change } = order;
  const { look = {}, isCheap, ...manner } = change.like;
  const others = things.filter(
    (piece) =>
      piece.role === role &&
      isAsked(piece, order) &&
      isWelcome(piece, wish) &&
      !old.some(({ cut, color }) => piece.cut === cut && piece.color === color) &&
      !(isCheap && old.length && sumOf([piece]) >= sumOf(old)),
  );
  const isLike = (piece: Piece) =>
    has(piece, look) &&
    isInTone(piece, manner) &&
    isAsFormal(piece, { ...wish, ...manner }) &&
    (!manner.season || isInSeason(piece, manner.season));
  // what matters most comes first; what nothing fulfills is left out: in winter, too, users with only sandals get them
  const best = [
    (piece: Piece) => change.another.some((traits) => has(piece, traits)), // "another coat" is a coat, too
    isLike,
    (piece: Piece) => isInSeason(piece, wishes.season),
    (piece: Piece) => isAsFormal(piece, wish),
    (piece: Piece) => isWornFor(style, piece),
    (piece: Piece) => pieces.every((other) => goTogether(piece, other)),
  ].reduce((left, test) => preferably(left, test, 1), others);
  const isPriced = isCheap ?? wish.isCheap ?? wish.most !== undefined;
  const cost = (piece: Piece) => wishes.against(piece) + (isPriced ? sumOf([piece]) : 0);
  return [...best].sort((a, b) => cost(a) - cost(b));
}

/** Whether an outfit can do without anything there: no hat, or no shirt under the dress. */
const isFree = (role: Role, worn: readonly Piece[]) =>
  extras.includes(role) || (role === 'top' && worn.some((piece) => piece.role === 'dress'));

/** One outfit with the changes; undefined if nothing is left for one of its places. `n`: takes the n-th best things. */
function changed({ items, look_style_id }: Look, n: number, order: Order): Piece[] | undefined {
  const { given, change } = order;
  const isRefused = (piece: Piece) => change.refused.some((traits) => has(piece, traits));
  const isExchanged = (piece: Piece) => change.another.some((traits) => has(piece, traits));
  const before = items.map(({ look_clothing_item_id, ...piece }): Piece => piece);
  const asked = rolesAsked(order);
  const roles = rolesWith(order, before);
  const worn = [...given, ...before.filter((piece) => !given.some((one) => isSamePlace(one, piece)))];
  const stays = (piece: Piece) =>
    given.includes(piece) || (isAsked(piece, order) && !isRefused(piece) && !isExchanged(piece));
  const pieces = worn.filter((piece) => roles.includes(piece.role) && stays(piece));

  for (const role of roles) {
    const old = worn.filter((piece) => piece.role === role && !pieces.includes(piece));
    // another cardigan, though the blouse under it is a top, too
    if (pieces.some((piece) => piece.role === role) && !old.some(isExchanged)) continue;
    if (isFree(role, worn) && !asked.includes(role) && old.some(isRefused)) continue;
    const best = replacementsFor(old, role, look_style_id, pieces, order);
    if (best.length) pieces.push(best[n % best.length]);
    else if (!extras.includes(role)) return undefined;
  }
  return roles.flatMap((role) => pieces.filter((piece) => piece.role === role));
}

/** The same outfits as before, but changed where the user asks for it. Empty if that can't be done. */
export function changeOutfits(user: User, count: number, order: Order): Outfit[] {
  const looks = looksOf(user).filter(({ look_id }) => order.change.lookIds.includes(look_id));
  const outfits = Array.from({ length: looks.length && count }, (_, n) => {
    const look = looks[n % looks.length];
    const pieces = changed(look, n, order);
    if (!pieces) return [];
    const news = pieces.filter((piece) => !look.items.some((other) => isSame(piece, other)));
    // the same outfit with other shoes is known by its shoes
    const title = looks.length === 1 && news.length === 1 ? `With ${nameOf(news[0])}` : look.title;
    return { look_style_id: look.look_style_id, title, pieces };
  }).flat();
  const seen = looks.map(({ items }) => idsOf(items));
  // who points at one wants to see that one, even if it's right already
  if (looks.length > 1 && outfits.every(({ pieces }) => seen.includes(idsOf(pieces)))) return [];
  return different(outfits);
}

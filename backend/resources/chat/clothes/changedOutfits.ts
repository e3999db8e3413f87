import type { Role } from '../../../content/catalog';
import { isInSeason } from '../../../content/seasons';
import { goTogether } from '../../../items/matching';
import type { User } from '../../../users';
import { type Look, looksOf } from '../../looks/look';
import type { Outfit, Wishes } from '../../looks/outfits';
import { isSame, type Piece } from '../../looks/pieces';
import { nameOf } from '../script';
import { has, isEmpty, isWelcome, type Wish } from '../wish/wish';
import { isWornFor, preferably } from './offers';
import { different, extras, idsOf, sumOf } from './outfitPrices';
import type { Change } from './picks';
import { isSamePlace } from './suitability';

/** The places of an outfit that is changed there: a dress takes the place of top and trousers, and the other way round. */
function rolesWith(asked: readonly Role[], worn: readonly Role[]): Role[] {
  const roles = [...new Set([...worn, ...asked])];
  if (asked.includes('dress')) return roles.filter((role) => role !== 'top' && role !== 'bottom');
  const isApart = asked.includes('top') || asked.includes('bottom');
  return isApart && roles.includes('dress')
    ? [...new Set<Role>(['top', 'bottom', ...roles])].filter((role) => role !== 'dress')
    : roles;
}

/** What the changed outfits are made of, and what they have to keep to. */
interface Order {
  things: readonly Piece[];
  /** What all of them have to have. */
  given: readonly Piece[];
  wishes: Wishes;
  wish: Wish;
  change: Change;
}

/** The places for which something is wanted. */
const rolesAsked = ({ things, wish: { wanted } }: Order) => [
  ...new Set(things.filter((piece) => !isEmpty(wanted) && has(piece, wanted)).map(({ role }) => role)),
];

const isAsked = (piece: Piece, order: Order) =>
  !rolesAsked(order).includes(piece.role) || has(piece, order.wish.wanted);

/** What can take the place of an outfit's old things, beside the pieces that stay. The best comes first. */
function replacementsFor(old: readonly Piece[], role: Role, style: number, pieces: readonly Piece[], order: Order) {
  const { things, wishes, wish, change } = order;
  const options = things.filter(
    (piece) =>
      piece.role === role &&
      isAsked(piece, order) &&
      isWelcome(piece, wish) &&
      !old.some(({ cut, color }) => piece.cut === cut && piece.color === color) &&
      isInSeason(piece, wishes.season),
  );
  const alike = preferably(options, (piece) => has(piece, change.another ?? {}), 1); // "another coat" is a coat, too
  const usual = preferably(alike, (piece) => isWornFor(style, piece), 1);
  const cheaper = usual.filter((piece) => !wish.isCheap || !old.length || sumOf([piece]) < sumOf(old));
  const goesWithAll = (piece: Piece) => pieces.every((other) => goTogether(piece, other));
  const cost = (piece: Piece) => wishes.against(piece) + ((wish.most ?? wish.isCheap) ? sumOf([piece]) : 0);
  const best = preferably(cheaper.length ? cheaper : [...old], goesWithAll, 1);
  return [...best].sort((a, b) => cost(a) - cost(b));
}

/** One outfit with the changes; undefined if nothing is left for one of its places. `n`: takes the n-th best things. */
function changed({ items, look_style_id }: Look, n: number, order: Order): Piece[] | undefined {
  const { given, change } = order;
  const isRefused = (piece: Piece) => change.refused.some((traits) => has(piece, traits));
  const isExchanged = (piece: Piece) => change.another !== undefined && has(piece, change.another);
  const before = items.map(({ look_clothing_item_id, ...piece }): Piece => piece);
  const worn = [...given, ...before.filter((piece) => !given.some((one) => isSamePlace(one, piece)))];
  const asked = rolesAsked(order);
  const roles = rolesWith(
    asked,
    worn.map(({ role }) => role),
  );
  // what the user sees has been all right so far
  const pieces = worn.filter(
    (piece) =>
      roles.includes(piece.role) &&
      (given.includes(piece) || (isAsked(piece, order) && !isRefused(piece) && !isExchanged(piece))),
  );
  for (const role of roles.filter((role) => !pieces.some((piece) => piece.role === role))) {
    const old = worn.filter((piece) => piece.role === role);
    if (extras.includes(role) && !asked.includes(role) && old.some(isRefused)) continue; // "without the hat"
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

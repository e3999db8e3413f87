import type { Role } from '../../../content/catalog';
import { isInSeason } from '../../../content/seasons';
import { goTogether } from '../../../items/matching';
import type { User } from '../../../users';
import { looksOf } from '../../looks/look';
import type { Outfit, Wishes } from '../../looks/outfits';
import { isSame, type Piece } from '../../looks/pieces';
import { nameOf } from '../script';
import { has, isEmpty, isWelcome } from '../wish/wish';
import { isWornFor, preferably } from './offers';
import { different, extras, idsOf, sumOf } from './outfitPrices';
import type { Talk } from './picks';

/** The places of an outfit that is changed there: a dress takes the place of top and trousers, and the other way round. */
function rolesWith(asked: readonly Role[], worn: readonly Role[]): Role[] {
  const roles = [...new Set([...worn, ...asked])];
  if (asked.includes('dress')) return roles.filter((role) => role !== 'top' && role !== 'bottom');
  const isApart = asked.includes('top') || asked.includes('bottom');
  return isApart && roles.includes('dress')
    ? [...new Set<Role>(['top', 'bottom', ...roles])].filter((role) => role !== 'dress')
    : roles;
}

/** The same outfits as before, changed only where the wish asks for it. Empty if that can't be done. */
export function changeOutfits(
  user: User,
  count: number,
  things: readonly Piece[],
  wishes: Wishes,
  talk: Talk,
): Outfit[] {
  const { wish, change } = talk;
  const looks = looksOf(user).filter(({ look_id }) => change?.lookIds.includes(look_id));
  const asked = isEmpty(wish.wanted) ? [] : things.filter((piece) => has(piece, wish.wanted));
  const rolesAsked = [...new Set(asked.map(({ role }) => role))];
  const isRight = (piece: Piece) =>
    isWelcome(piece, wish) && (!rolesAsked.includes(piece.role) || has(piece, wish.wanted));

  const changed = Array.from({ length: looks.length && count }, (_, n) => {
    const { items, look_style_id, title } = looks[n % looks.length];
    const worn = items.map(({ look_clothing_item_id, ...piece }): Piece => piece);
    const roles = rolesWith(
      rolesAsked,
      worn.map(({ role }) => role),
    );
    const isKept = (piece: Piece) => isRight(piece) && !(change?.another && has(piece, change.another));
    const pieces = worn.filter((piece) => roles.includes(piece.role) && isKept(piece));
    for (const role of roles.filter((role) => !pieces.some((piece) => piece.role === role))) {
      const options = things.filter(
        (piece) =>
          piece.role === role &&
          isRight(piece) &&
          !worn.some(({ cut, color }) => piece.cut === cut && piece.color === color) &&
          isInSeason(piece, wishes.season),
      );
      const usual = preferably(options, (piece) => isWornFor(look_style_id, piece), 1);
      const matching = preferably(usual, (piece) => pieces.every((other) => goTogether(piece, other)), 1);
      const cost = (piece: Piece) => wishes.against(piece) + (wish.most ? sumOf([piece]) : 0);
      const best = [...matching].sort((a, b) => cost(a) - cost(b));
      if (best.length) pieces.push(best[n % Math.min(best.length, count)]);
      else if (!extras.includes(role)) return undefined;
    }
    const inOrder = roles.flatMap((role) => pieces.filter((piece) => piece.role === role));
    const news = pieces.filter((piece) => !worn.some((other) => isSame(piece, other)));
    // the same outfit with other shoes is known by its shoes
    const isKnownByOne = looks.length === 1 && news.length === 1;
    return { look_style_id, title: isKnownByOne ? `With ${nameOf(news[0])}` : title, pieces: inOrder };
  }).filter((outfit) => outfit !== undefined);

  const seen = looks.map(({ items }) => idsOf(items));
  // who points at one wants to see that one, even if it's right already
  if (looks.length > 1 && changed.every(({ pieces }) => seen.includes(idsOf(pieces)))) return [];
  return different(changed);
}

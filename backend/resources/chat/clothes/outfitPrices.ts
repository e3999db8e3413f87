import { catalogItem, type Role } from '../../../content/catalog';
import type { Outfit } from '../../looks/outfits';
import type { Piece } from '../../looks/pieces';
import { has, isEmpty, type Wish } from '../wish/wish';

/** What outfits cost, and how they fit into a budget. */

/** The price of an outfit: what its things from the shops cost together. */
export const sumOf = (pieces: readonly Piece[]) =>
  pieces.reduce((sum, { clothingItemId = 0 }) => sum + (catalogItem(clothingItemId)?.price ?? 0), 0);

export const idsOf = (pieces: readonly Piece[]) =>
  `${pieces.map(({ clothingItemId, imageId }) => clothingItemId ?? imageId)}`;

/** Each outfit once. */
export const different = (outfits: readonly Outfit[]) => [
  ...new Map(outfits.map((outfit) => [idsOf(outfit.pieces), outfit])).values(),
];

/** What an outfit can do without, in this order. */
export const extras: Role[] = ['small', 'bag', 'outer'];

/** Outfits within the price limit, if need be without shoes, or else the cheapest ones. */
export function affordable(count: number, { most = 0, wanted }: Wish, compose: (worth: number) => Outfit[]): Outfit[] {
  const isAsked = (piece: Piece) => !isEmpty(wanted) && has(piece, wanted);
  const trim = ({ pieces, ...outfit }: Outfit, roles: Role[]): Outfit => ({
    ...outfit,
    pieces: roles.reduce(
      (left, role) => (sumOf(left) > most ? left.filter((piece) => piece.role !== role || isAsked(piece)) : left),
      pieces,
    ),
  });
  const tries = [0, 2, 10, 100].flatMap(compose); // those that suit best come first
  const trimmed = [extras, [...extras, 'shoes' as const]].map((roles) =>
    different(tries.map((outfit) => trim(outfit, roles))),
  );
  const found = trimmed
    .map((outfits) => outfits.filter(({ pieces }) => sumOf(pieces) <= most))
    .find(({ length }) => length);
  return (found ?? trimmed[1].sort((a, b) => sumOf(a.pieces) - sumOf(b.pieces))).slice(0, count);
}

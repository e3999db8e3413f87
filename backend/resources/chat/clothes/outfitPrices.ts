import { catalogItem, type Garment, type Role, roleOf } from '../../../content/catalog';
import type { Outfit } from '../../looks/outfits';
import type { Piece } from '../../looks/pieces';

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

export const mainFirst: Role[] = ['dress', 'bottom', 'top', 'outer', 'shoes', 'bag', 'small'];
export const inOrder = <T extends Garment>(garments: readonly T[]) =>
  mainFirst.flatMap((role) => garments.filter((garment) => roleOf(garment) === role));

/** Whether the garments make an outfit without anything else. */
export const areWhole = (garments: readonly Garment[]) => {
  const roles = garments.map(roleOf);
  const isDressed = roles.includes('dress') || (roles.includes('top') && roles.includes('bottom'));
  return isDressed && roles.includes('shoes');
};

/** What an outfit can do without, in this order. */
export const extras: Role[] = ['small', 'bag', 'outer'];

/** Outfits within the price limit, if need be without shoes, or else the cheapest ones. */
export function affordable(
  count: number,
  most: number,
  isAsked: (piece: Piece) => boolean,
  compose: (worth: number) => Outfit[],
): Outfit[] {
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

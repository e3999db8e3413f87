import { groupTypeOf } from '../../content/catalog';
import { isInSeason } from '../../content/seasons';
import { wardrobeOf } from '../../items/closet';
import type { User } from '../../users';
import type { World } from '../../world';
import { likesOf } from '../likes';
import { addLooks, type Look, looksOf } from './look';
import { composeOutfits } from './outfits';
import { ownPiece, type Piece } from './pieces';
import { shopPieces, wishesOf } from './taste';

/** Looks made of what the user has: new ones for each new garment, and none with a garment that is gone. */

const first = 10;
const further = 5;

/** How many garments of a type, tops and bottoms, it takes to make outfits of them alone. */
export const targetCounts: Record<string, number> = { 1: 4, 2: 3 };

const piecesOf = (user: User) =>
  wardrobeOf(user)
    .map(ownPiece)
    .filter((piece) => piece !== undefined);

export const hasEnough = (user: User) =>
  Object.entries(targetCounts).every(
    ([type, target]) => piecesOf(user).filter((piece) => groupTypeOf(piece) === Number(type)).length >= target,
  );

/** What an outfit needs is gone: so is the outfit, unless the user likes it. A garment that comes back counts as new. */
function forgetGone(user: User, isThere: (imageId: number) => boolean) {
  const looks = looksOf(user);
  const isWearable = ({ kind, look_id, items }: Look) =>
    !kind.startsWith('wardrobe') ||
    likesOf(user).looks.includes(look_id) ||
    items.every(({ imageId }) => !imageId || isThere(imageId));
  looks.splice(0, looks.length, ...looks.filter(isWearable));
  for (const look of looks.filter(({ kind }) => kind.startsWith('wardrobe')))
    look.basis = look.basis
      .split(',')
      .filter((id) => isThere(Number(id)))
      .join();
}

/** Outfits of the user's garments alone, or together with things of the shops. */
export function wardrobeLooks(world: World, user: User, kind: 'wardrobe' | 'wardrobe_only'): Look[] {
  const own = piecesOf(user);
  const ids = new Set(own.map(({ imageId }) => imageId)); // there may be thousands
  forgetGone(user, (imageId) => ids.has(imageId));
  const looks = () => looksOf(user).filter((look) => look.kind === kind);

  const known = new Set(looks()[0]?.basis.split(','));
  const isKnown = ({ imageId }: Piece) => known.has(`${imageId}`);
  const wishes = wishesOf(world, user);
  // a coat that comes in July waits for its season
  const worn = own.filter((piece) => isKnown(piece) || isInSeason(piece, wishes.season));
  const fresh = worn.filter((piece) => !isKnown(piece));
  if (fresh.length && (kind === 'wardrobe' || hasEnough(user))) {
    const count = known.size ? further : first;
    const outfits = composeOutfits(count, kind === 'wardrobe' ? [...own, ...shopPieces(user)] : own, {
      ...wishes,
      around: Array.from({ length: count }, (_, n) => fresh[Math.floor((n * fresh.length) / count)]),
      // what they have is worn before something new is bought
      against: (piece) => wishes.against(piece) + (piece.imageId ? 0 : 100),
    });
    addLooks(world, user, outfits, () => ({
      kind,
      origin: 'wardrobe',
      basis: worn.map(({ imageId }) => imageId).join(),
    }));
  }
  return looks();
}

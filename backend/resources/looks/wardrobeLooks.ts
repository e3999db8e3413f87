import { groupTypeOf } from '../../content/catalog';
import { isInSeason, seasonality } from '../../content/seasons';
import { demoAccount } from '../../demoUsers';
import { wardrobeOf } from '../../items/closet';
import type { User } from '../../users';
import type { World } from '../../world';
import { likesOf } from '../likes';
import { addLooks, type Look, looksOf } from './look';
import { composeOutfits } from './outfits';
import { ownPiece, type Piece } from './pieces';
import { shopPieces, wishesOf } from './taste';

/** Looks made from the user's wardrobe. A new garment brings new looks; when a garment is gone, its looks go, too. */

const first = 10;
const further = 5;

/** How many tops (1) and bottoms (2) it takes to make outfits from the wardrobe alone. */
export const targetCounts: Record<string, number> = { 1: 4, 2: 3 };

const piecesOf = (user: User) =>
  wardrobeOf(user)
    .map(ownPiece)
    .filter((piece) => piece !== undefined);

export const hasEnough = (user: User) =>
  Object.entries(targetCounts).every(
    ([type, target]) => piecesOf(user).filter((piece) => groupTypeOf(piece) === Number(type)).length >= target,
  );

/** Removes looks with a garment that is gone, unless the user likes them. If it comes back, it counts as new. */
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

/** Outfits from the user's wardrobe, alone or together with items of the shops. */
export function wardrobeLooks(world: World, user: User, kind: 'wardrobe' | 'wardrobe_only'): Look[] {
  const own = piecesOf(user);
  const ids = new Set(own.map(({ imageId }) => imageId)); // a set, as there may be thousands
  forgetGone(user, (imageId) => ids.has(imageId));
  const looks = () => looksOf(user).filter((look) => look.kind === kind);

  const known = new Set(looks()[0]?.basis.split(','));
  const isKnown = ({ imageId }: Piece) => known.has(`${imageId}`);
  const wishes = wishesOf(world, user);
  // a coat that is added in July gets its outfits in winter
  const worn = own.filter((piece) => isKnown(piece) || isInSeason(piece, wishes.season));
  const seasonal = (piece: Piece) => seasonality(piece, wishes.season);
  const fresh = worn.filter((piece) => !isKnown(piece)).sort((a, b) => seasonal(b) - seasonal(a));
  if (fresh.length && (kind === 'wardrobe' || hasEnough(user))) {
    const count = known.size ? further : first;
    const outfits = composeOutfits(count, kind === 'wardrobe' ? [...own, ...shopPieces(user)] : own, {
      ...wishes,
      around: Array.from({ length: count }, (_, n) => fresh[Math.floor((n * fresh.length) / count)]),
      // the user's own things are taken before items of the shops
      against: (piece) => wishes.against(piece) + (piece.imageId ? 0 : 100),
    });
    const made = addLooks(world, user, outfits, () => ({
      kind,
      origin: 'wardrobe',
      basis: worn.map(({ imageId }) => imageId).join(),
    }));
    // demo accounts begin with a closet, and so with its outfits
    if (!known.size && demoAccount(user)) for (const look of made) look.ready = 0;
  }
  return looks();
}

import { catalogItem } from '../../content/catalog';
import { badRequest, notFound } from '../../general/errors';
import { closetOf } from '../../items/closet';
import { garmentsFrom } from '../../items/photo/find';
import { typeOf } from '../../photos';
import type { User } from '../../users';
import type { World } from '../../world';
import { inGroup } from '../closet/groups';
import { addLooks, type Look, looksOf } from './look';
import { composeOutfits } from './outfits';
import { ownPiece, type Piece, shopPiece } from './pieces';
import { shopPieces, wishesOf } from './taste';

/** What the app wants outfits for: a shop's item, a garment or a photo of the user's, or colors. */
export const lookRequest = {
  mode: '',
  clothing_item_id: 0,
  user_clothing_item_id: 0,
  ml_category_group_id: 0,
  /** "RRGGBB". */
  colors: [''],
  custom_origin: '',
  limit: 0,
};
export type LookRequest = typeof lookRequest;

const usualCount = 5;
const mostAtOnce = 10;

/** The garment in a photo that came with the request. */
async function photographed(world: World, user: User, photo: Buffer, groupId?: number): Promise<Piece | undefined> {
  if (!typeOf(photo)) throw badRequest('This file is not a photo');
  const [found] = await garmentsFrom(world, user, photo);
  return found && ownPiece(inGroup(user, found, groupId));
}

function known(user: User, { clothing_item_id, user_clothing_item_id }: Partial<LookRequest>): Piece | undefined {
  if (user_clothing_item_id) {
    const garment = closetOf(user).find(({ image_id }) => image_id === user_clothing_item_id);
    if (!garment) throw notFound('No such garment');
    return ownPiece(garment);
  }
  const item = catalogItem(clothing_item_id ?? 0);
  if (!item) throw notFound('No such item');
  return shopPiece(item);
}

/** Makes looks around one thing, or in some colors. For make-up it makes none. */
export async function makeRequested(
  world: World,
  user: User,
  request: Partial<LookRequest>,
  photo?: Buffer,
): Promise<Look[]> {
  const { mode, colors, custom_origin, limit = usualCount } = request;
  const wishes = wishesOf(world, user);
  const purpose = { kind: 'asked', origin: custom_origin ?? 'get_inspired', mode } as const;
  const count = Math.min(limit, mostAtOnce);

  if (mode === 'FREE_COLORS') {
    const palette = (colors ?? []).filter((color) => /^[\da-f]{6}$/i.test(color));
    const outfits = composeOutfits(count, shopPieces(user), palette.length ? { ...wishes, palette } : wishes);
    return addLooks(world, user, outfits, () => ({ ...purpose, basis: palette.join() }));
  }
  const isOwn = request.user_clothing_item_id !== undefined;
  const piece =
    photo && !isOwn ? await photographed(world, user, photo, request.ml_category_group_id) : known(user, request);
  if (!piece) return [];
  const outfits = composeOutfits(count, shopPieces(user), { ...wishes, around: [piece] });
  return addLooks(world, user, outfits, () => ({ ...purpose, basis: aboutPiece(piece) }));
}

const aboutPiece = ({ clothingItemId, imageId, photo }: Partial<Piece>) =>
  imageId ? `garment ${imageId}` : clothingItemId ? `item ${clothingItemId}` : `${photo}`;

/** The looks around one thing. The first request for them makes them. */
export async function looksAround(world: World, user: User, request: Partial<LookRequest>): Promise<Look[]> {
  const basis = aboutPiece({ clothingItemId: request.clothing_item_id, imageId: request.user_clothing_item_id });
  const made = looksOf(user).filter((look) => look.kind === 'asked' && look.basis === basis);
  if (made.length) return made;
  const mode = request.user_clothing_item_id ? 'PHOTO_ITEM' : 'CLOTHING_ITEM';
  return makeRequested(world, user, { ...request, mode });
}

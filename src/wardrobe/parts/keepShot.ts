import type { User } from '@/api/api';
import { thisUser } from '@/api/credentials';
import type { Shot } from '@/api/records';
import { deleteUserClothingItem, patchShot } from '@/api/userClothingItemsAPI';
import { strings } from '@/i18n/strings';
import { hideError, showError, updateWardrobe, updateWardrobeLooks } from '@/state/events';
import { getRemoteString, WARDROBE_V2 } from '@/state/experiments';
import { whenUserChanges } from '@/state/sharedState';
import { getShot, removeShot, setShots, tellOfNewGarments } from '../shots';
import { refreshStat } from '../stat';

/** Garments that the user has put into the closet since the app started, saved by the backend or not. */
const wanted = new Set<number>();
whenUserChanges(() => wanted.clear());

/**
 * Puts a garment into the closet or takes it out. Resolves to the garment as it is then. After a failure it shows an
 * error and resolves to undefined.
 */
export async function keepShot(shot: Shot, isKept = true): Promise<Shot | undefined> {
  const { image_id } = shot;
  const user = thisUser();
  hideError();
  if (isKept) wanted.add(image_id);
  else wanted.delete(image_id);
  const isNewWardrobe = (await getRemoteString(WARDROBE_V2)) === 'true';
  const change = { is_liked: isKept, app_screen: isNewWardrobe ? 'wardrobe_v2' : undefined };
  const saved = await patchShot(image_id, change, user);
  if (!user.isHere()) return undefined;
  if (!saved) {
    showError(strings.badConnection2);
    return undefined;
  }
  const kept = { ...saved, clothing_item: shot.clothing_item ?? saved.clothing_item };
  setShots([kept]);
  if (isKept) tellOfNewGarments();
  tellOfChange();
  return kept;
}

/** Deletes a garment for good. After a failure it shows an error and resolves to false. */
export async function deleteShot(id: number): Promise<boolean> {
  const user = thisUser();
  hideError();
  const isGone = await deleteUserClothingItem(id, { user, once: true });
  if (!user.isHere()) return false;
  if (!isGone) {
    showError(strings.badConnection2);
    return false;
  }
  wanted.delete(id);
  removeShot(id);
  tellOfChange();
  return true;
}

/** Deletes a garment that was only looked at, unless the user has put it into the closet meanwhile. Never rejects. */
export async function dropShot({ image_id: id, item }: Shot, user: User): Promise<void> {
  if (item.is_liked || wanted.has(id) || getShot(id)?.item.is_liked) return;
  // after a failure the garment stays in the lists
  if (await deleteUserClothingItem(id, { user })) removeShot(id);
}

function tellOfChange() {
  updateWardrobe();
  updateWardrobeLooks();
  void refreshStat();
}

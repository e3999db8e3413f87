import { rememberUser, thisUser } from '@/api/credentials';
import type { Shot, UserClothingItem } from '@/api/records';
import { patchShot, type ShotChange } from '@/api/userClothingItemsAPI';
import { strings } from '@/i18n/strings';
import { hideError, showError, updateWardrobe } from '@/state/events';
import { whenUserChanges } from '@/state/sharedState';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { getShot, setShots } from '../shots';
import { beingJudged } from '../useGarmentName';

/** Resolves to false if the backend hasn't saved the change; the user sees an error then. */
async function save(shot: Shot, change: ShotChange): Promise<boolean> {
  const user = thisUser();
  hideError();
  const reply = await patchShot(shot.image_id, { ...change, long_polling_classify: true }, user).catch(() => null);
  if (!user.isHere()) return true; // the next user sees no error of the one before
  if (!reply?.body) {
    showError(strings.badConnection2);
    return false;
  }
  setShots([{ ...reply.body, clothing_item: getShot(shot.image_id)?.clothing_item ?? shot.clothing_item }]);
  updateWardrobe();
  return true;
}

type Words = Pick<UserClothingItem['additional_info'], 'item_title' | 'item_brand_name' | 'item_description'>;

/** Sends only what the user has changed since the page opened: the backend may know a brand by its id alone. */
export async function saveWords(shot: Shot, typed: Words, known: Words): Promise<boolean> {
  const keys = ['item_title', 'item_brand_name', 'item_description'] as const;
  const changed = keys.filter((key) => typed[key] !== known[key]);
  const isSaved = await save(shot, Object.fromEntries(changed.map((key) => [key, typed[key]?.trim() || null])));
  if (isSaved) KivAnalytics.sendEvent(AnalyticsEventsEnum.itemSaveChanges);
  return isSaved;
}

/** The kinds that the user has chosen and that aren't saved yet, by the garment's id. */
const wanted = new Map<number, number>();
whenUserChanges(() => wanted.clear());

/**
 * Shows a garment's new kind at once, and the former one again if it can't be saved. If the user chooses another kind
 * while one is being saved, that is sent afterwards: at the same time, the older choice could arrive last on a slow
 * line.
 */
export async function saveCategory(shot: Shot, chosen: number): Promise<void> {
  const { image_id: id } = shot;
  const isSameUser = rememberUser();
  const now = () => getShot(id) ?? shot;
  const show = ({ ml_category_group_id, ml_category }: Kind) =>
    setShots([{ ...now(), item: { ...now().item, ml_category_group_id, ml_category } }]);
  const showWanted = () => show({ ml_category_group_id: wanted.get(id) ?? chosen, ml_category: beingJudged });
  let kept: Kind = now().item;
  const isSaving = wanted.has(id);
  wanted.set(id, chosen);
  if (isSaving) return showWanted();

  for (let sent: number | undefined; isSameUser() && sent !== wanted.get(id); ) {
    sent = wanted.get(id);
    showWanted();
    if (await save(shot, { ml_category_group_id: sent })) kept = now().item;
    else show(kept);
  }
  if (isSameUser()) wanted.delete(id);
}

type Kind = Pick<UserClothingItem, 'ml_category_group_id' | 'ml_category'>;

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

/** Tells whether the backend kept the change; if it didn't, the user hears of it. */
async function save(shot: Shot, change: ShotChange): Promise<boolean> {
  const user = thisUser();
  hideError();
  const reply = await patchShot(shot.image_id, { ...change, long_polling_classify: true }, user).catch(() => null);
  if (!user.isHere()) return true; // it is no matter of the next one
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

/** The kinds that the user has chosen and the backend hasn't taken yet, by garment. */
const wanted = new Map<number, number>();
whenUserChanges(() => wanted.clear());

/**
 * The garment moves to its new kind at once, and back if that can't be saved. Who chooses again meanwhile has that saved
 * next: on a slow line the older choice could arrive last.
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

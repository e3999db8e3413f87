import { rememberUser } from '@/api/credentials';
import type { Shot, UserClothingItem } from '@/api/records';
import { patchShot, type ShotChange } from '@/api/userClothingItemsAPI';
import { strings } from '@/i18n/strings';
import { hideError, showError, updateWardrobe } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { getShot, setShots } from '../shots';
import { beingJudged } from '../useGarmentName';

/** Tells whether the backend kept the change; if it didn't, the user hears of it. */
async function save(shot: Shot, change: ShotChange): Promise<boolean> {
  const isSameUser = rememberUser();
  hideError();
  const reply = await patchShot(shot.image_id, { ...change, long_polling_classify: true }).catch(() => null);
  if (!isSameUser()) return true; // it is no matter of the next one
  if (!reply?.body) {
    showError(strings.badConnection2);
    return false;
  }
  setShots([{ ...reply.body, clothing_item: getShot(shot.image_id)?.clothing_item ?? shot.clothing_item }]);
  updateWardrobe();
  return true;
}

type Words = { title: string; brand: string; description: string };

export async function saveWords(shot: Shot, { title, brand, description }: Words): Promise<boolean> {
  const isSaved = await save(shot, {
    item_title: title.trim() || null,
    item_brand_name: brand.trim() || null,
    item_description: description.trim() || null,
  });
  if (isSaved) KivAnalytics.sendEvent(AnalyticsEventsEnum.itemSaveChanges);
  return isSaved;
}

/** The garment moves to its new kind at once, and back if that can't be saved. */
export async function saveCategory(shot: Shot, ml_category_group_id: number): Promise<void> {
  const { item } = getShot(shot.image_id) ?? shot;
  const show = (changes: Partial<UserClothingItem>) => {
    const now = getShot(shot.image_id) ?? shot;
    setShots([{ ...now, item: { ...now.item, ...changes } }]);
  };
  show({ ml_category_group_id, ml_category: beingJudged });
  if (await save(shot, { ml_category_group_id })) return;
  show({ ml_category_group_id: item.ml_category_group_id, ml_category: item.ml_category });
}

import { thisUser } from '@/api/credentials';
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
  const saved = await patchShot(shot.image_id, { ...change, long_polling_classify: true }, user);
  if (!user.isHere()) return true; // the next user sees no error of the one before
  if (!saved) {
    showError(strings.badConnection2);
    return false;
  }
  setShots([{ ...saved, clothing_item: getShot(shot.image_id)?.clothing_item ?? shot.clothing_item }]);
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

type Kind = Pick<UserClothingItem, 'ml_category_group_id' | 'ml_category'>;

/** The kind chosen last and the saved one, by the garment's id. Kept until the backend has replied to all changes. */
const choices = new Map<number, { wanted: Kind; saved: Kind }>();
whenUserChanges(() => choices.clear());

/** Shows a garment's new kind at once, and the saved one again if the new one can't be saved. */
export async function saveCategory(shot: Shot, ml_category_group_id: number): Promise<void> {
  const { image_id: id } = shot;
  const now = () => getShot(id) ?? shot;
  const show = ({ ml_category_group_id, ml_category }: Kind) =>
    setShots([{ ...now(), item: { ...now().item, ml_category_group_id, ml_category } }]);
  const wanted = { ml_category_group_id, ml_category: beingJudged };
  const choice = { wanted, saved: choices.get(id)?.saved ?? now().item };
  choices.set(id, choice);
  show(wanted);
  const isSaved = await save(shot, { ml_category_group_id });

  const last = choices.get(id);
  if (!last) return; // the user has left
  if (isSaved) last.saved = now().item;
  show(last === choice ? last.saved : last.wanted);
  if (last === choice) choices.delete(id);
}

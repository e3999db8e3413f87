import { thisUser } from '@/api/credentials';
import { generateLookFromForm } from '@/api/looksAPI';
import { appendPhoto, fitPhoto } from '@/device/photo';
import { LooksModes } from '@/state/enums';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

type Wish = {
  /** A photo of a garment. Not needed for a garment that the backend knows. */
  imageUri?: string;
  user_clothing_item_id?: number;
  ml_category_group_id?: number;
  /** The origin that the new outfits get. */
  customOrigin?: string;
};

/** Requests outfits with a garment from a photo. Resolves to null after a failure. */
export async function generateLookFromClothingItemFromImage({ imageUri, customOrigin, ...garment }: Wish) {
  const user = thisUser();
  const form = new FormData();
  const payload = { generate: true, mode: LooksModes.PHOTO_ITEM, ...garment, custom_origin: customOrigin };
  form.append('payload', JSON.stringify(payload));
  if (imageUri) await appendPhoto(form, 'image', (await fitPhoto(imageUri, { max: 1200, quality: 0.8 })).uri);
  const looks = await generateLookFromForm(form, user);
  if (looks && !imageUri) KivAnalytics.howToWearPhotoSubmit();
  return looks;
}

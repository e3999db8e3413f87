import { thisUser } from '@/api/credentials';
import type { Shot } from '@/api/records';
import { addShot, uploadAiStylistPhoto } from '@/api/userClothingItemsAPI';
import { strings } from '@/i18n/strings';
import { garmentPhoto } from './garmentPhoto';
import { setShots } from './shots';

type PhotographedItem = {
  /** The photo's address on the phone. */
  image_path: string;
  ml_category_group_id: number;
  item_origin: string;
  imageFolder: string;
  /** How many outfits to make with it. */
  generate_looks?: number;
};

/**
 * Makes a garment from a photo and judges how it suits the user. Rejects with a message for the user, or an empty one.
 */
export async function getCompabilityByImage(photographed: PhotographedItem): Promise<Shot> {
  const { image_path, imageFolder, generate_looks, ...item } = photographed;
  const user = thisUser();
  const { url } = await uploadAiStylistPhoto({ photo: image_path, folder: imageFolder }).catch(blameLine);
  const wish = generate_looks ? { generate_looks } : { use_detector: true, long_polling_classify: true };
  let refusal = strings.unexpectedError;
  const adding = addShot({ url, ...item, ...wish }, user, (message) => (refusal = message));
  const { body: shot, status } = await adding.catch(blameLine);
  if (status < 500) garmentPhoto.drop(); // the backend has judged it, also if it refuses it
  if (!shot) throw new Error(refusal);
  const { state, error_message_localized } = shot.item.classification_context;
  if (state === 'FAILED') throw new Error(error_message_localized);
  if (typeof shot.compatibility.score_compatibility_v2?.match !== 'boolean') throw new Error();
  if (user.isHere()) setShots([shot]);
  return shot;
}

/** The messages of storage and network errors aren't meant for users. */
function blameLine(): never {
  throw new Error(strings.badConnection2);
}

import { useRef, useState } from 'react';
import { thisUser } from '@/api/credentials';
import type { ClothingItem, UserClothingItem } from '@/api/records';
import { addShot, CreationFlow, keepShotPatiently } from '@/api/userClothingItemsAPI';
import { MessageType } from '@/chat/messages';
import { DialogueTypes } from '@/chat/starterCases';
import { strings } from '@/i18n/strings';
import { usePSCompleted } from '@/navigation/guards';
import { navigateByName, rememberWayBack } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { showError } from '@/state/events';
import { CameraFlowType } from '@/stylist/flows';
import { photographGarment } from '@/stylist/photographGarment';
import { chooseGarment } from '@/wardrobe/chooseGarment';
import { tellOfNewGarments } from '@/wardrobe/shots';

const sourcePath = 'onboarding';

/**
 * Lets the user choose a garment to learn about, from a photo of theirs or from the stylist's suggestions. Both ways
 * save it in the closet, return to the quiz and call `onChosen`.
 */
export function useOnboardingPhotoUpload(onChosen: () => void) {
  const [garment, setGarment] = useState<UserClothingItem>();
  const { ifPSCompleted } = usePSCompleted();
  const isAdding = useRef(false);

  function goOnWith(chosen: UserClothingItem, closeAll: () => void) {
    setGarment(chosen);
    closeAll();
    onChosen();
  }

  function onUploadPress() {
    const closeAll = rememberWayBack();
    const camera = { sourcePath, flowType: CameraFlowType.aiStylist };

    function takePhoto() {
      closeAll();
      photographGarment({ sourcePath, camera, onPhoto: search });
    }
    const search = (photo_url: string) =>
      chooseGarment({
        ...{ photo_url, sourcePath, app_screen: 'ai_stylist', creation_flow: CreationFlow.matchCheck },
        takeAgain: takePhoto,
        onChosen(chosen, unselected) {
          void keep(chosen.image_id, unselected);
          goOnWith(chosen, closeAll);
        },
      });
    ifPSCompleted(takePhoto);
  }

  function onChatPress() {
    const closeAll = rememberWayBack();

    async function add({ clothing_item_id }: ClothingItem) {
      if (isAdding.current) return;
      isAdding.current = true;
      const user = thisUser();
      const wish = { clothing_item_id, is_liked: true, app_screen: 'onboarding_1_14' };
      const { body: shot } = await addShot(wish, user).catch(() => ({ body: undefined }));
      isAdding.current = false;
      if (!user.isHere()) return;
      if (!shot) return showError(strings.badConnection2); // the chat stays open for another attempt
      tellOfNewGarments();
      goOnWith(shot.item, closeAll);
    }

    navigateByName(ScreenNames.AIStylistChatDemo, {
      sendMessageParams: {
        message_type: MessageType.dialogue,
        dialogue_sequence: DialogueTypes.onboardingV1_14,
        dialogue_start: true,
      },
      flow: sourcePath,
      onCatalogItemSelect: (item) => void add(item),
    });
  }

  return { garment, clearData: () => setGarment(undefined), onUploadPress, onChatPress };
}

/** Saves the chosen garment of a photo in the closet, and discards the photo's other garments. */
async function keep(chosen: number, unselected: number[]) {
  if ((await keepShotPatiently(chosen, unselected, thisUser())) !== null) tellOfNewGarments();
}

import { useAccountContext } from '@/api/AccountProvider';
import { navigateByName } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import {
  StyleCourseCardTypes,
  usePatchProfileStyleCourseAndUpdate,
} from '@/styleformula/usePatchProfileStyleCourseAndUpdate';
import { CameraFlowType } from '@/stylist/flows';
import { useRecognizeItems } from '@/wardrobe/useRecognizeItems';
import { mainChat } from '../chats';
import { sendMessage } from '../engine/sendMessage';
import { AddedImageSource, MessageType } from '../messages';
import { dismissCameraTip } from './viewState';

/**
 * Returns a function that opens the camera, recognizes the garment in the photo and asks for the stylist's opinion on
 * it. `message_source`: where the user started it, for analytics.
 */
export function usePhotoMessage(flow?: string) {
  const recognizeItems = useRecognizeItems();
  const { styleCourse } = useAccountContext();
  const markStep = usePatchProfileStyleCourseAndUpdate();

  return (message_source: string) => {
    dismissCameraTip();
    navigateByName(ScreenNames.cameraWithGallery, {
      flowType: CameraFlowType.aiStylist,
      onTakeImage: (imageUrl) =>
        void recognizeItems({
          imageUrl,
          fromChat: true,
          async onShotReady({ image_id, item }) {
            const reply = await sendMessage(
              mainChat,
              {
                message_type: MessageType.image,
                user_clothing_item_id: image_id,
                source: AddedImageSource.cameraButton,
              },
              { options: { shot: item }, eventProperties: { message_source } },
            );
            if (reply && flow === 'course' && !styleCourse.guide_chat) markStep(StyleCourseCardTypes.guideChat);
          },
        }),
    });
  };
}

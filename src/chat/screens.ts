import type { ClothingItem } from '@/api/records';
import type { Registry } from '@/navigation/registry';
import type { SendMessageParams } from './messages';

export type ChatTabParams =
  | {
      /** Sent as soon as the chat opens. */
      sendMessageParams?: SendMessageParams;
    }
  | undefined;

export type ChatScreenParams =
  | {
      sendMessageParams?: SendMessageParams;
      showBackButton?: boolean;
      /** The flow that led here, for analytics. "course" stands for the style course. */
      flow?: string;
    }
  | undefined;

export type ChatDemoParams =
  | {
      sendMessageParams?: SendMessageParams;
      /** Called with the item that the user has chosen. */
      onCatalogItemSelect?: (item: ClothingItem) => void;
      flow?: string;
    }
  | undefined;

export type ItemsListParams = { data: ClothingItem[] };

export type ChatParams = {
  webWidgetMain: ChatTabParams;
  AIStylistChat: ChatScreenParams;
  AIStylistChatDemo: ChatDemoParams;
  clothingItemsList: ItemsListParams;
  chatClothingScreen: undefined;
};
export const chatScreens: Registry<ChatParams> = {
  webWidgetMain: { load: () => import('./view/WebWidgetMainScreen') },
  AIStylistChat: { load: () => import('./view/ChatScreen') },
  AIStylistChatDemo: { load: () => import('./demo/ChatDemoScreen') },
  clothingItemsList: { load: () => import('./items/ClothingItemsListScreen') },
  chatClothingScreen: { load: () => import('./items/ChatClothingScreen') },
};

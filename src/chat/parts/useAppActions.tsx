import { CommonActions } from '@react-navigation/native';
import type { Shot, UserClothingItem } from '@/api/records';
import { strings } from '@/i18n/strings';
import { navigateByName, navigationRef } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { ChangeColorTypeModal } from '@/styleformula/ChangeColorTypeModal';
import { ChangeStyleTypeModal } from '@/styleformula/ChangeStyleTypeModal';
import { ModalType, useModal } from '@/ui/ModalProvider';
import { useWardrobeAddItemWithVideoInstruction } from '@/wardrobe/useWardrobeAddItemWithVideoInstruction';
import type { Conversation } from '../engine/conversation';
import { sendMessage } from '../engine/sendMessage';
import { ChatAppActions, type DialogueOption, EventSource, MessageType } from '../messages';
import { DialogueTypes } from '../starterCases';

const { AIStylistChat, AIStylistChatDemo, Root, wardrobeMyItems } = ScreenNames;

/**
 * For options that the app carries out itself. Returns a function that turns an option into its action. The app then
 * sends the result to the stylist.
 */
export function useAppActions(chat: Conversation) {
  const { setupModal } = useModal();
  const addItem = useWardrobeAddItemWithVideoInstruction();

  return ({ app_action, dialogue_sequence: dialogue }: DialogueOption) => {
    const say = sayings(chat, dialogue);
    /** Parameters for the list of the user's garments. If it is empty, the user can add one there. */
    const list = (onItemSelect: (shot: Shot) => void) => ({
      frontendFilter: isKept,
      fromScreen: 'chat',
      onLater: () => returnTo([wardrobeMyItems]),
      onItemSelect(shot: Shot) {
        returnTo(placesOfChat()); // closes only the list, even after a double tap
        onItemSelect(shot);
      },
    });

    const actions: Partial<Record<string, () => void>> = {
      [ChatAppActions.addToWardrobe]: () =>
        addItem({
          sourcePath: 'chat',
          onItemAdded({ addedItems }) {
            const isAllInOne = dialogue === DialogueTypes.wardrobeMatchAllInOne;
            const choice = { title: strings.selectItemToContinue, ...list((shot) => void say.garment(shot.item)) };
            const goesOn = isAllInOne || addedItems.length === 1;
            returnTo(placesOfChat(), goesOn ? undefined : { name: wardrobeMyItems, params: choice });
            if (isAllInOne) say.event(EventSource.wardrobeUpdated, dialogue);
            else if (goesOn) void say.garment(addedItems[0]);
          },
        }),
      [ChatAppActions.selectFromWardrobe]: () =>
        navigateByName(
          wardrobeMyItems,
          list(async (shot) => {
            const isSameTalk = chat.remember();
            await say.garment(shot.item);
            if (isSameTalk()) say.askForMatches(shot);
          }),
        ),
      [ChatAppActions.changeCt]: () =>
        setupModal({
          element: <ChangeColorTypeModal handleChange={() => say.event(EventSource.colorTypeChanged)} />,
          modalType: ModalType.changeColorType,
        }),
      [ChatAppActions.changeAt]: () =>
        setupModal({
          element: <ChangeStyleTypeModal handleChange={() => say.event(EventSource.archetypeChanged)} />,
          modalType: ModalType.changeStyleType,
        }),
      [ChatAppActions.clothingSuggestions]: () =>
        chat.change({ forceShowInput: true, forceShowSuggestion: true, areIdeasOpen: true }),
    };
    return actions[app_action ?? ''] ?? (() => {});
  };
}

const isKept = ({ item }: Shot) => item.is_liked;

/** The messages that the app itself sends to the stylist. */
const sayings = (chat: Conversation, dialogue?: string) => ({
  garment: (item: UserClothingItem) =>
    sendMessage(
      chat,
      {
        message_type: MessageType.image,
        user_clothing_item_id: item.image_id,
        source: dialogue && `app_action,${dialogue}`,
      },
      { options: { shot: item } },
    ),
  askForMatches: ({ image_id }: Shot) =>
    void sendMessage(
      chat,
      {
        message_type: MessageType.request_catalog,
        request_params: { matching_user_clothing_item_id: image_id, wardrobe_match: true },
      },
      { fakeResponseDelay: 1000 },
    ),
  event: (source: EventSource, dialogue_sequence?: string) =>
    void sendMessage(chat, { message_type: MessageType.event, source, dialogue_sequence }),
});

/** The screens that can hold the chat: one above the tabs, or else the tabs themselves. */
function placesOfChat(): string[] {
  const above: string[] = [AIStylistChat, AIStylistChatDemo];
  return navigationRef.getState()?.routes.some(({ name }) => above.includes(name)) ? above : [Root];
}

type Further = { name: string; params: object };

/** Closes all screens above the first one with these names. Then opens `further`, if given. */
function returnTo(names: readonly string[], further?: Further) {
  const state = navigationRef.getState();
  const place = state?.routes.findIndex(({ name }) => names.includes(name)) ?? -1;
  if (!state || place < 0) return;
  const routes = [...state.routes.slice(0, place + 1), ...(further ? [further] : [])];
  navigationRef.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 } as typeof state));
}

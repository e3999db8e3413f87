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
 * Options by which the app does something itself. Gives the operation that turns such an option into what it does; the
 * stylist hears of the outcome in a message of the app's own.
 */
export function useAppActions(chat: Conversation) {
  const { setupModal } = useModal();
  const addItem = useWardrobeAddItemWithVideoInstruction();

  return ({ app_action, dialogue_sequence: dialogue }: DialogueOption) => {
    const say = sayings(chat, dialogue);
    /** The user's garments; who has none can add one there. */
    const list = (onItemSelect: (shot: Shot) => void) => ({
      frontendFilter: isKept,
      fromScreen: 'chat',
      onLater: () => returnTo([wardrobeMyItems]),
      onItemSelect(shot: Shot) {
        returnTo(placesOfChat()); // a second tap closes no more than the list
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

/** What the app tells the stylist by itself. */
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

/** The chat stands above the tabs, or in its tab. */
function placesOfChat(): string[] {
  const above: string[] = [AIStylistChat, AIStylistChatDemo];
  return navigationRef.getState()?.routes.some(({ name }) => above.includes(name)) ? above : [Root];
}

type Further = { name: string; params: object };

/** Closes what lies above the first of these screens, and opens another one there. */
function returnTo(names: readonly string[], further?: Further) {
  const state = navigationRef.getState();
  const place = state?.routes.findIndex(({ name }) => names.includes(name)) ?? -1;
  if (!state || place < 0) return;
  const routes = [...state.routes.slice(0, place + 1), ...(further ? [further] : [])];
  navigationRef.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 } as typeof state));
}

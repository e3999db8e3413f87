import { useEffect, useMemo } from 'react';
import { currentUser } from '@/api/credentials';
import { strings } from '@/i18n/strings';
import { useShared } from '@/state/sharedState';
import {
  adoptionCasesSent,
  deleteChat,
  mainChat,
  markAdoptionCaseAsSent,
  onboardingChat,
  resetChat,
  setMessageTyped,
  typedMessages,
} from '../chats';
import { useExampleQueries } from '../exampleQueries';
import { type ChatMessage, type ChatSendOptions, MessageType, type SendMessageParams } from '../messages';
import * as starters from '../starterCases';
import { type Conversation, isAnswering } from './conversation';
import { loadOlder } from './history';
import { openConversation } from './openConversation';
import { sendMessage } from './sendMessage';

/** Both conversations with the stylist. If you need only one, use `useChat(mainChat)`, which renders less often. */
export function useChatContext() {
  return { mainChatData: useChat(mainChat), onboardingChatData: useChat(onboardingChat) };
}

const nothingTyped: Record<string, true> = {};

export type ChatData = ReturnType<typeof useChat>;

/**
 * A conversation for screens, with everything that they can do with it. The first screen that uses it starts loading
 * it.
 */
export function useChat(chat: Conversation) {
  const user = useShared(currentUser);
  const { messages, waiting, queue: _queue, ...state } = useShared(chat.state);
  const stored = useShared(chat.stored);
  const typed = useShared(typedMessages);
  useEffect(() => void openConversation(chat), [chat, user]);

  const remembered = state.hasPage ? null : stored;
  const isShown = ({ message_id }: ChatMessage) => messages.some((one) => one.message_id === message_id);
  const data = remembered ? [...messages, ...remembered.filter((one) => !isShown(one))] : messages;
  return {
    ...state,
    /** Newest first. Until the first page is loaded, it includes the messages stored on the phone. */
    data,
    /** An answer is expected, or is still being shown. */
    loading: waiting > 0,
    /** By their ids. Undefined until they are read from the phone's storage. */
    typedMessages: typed === null ? nothingTyped : typed,
    adoptionCasesSent: useShared(adoptionCasesSent) ?? [],
    markAdoptionCaseAsSent,
    ...useExampleQueries(),
    chatStarterTooltip: useChatStarterTooltip(),
    ...useMemo(() => operationsOf(chat), [chat]),
  };
}

function operationsOf(chat: Conversation) {
  const send = (params: SendMessageParams, options?: ChatSendOptions) => sendMessage(chat, params, options);
  const suggestions = (texts: [starters.DialogueTypes, string][]) =>
    texts.map(([key, text]) => ({
      key,
      text,
      onPress() {
        if (isAnswering(chat)) return;
        void send({ message_type: MessageType.dialogue, dialogue_sequence: key, dialogue_start: true, text });
      },
    }));
  const { catalogFromStyle, catalogFromWardrobe, looksFromDescription, itemsInSfFromDescription } =
    starters.DialogueTypes;
  return {
    sendMessage: send,
    /** Loads the next older messages. */
    getChatData: () => loadOlder(chat),
    resetChatData: () => resetChat(chat),
    deleteChatData: () => deleteChat(chat),
    setMessageTyped: (messageId: number) => setMessageTyped(chat, messageId),
    setChatNavigationSource: (chatNavigationSource: string) => chat.change({ chatNavigationSource }),
    /** Dialogues that the user can start with one press. */
    clothingDialoguesV2: suggestions([
      [catalogFromStyle, strings.chat_catalogFromStyleSuggest],
      [catalogFromWardrobe, strings.chat_catalogFromWardrobeSuggest],
    ]),
    clothingDialoguesV3: suggestions([
      [looksFromDescription, strings.chat_looksFromDescription],
      [itemsInSfFromDescription, strings.chat_clothesInSF],
      [catalogFromWardrobe, strings.chat_stylingIdeas],
    ]),
  };
}

/** The dialogue with which the stylist will begin the chat after a new result. */
export function useChatStarterTooltip() {
  const { setActiveCTCase, setActiveATCase, setActiveCasePassed, ignoreStartersForSession, clearChatStartersData } =
    starters;
  const activeCase = starters.useActiveCase();
  return {
    activeCase,
    setActiveCTCase,
    setActiveATCase,
    setActiveCasePassed,
    ignoreStartersForSession,
    clearChatStartersData,
  };
}

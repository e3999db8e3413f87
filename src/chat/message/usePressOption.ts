import { type Conversation, isAnswering } from '../engine/conversation';
import { sendMessage } from '../engine/sendMessage';
import { type DialogueOption, MessageType } from '../messages';
import { useAppActions } from '../parts/useAppActions';
import { removeIconsFromChatMessage } from './parseChatMessage';

/** Returns a function for presses on an option under a message: it lets the app act, or sends the answer. */
export function usePressOption(chat: Conversation) {
  const getAppActionHandlers = useAppActions(chat);
  return (option: DialogueOption) => {
    const { app_action, option_code, dialogue_sequence, display_text } = option;
    if (app_action) return getAppActionHandlers(option)();
    if (!option_code || isAnswering(chat)) return;
    void sendMessage(
      chat,
      {
        message_type: MessageType.dialogue,
        text: removeIconsFromChatMessage(display_text),
        dialogue_selected_option: option_code,
        dialogue_sequence,
      },
      { fakeResponseDelay: 1000 },
    );
  };
}

import { credentials } from '@/api/credentials';
import { randomUuid } from '@/device/uuid';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import type { ChatReply } from './chatAPI';
import { type ChatMessage, type ChatSendOptions, MessageRole, MessageType, type SendMessageParams } from '../messages';
import { type Conversation, showRest } from './conversation';
import { deliver } from './deliver';
import type { Letter } from './letters';

/** The app asks for these without a word of the user's. */
const silent: readonly MessageType[] = [MessageType.request_catalog, MessageType.request_looks];

/**
 * The one way to speak to the stylist. A message shows at once and is sent until it has arrived, up to four times with
 * growing pauses; after that the user may send it again, and the app does at its next start. The backend takes it once.
 * Resolves to what the first attempt brought, to nothing if that failed.
 */
export function sendMessage(
  chat: Conversation,
  params: SendMessageParams,
  options: ChatSendOptions = {},
): Promise<ChatReply | undefined> {
  const { messages, chatNavigationSource: from } = chat.state.get();
  const { text: message, message_type, dialogue_sequence } = params;
  KivAnalytics.sendEvent(AnalyticsEventsEnum.AIChatMessageSent, {
    ...{ message, from, message_type, dialogue_sequence },
    ...options.eventProperties,
  });
  showRest(chat);
  const letter: Letter = {
    key: randomUuid(),
    user: credentials.userId,
    params,
    options,
    wasBlocked: Boolean(messages[0]?.context?.block_user_input),
    copy: silent.includes(message_type) ? undefined : ownCopy(params, options),
  };
  return new Promise((tell) => void deliver(chat, letter, tell));
}

const ownCopy = (
  { text, message_type, dialogue_sequence }: SendMessageParams,
  { blockUserInput, options }: ChatSendOptions,
): ChatMessage => ({
  message_id: Math.random(),
  role: MessageRole.user,
  type: message_type,
  text,
  context: { dialogue_sequence, block_user_input: blockUserInput },
  user_clothing_item: options?.shot,
});

import { credentials } from '@/api/credentials';
import { randomUuid } from '@/device/uuid';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { type ChatMessage, type ChatSendOptions, MessageRole, MessageType, type SendMessageParams } from '../messages';
import type { ChatReply } from './chatAPI';
import { type Conversation, showRest } from './conversation';
import { deliver } from './deliver';
import type { Letter } from './letters';

/** Messages that the app sends in the background. The chat doesn't show them. */
const silent: readonly MessageType[] = [MessageType.request_catalog, MessageType.request_looks];

/**
 * The only way to send a message to the stylist. The message shows at once. It is sent in up to four attempts with
 * growing pauses; after that the user can send it again, and the app does so at its next start. The backend accepts it
 * only once. Resolves to the reply to the first attempt, or to undefined if that failed.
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

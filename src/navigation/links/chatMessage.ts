import type { SendMessageParams } from '@/chat/messages';
import { parseStored } from '@/state/keyValue';
import { navigateByName } from '../navigate';
import { ScreenNames } from '../screenNames';

/** What a notification passes to the stylist's chat. `data` holds the message's parameters as JSON text. */
export type ChatRecord = { type?: unknown; data?: unknown };

/** Returns undefined for a record that can't be read. */
export function readChatMessage({ type, data }: ChatRecord): SendMessageParams | undefined {
  const message = type === 'chat_dialogue' && typeof data === 'string' ? parseStored<SendMessageParams>(data) : null;
  return typeof message?.message_type === 'number' ? message : undefined;
}

/** Opens the chat, which then sends the message. */
export const openChat = (sendMessageParams: SendMessageParams) =>
  navigateByName(ScreenNames.webWidgetMain, { sendMessageParams });

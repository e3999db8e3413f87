import type { SendMessageParams } from '@/chat/messages';
import { parseStored } from '@/state/keyValue';
import { navigateByName } from '../navigate';
import { ScreenNames } from '../screenNames';

/** What a notification hands to the stylist's chat: `data` is the JSON text of the message's parameters. */
export type ChatRecord = { type?: unknown; data?: unknown };

/** Opens the chat, which sends the message. A record that can't be read opens nothing. */
export function openChat({ type, data }: ChatRecord) {
  const sendMessageParams = type === 'chat_dialogue' && typeof data === 'string' && readRecord(data);
  if (sendMessageParams) navigateByName(ScreenNames.webWidgetMain, { sendMessageParams });
}

function readRecord(text: string): SendMessageParams | undefined {
  const value = parseStored<SendMessageParams>(text);
  return typeof value?.message_type === 'number' ? value : undefined;
}

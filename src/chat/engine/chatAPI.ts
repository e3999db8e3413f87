import { api, type User } from '@/api/api';
import { readClothingItem } from '@/api/catalogAPI';
import { readItem, readItems } from '@/api/garmentRecords';
import { RequestError } from '@/api/httpClient';
import { readLook } from '@/api/looksAPI';
import type { ChatInstance, ChatMessage, DialogueOption, MessageType, SendMessageParams } from '../messages';

/** The backend's side of the chat. Every call lets its failure through. */

export type ChatReply = { messages?: ChatMessage[] };
export type MessageBody = SendMessageParams & {
  message_type: MessageType;
  max_response_words: number;
  chat_instance_id: ChatInstance;
};
/** A ready-made question; of a pair the second half only shows how it may go on. */
export type ExampleQuery = string | [beginning: string, continuation: string];

/**
 * What came of the message, newest first, and last the backend's own record of it. With the same `key` the backend takes
 * a message only once, however often it is sent.
 */
export const postChatMessage = async (body: MessageBody, key: string, user: User): Promise<ChatReply> =>
  readReply(await api.post('/ai_chat/messages', body, { user, headers: { 'Idempotency-Key': key } }));

type Page = { limit: number; offset: number; chat_instance_id: ChatInstance };
export const getChatMessages = async (params: Page): Promise<ChatReply> =>
  readReply(await api.get('/ai_chat/messages', { params }));

export const getChatMessage = async (id: number): Promise<ChatMessage | null> =>
  readMessage((await api.get(`/ai_chat/messages/${id}`)).data);

export async function getExampleQueries(): Promise<ExampleQuery[]> {
  const { data } = await api.get('/ai_chat/example_queries');
  return list(data).filter(
    (query): query is ExampleQuery => isText(query) || (list(query).length === 2 && list(query).every(isText)),
  );
}

export const getSequenceStarters = async (): Promise<unknown[]> =>
  list((await api.get('/ai_chat/sequence_starters')).data);

/** Without an instance both conversations go. */
export const deleteChatMessages = (params: { chat_instance_id?: ChatInstance }, user: User) =>
  api.delete('/ai_chat/messages', { user, params });

/** Whether the backend wants none of it, so that asking again is of no use. */
export function isRefused(error: unknown): boolean {
  const status = error instanceof RequestError ? (error.response?.status ?? 0) : 0;
  return status >= 400 && status < 500;
}

const isText = (value: unknown) => typeof value === 'string';
const list = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const present = <Value>(value: Value | null): value is Value => value !== null;

function readReply({ data }: { data: unknown }): ChatReply {
  const { messages } = Object(data) as { messages?: unknown };
  return Array.isArray(messages) ? { messages: messages.map(readMessage).filter(present) } : {};
}

/** A message whose lists hold what they should; null for what is none. */
function readMessage(value: unknown): ChatMessage | null {
  const message = Object(value) as ChatMessage;
  if (typeof message.message_id !== 'number') return null;
  const { context, requested_entities: shown, user_clothing_item } = message;
  const { clothing_items, user_clothing_items, looks } = shown ?? {};
  return {
    ...message,
    text: message.text ?? undefined,
    context: context
      ? {
          ...context,
          dialogue_options: list(context.dialogue_options).filter(isOption),
          compatibility_info: context.compatibility_info ?? undefined,
        }
      : undefined,
    user_clothing_item: readItem(user_clothing_item) ?? undefined,
    requested_entities: shown
      ? {
          clothing_items: list(clothing_items).map(readClothingItem).filter(present),
          user_clothing_items: readItems(user_clothing_items),
          looks: list(looks).map(readLook).filter(present),
        }
      : undefined,
  };
}

const isOption = (option: unknown): option is DialogueOption => typeof Object(option).display_text === 'string';

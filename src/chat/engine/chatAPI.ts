import { api, type User } from '@/api/api';
import { readClothingItem } from '@/api/catalogAPI';
import { readItem, readItems } from '@/api/garmentRecords';
import { RequestError } from '@/api/httpClient';
import { readLook } from '@/api/looksAPI';
import type { ChatInstance, ChatMessage, DialogueOption, MessageType, SendMessageParams } from '../messages';

/** The chat's requests to the backend. All of them throw after a failure. */

export type ChatReply = { messages?: ChatMessage[] };
export type MessageBody = SendMessageParams & {
  message_type: MessageType;
  max_response_words: number;
  chat_instance_id: ChatInstance;
};
/** A ready-made question. The second text of a pair is only a suggestion of how the question may end. */
export type ExampleQuery = string | [beginning: string, continuation: string];

/**
 * Sends a message. Resolves to the messages that it has caused, newest first, and the backend's own record of it as the
 * last. The backend accepts a message with the same `key` only once, however often it is sent. `headers` are those of a
 * user who has signed out meanwhile.
 */
export const postChatMessage = async (body: MessageBody, key: string, user: User, headers = {}): Promise<ChatReply> =>
  readReply(await api.post('/ai_chat/messages', body, { user, headers: { ...headers, 'Idempotency-Key': key } }));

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

/** Without an instance, both conversations are deleted. */
export const deleteChatMessages = (params: { chat_instance_id?: ChatInstance }, user: User) =>
  api.delete('/ai_chat/messages', { user, params });

/** Whether the backend has refused the request, so that repeating it is of no use. */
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

/** Checks a message from the backend: its lists contain only valid entries. Null if it isn't a message. */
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

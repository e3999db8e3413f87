import type { User } from '@/api/api';
import { thisUser } from '@/api/credentials';
import { sleep } from '@/general/retries';
import { deleteChatMessages, getChatMessages, isRefused } from './chatAPI';
import { type Conversation, pageSize } from './conversation';

const longestPauseMs = 30_000;

/** The page being loaded for each conversation. There is never more than one. */
const loading = new WeakMap<Conversation, { isCurrent: () => boolean; page: Promise<void> }>();

/** Loads the next page of older messages. If one is being loaded already, it waits for that one instead. */
export function loadOlder(chat: Conversation, limit = pageSize): Promise<void> {
  const running = loading.get(chat);
  if (running?.isCurrent()) return running.page;
  const isCurrent = chat.remember();
  const page = load(chat, limit, isCurrent).finally(() => {
    if (loading.get(chat)?.page === page) loading.delete(chat);
    // only now, so that callers who waited can request the next page
    if (isCurrent()) chat.change({ fetching: false, hasPage: true });
  });
  loading.set(chat, { isCurrent, page });
  return page;
}

/** The page being loaded. A new message has to wait for it, because the page could contain that message, too. */
export const pageUnderWay = (chat: Conversation) => loading.get(chat)?.page;

const deletions = new WeakMap<Conversation, { user: User; end: Promise<unknown> }>();

/** Deletes the conversation at the backend. If that fails, its messages show again. */
export function deleteHistory(chat: Conversation) {
  const user = thisUser();
  deletions.set(chat, { user, end: deleteChatMessages({ chat_instance_id: chat.instance }, user).catch(() => {}) });
}

/**
 * Resolves when a running deletion has ended. Messages and requests wait for that: on a slow connection, new messages
 * would be deleted, too.
 */
export async function whenDeleted(chat: Conversation) {
  const deletion = deletions.get(chat);
  if (deletion?.user.isHere()) await deletion.end;
}

async function load(chat: Conversation, limit: number, isCurrent: () => boolean) {
  chat.change({ fetching: true });
  await whenDeleted(chat);
  // new messages shift the pages: if a page has only known messages, load the next one
  for (let offset = chat.state.get().hasPage ? chat.known.size : 0, isNew = false; !isNew; offset += limit) {
    const messages = await getPage(chat, limit, offset, isCurrent);
    if (!isCurrent()) return;
    if (!messages) break;
    const older = messages.filter(({ message_id }) => !chat.known.has(message_id));
    for (const { message_id } of older) chat.known.add(message_id);
    const isEnd = messages.length < limit;
    chat.state.set((now) => ({
      ...now,
      messages: [...now.messages, ...older],
      hasPage: true,
      allDataFetched: now.allDataFetched || isEnd,
    }));
    isNew = older.length > 0 || isEnd;
  }
}

/**
 * Loads one page. The first page is requested until it is there, because without it the conversation would look empty.
 */
async function getPage({ instance }: Conversation, limit: number, offset: number, isCurrent: () => boolean) {
  for (let pause = 1000; isCurrent(); pause = Math.min(2 * pause, longestPauseMs)) {
    try {
      return (await getChatMessages({ limit, offset, chat_instance_id: instance })).messages;
    } catch (error) {
      if (offset > 0 || isRefused(error)) return;
      await sleep(pause);
    }
  }
}

import type { User } from '@/api/api';
import { thisUser } from '@/api/credentials';
import { sleep } from '@/general/retries';
import { deleteChatMessages, getChatMessages, isRefused } from './chatAPI';
import { type Conversation, pageSize } from './conversation';

const longestPauseMs = 30_000;

/** The pages under way, one at a time for each conversation. */
const loading = new WeakMap<Conversation, { isCurrent: () => boolean; page: Promise<void> }>();

/** Loads the next older messages. Who asks while some are on their way waits for those. */
export function loadOlder(chat: Conversation, limit = pageSize): Promise<void> {
  const running = loading.get(chat);
  if (running?.isCurrent()) return running.page;
  const isCurrent = chat.remember();
  const page = load(chat, limit, isCurrent).finally(() => {
    if (loading.get(chat)?.page === page) loading.delete(chat);
    if (isCurrent()) chat.change({ fetching: false, hasPage: true }); // whoever waited for it may ask for the next one
  });
  loading.set(chat, { isCurrent, page });
  return page;
}

/** A message of the user's and a page that holds it too must not cross: the message waits for the page. */
export const pageUnderWay = (chat: Conversation) => loading.get(chat)?.page;

const deletions = new WeakMap<Conversation, { user: User; end: Promise<unknown> }>();

/** Deletes the conversation at the backend. What is left there shows again. */
export function deleteHistory(chat: Conversation) {
  const user = thisUser();
  deletions.set(chat, { user, end: deleteChatMessages({ chat_instance_id: chat.instance }, user).catch(() => {}) });
}

/** What is said or asked for meanwhile waits: on a slow line it would be deleted, too. */
export async function whenDeleted(chat: Conversation) {
  const deletion = deletions.get(chat);
  if (deletion?.user.isHere()) await deletion.end;
}

async function load(chat: Conversation, limit: number, isCurrent: () => boolean) {
  chat.change({ fetching: true });
  await whenDeleted(chat);
  // what came meanwhile moves the pages: one that has nothing new leads to the next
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

/** The first page is asked for until it is there: without it the talk would seem never to have been. */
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

import { credentials } from '@/api/credentials';
import { withTimeLimit } from '@/general/retries';
import type { Conversation } from './conversation';
import { sendLetters } from './deliver';
import { followLooks } from './followLooks';
import { loadOlder } from './history';

const longestWaitMs = 3000;

type Start = { isCurrent: () => boolean; answers: Promise<void> };

/** What the last run of the app has left without an answer goes out once for each conversation. */
const starts = new WeakMap<Conversation, Start>();

function start(chat: Conversation): Start {
  const answers = withTimeLimit(sendLetters(chat), longestWaitMs).catch(() => {});
  const begun = { isCurrent: chat.remember(), answers };
  starts.set(chat, begun);
  return begun;
}

/**
 * The chat is on screen: loads its first page, if there is none yet, and looks after outfits that were being made. What
 * has no answer yet goes out first: the page may hold it, and would show it a second time.
 */
export async function openConversation(chat: Conversation) {
  followLooks(chat);
  if (!credentials.userId) return;
  const begun = starts.get(chat);
  const { isCurrent, answers } = begun?.isCurrent() ? begun : start(chat);
  await answers;
  const { allDataFetched, hasPage } = chat.state.get();
  if (isCurrent() && !allDataFetched && !(hasPage && chat.known.size)) void loadOlder(chat);
}

import { credentials } from '@/api/credentials';
import { withTimeLimit } from '@/general/retries';
import type { Conversation } from './conversation';
import { sendLetters } from './deliver';
import { followLooks } from './followLooks';
import { loadOlder } from './history';

const longestWaitMs = 3000;

type Start = { isCurrent: () => boolean; answers: Promise<void> };

/** For each conversation, the one time that such messages are sent after the app's start. */
const starts = new WeakMap<Conversation, Start>();

function start(chat: Conversation): Start {
  const answers = withTimeLimit(sendLetters(chat), longestWaitMs).catch(() => {});
  const begun = { isCurrent: chat.remember(), answers };
  starts.set(chat, begun);
  return begun;
}

/**
 * Called when a chat opens: loads the first page if it is missing, and polls outfits that are still being made.
 * Unanswered messages are sent first, because the page may contain them and would show them a second time.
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

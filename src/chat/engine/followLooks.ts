import { reportFailure } from '@/api/reportFailure';
import { sleep } from '@/general/retries';
import { getChatMessage, isRefused } from '../chatAPI';
import { messageHasProcessingLooks } from '../messages';
import type { Conversation } from './conversation';

const repollMs = 2000;

/** The messages that are asked after, so that no change of the list doubles the question. */
const followed = new Set<number>();

/** Asks after every message whose outfits are still being made, until they are there. */
export function followLooks(chat: Conversation) {
  for (const message of chat.state.get().messages)
    if (messageHasProcessingLooks(message) && !followed.has(message.message_id))
      void follow(chat, message.message_id).finally(() => followed.delete(message.message_id));
}

async function follow(chat: Conversation, messageId: number) {
  const isCurrent = chat.remember();
  followed.add(messageId);
  for (let hasFailed = false; isCurrent(); await sleep(repollMs)) {
    try {
      const message = await getChatMessage(messageId);
      if (!isCurrent() || !message) return;
      if (!messageHasProcessingLooks(message)) return chat.replace(message);
    } catch (error) {
      if (!hasFailed) reportFailure('Error polling message with looks processing', error, { messageId });
      if (isRefused(error)) return;
      hasFailed = true; // the line may come back: one report is enough
    }
  }
}

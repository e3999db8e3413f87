import { reportFailure } from '@/api/reportFailure';
import { sleep } from '@/general/retries';
import { getChatMessage, isRefused } from '../chatAPI';
import { messageHasProcessingLooks } from '../messages';
import type { Conversation } from './conversation';

const repollMs = 2000;

/** The messages that are asked after, each while its conversation lasts: no change of the list doubles the question. */
const followed = new Map<number, () => boolean>();

/** Asks after every message whose outfits are still being made, until they are there. */
export function followLooks(chat: Conversation) {
  for (const message of chat.state.get().messages) {
    const id = message.message_id;
    if (!messageHasProcessingLooks(message) || followed.get(id)?.()) continue;
    const isCurrent = chat.remember();
    followed.set(id, isCurrent);
    void follow(chat, id, isCurrent).finally(() => followed.get(id) === isCurrent && followed.delete(id));
  }
}

async function follow(chat: Conversation, messageId: number, isCurrent: () => boolean) {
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

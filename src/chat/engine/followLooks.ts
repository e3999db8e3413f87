import { reportFailure } from '@/api/reportFailure';
import { untilMade } from '@/looks/untilMade';
import { getChatMessage, isRefused } from './chatAPI';
import { messageHasProcessingLooks } from '../messages';
import type { Conversation } from './conversation';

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
  let hasFailed = false;
  async function ask() {
    try {
      const message = await getChatMessage(messageId);
      if (!isCurrent() || !message) return false;
      if (messageHasProcessingLooks(message)) return true;
      chat.replace(message);
      return false;
    } catch (error) {
      if (!hasFailed) reportFailure('Error polling message with looks processing', error, { messageId });
      hasFailed = true; // the line may come back: one report is enough
      return !isRefused(error);
    }
  }
  await untilMade(ask, { isWanted: isCurrent, patience: Infinity });
}

import { reportFailure } from '@/api/reportFailure';
import { untilMade } from '@/looks/untilMade';
import { messageHasProcessingLooks } from '../messages';
import { getChatMessage, isRefused } from './chatAPI';
import type { Conversation } from './conversation';

/**
 * The messages whose outfits are being polled, each with a check whether its conversation still exists. It prevents a
 * second poll whenever the list changes.
 */
const followed = new Map<number, () => boolean>();

/** Polls all messages whose outfits are still being made, until they are finished. */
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
      hasFailed = true; // one report is enough, because the connection may come back
      return !isRefused(error);
    }
  }
  await untilMade(ask, { isWanted: isCurrent, patience: Infinity });
}

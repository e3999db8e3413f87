import { whenUserChanges } from '@/state/sharedState';
import { storedState } from '@/state/storedState';
import { type Conversation, createConversation, goOn } from './engine/conversation';
import { followLooks } from './engine/followLooks';
import { deleteHistory, loadOlder } from './engine/history';
import { forgetAskedQueries } from './exampleQueries';
import { ChatInstance } from './messages';
import { clearChatStartersData } from './starterCases';

/** The two conversations with the stylist. Each has its own messages, also in the phone's storage. */
export const mainChat = createConversation(ChatInstance.default, 'chatMessages');
export const onboardingChat = createConversation(ChatInstance.onboarding, 'onboardingChatMessages');
for (const chat of [mainChat, onboardingChat]) chat.state.subscribe(() => followLooks(chat));

/** The ids of messages whose typing animation has been shown. It isn't repeated. */
export const typedMessages = storedState<Record<string, true>>('typingSimulatedMessages');

/** Called when a message is fully visible. The next message of the answer follows. */
export function setMessageTyped(chat: Conversation, messageId: number) {
  void typedMessages.change((now) => ({ ...now, [messageId]: true }));
  goOn(chat, messageId);
}

/** Starter cases that were sent in the main chat. */
export const adoptionCasesSent = storedState<string[]>('adoptionCasesSent');
export const markAdoptionCaseAsSent = (code: string) =>
  adoptionCasesSent.change((sent) => [...new Set([...(sent ?? []), code])]);

/** Clears the conversation and reloads it from the backend. For the main chat, the starter cases are deleted, too. */
export async function resetChat(chat: Conversation): Promise<void> {
  await chat.clear();
  if (chat === mainChat) {
    await clearChatStartersData();
    await Promise.all([adoptionCasesSent.change(() => []), forgetAskedQueries()]);
  }
  await loadOlder(chat);
}

/** Deletes the conversation, on the phone and at the backend. */
export function deleteChat(chat: Conversation): Promise<void> {
  deleteHistory(chat);
  return resetChat(chat);
}

// a sign-out clears the phone's storage anyway, but a guest who signs in to an existing account leaves it as it is
whenUserChanges(({ hasSignedOut }) => {
  if (!hasSignedOut) for (const chat of [mainChat, onboardingChat]) void resetChat(chat);
});

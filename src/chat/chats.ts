import { whenUserChanges } from '@/state/sharedState';
import { storedState } from '@/state/storedState';
import { type Conversation, createConversation, goOn } from './engine/conversation';
import { followLooks } from './engine/followLooks';
import { deleteHistory, loadOlder } from './engine/history';
import { forgetAskedQueries } from './exampleQueries';
import { ChatInstance } from './messages';
import { clearChatStartersData } from './starterCases';

/** The stylist's two conversations. Each has its own messages, on the phone, too. */
export const mainChat = createConversation(ChatInstance.default, 'chatMessages');
export const onboardingChat = createConversation(ChatInstance.onboarding, 'onboardingChatMessages');
for (const chat of [mainChat, onboardingChat]) chat.state.subscribe(() => followLooks(chat));

/** Messages that have been typed out before the user's eyes: they never are again. */
export const typedMessages = storedState<Record<string, true>>('typingSimulatedMessages');

/** The message is there in full: the next one of the answer begins. */
export function setMessageTyped(chat: Conversation, messageId: number) {
  void typedMessages.change((now) => ({ ...now, [messageId]: true }));
  goOn(chat, messageId);
}

/** Starter cases that were sent in the main chat. */
export const adoptionCasesSent = storedState<string[]>('adoptionCasesSent');
export const markAdoptionCaseAsSent = (code: string) =>
  adoptionCasesSent.change((sent) => [...new Set([...(sent ?? []), code])]);

/** Begins anew with what the backend has. What the main chat was to begin with is forgotten, too. */
export async function resetChat(chat: Conversation): Promise<void> {
  await chat.clear();
  if (chat === mainChat) {
    await clearChatStartersData();
    await Promise.all([adoptionCasesSent.change(() => []), forgetAskedQueries()]);
  }
  await loadOlder(chat);
}

/** The user wants none of it any more, neither here nor at the backend. */
export function deleteChat(chat: Conversation): Promise<void> {
  deleteHistory(chat);
  return resetChat(chat);
}

// a sign-out clears the phone's store; a guest who signs in to an account of theirs leaves it as it is
whenUserChanges(({ hasSignedOut }) => {
  if (!hasSignedOut) for (const chat of [mainChat, onboardingChat]) void resetChat(chat);
});

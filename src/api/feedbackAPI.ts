import { settings } from '@/settings';
import { api, DEFAULT_TIMEOUT, type User } from './api';
import { thisUser } from './credentials';
import { bodyOrNull, joinUrl, sendRequest } from './httpClient';
import { send } from './outbox';
import { withoutSecrets } from './parts/secrets';

export type Feedback = { content: string; email: string; isContactMeSelected: boolean };

/**
 * Resolves to whether the backend has taken the feedback. If it fails after its page has closed, nobody can try again:
 * it is sent until it arrives.
 */
export async function sendFeedback(feedback: Feedback, isPageOpen: () => boolean): Promise<boolean> {
  const { content, email, isContactMeSelected } = feedback;
  const user = thisUser();
  const body = { content, email, is_contact_requested: isContactMeSelected };
  const change = { method: 'POST', path: 'feedback/', body, thing: `feedback: ${content}` } as const;
  const isTaken = (await send(change, { user, once: true })) !== null;
  if (!isTaken && !isPageOpen()) void send(change, { user });
  return isTaken;
}

/**
 * Resolves to whether the text is in our group chat; true if there is no chat. Sent without the app's headers, which
 * don't concern the messaging service.
 */
export async function sendFeedbackToTelegram(text: string): Promise<boolean> {
  if (!settings.feedbackBotUrl) return true;
  const url = joinUrl(settings.feedbackBotUrl, 'sendMessage');
  const body = { chat_id: settings.feedbackChatId, text };
  const message = { method: 'POST', url, body, timeout: DEFAULT_TIMEOUT } as const;
  return (await bodyOrNull(sendRequest<{ ok: boolean }>(message)))?.ok === true;
}

/** Sends diagnostics in free form. Name each field: anything that may hold a link or a login must stay on the phone. */
export const postArbitraryData = (record: Record<string, unknown>, user: User) =>
  bodyOrNull(api.post('/arbitrary_data/', withoutSecrets(record), { user }));

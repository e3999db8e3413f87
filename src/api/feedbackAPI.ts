import { settings } from '@/settings';
import { api, DEFAULT_TIMEOUT, type User } from './api';
import { thisUser } from './credentials';
import { bodyOrNull, joinUrl, sendRequest } from './httpClient';
import { send } from './outbox';
import { withoutSecrets } from './parts/secrets';

export type Feedback = { content: string; email: string; isContactMeSelected: boolean };

/** Resolves to whether the backend has taken the feedback. */
export async function sendFeedback({ content, email, isContactMeSelected }: Feedback): Promise<boolean> {
  const body = { content, email, is_contact_requested: isContactMeSelected };
  const change = { method: 'POST', path: 'feedback/', body, thing: `feedback: ${content}` } as const;
  return (await send(change, { user: thisUser(), once: true })) !== null;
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

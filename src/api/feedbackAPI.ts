import { settings } from '@/settings';
import { anyone, api, type User } from './api';
import { bodyOrNull, joinUrl, sendRequest } from './httpClient';
import { withoutSecrets } from './secrets';

export type Feedback = { content: string; email: string; isContactMeSelected: boolean };

/** Answers whether the backend has taken it. */
export async function sendFeedback({ content, email, isContactMeSelected }: Feedback): Promise<boolean> {
  const feedback = { content, email, is_contact_requested: isContactMeSelected };
  return (await bodyOrNull(api.post('/feedback/', feedback, { user: anyone }))) !== null;
}

/** Answers whether it stands in our group chat, if there is one. The messaging service gets none of the app's headers. */
export async function sendFeedbackToTelegram(text: string): Promise<boolean> {
  if (!settings.feedbackBotUrl) return true;
  const url = joinUrl(settings.feedbackBotUrl, 'sendMessage');
  const body = { chat_id: settings.feedbackChatId, text };
  return (await bodyOrNull(sendRequest<{ ok: boolean }>({ method: 'POST', url, body })))?.ok === true;
}

/** Diagnostics in free form. Name the fields one by one: whatever may hold a link or a login stays on the phone. */
export const postArbitraryData = (record: Record<string, unknown>, user: User) =>
  bodyOrNull(api.post('/arbitrary_data/', withoutSecrets(record), { user }));

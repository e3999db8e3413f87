import { settings } from '@/settings';
import { api } from './api';
import { bodyOrNull, joinUrl, sendRequest } from './httpClient';
import { withoutSecrets } from './secrets';

export async function sendFeedback(feedback: {
  content: string;
  email: string;
  isContactMeSelected: boolean;
}): Promise<void> {
  const { content, email, isContactMeSelected } = feedback;
  await bodyOrNull(api.post('/feedback/', { content, email, is_contact_requested: isContactMeSelected }));
}

/** Writes to our group chat. The messaging service gets none of the app's headers; null after a failure. */
export const sendFeedbackToTelegram = (text: string) =>
  bodyOrNull(
    sendRequest<{ ok: boolean }>({
      method: 'POST',
      url: joinUrl(settings.feedbackBotUrl, 'sendMessage'),
      body: { chat_id: settings.feedbackChatId, text },
    }),
  );

/** Diagnostics in free form. Name the fields one by one: whatever may hold a link or a login stays on the phone. */
export const postArbitraryData = (record: Record<string, unknown>) =>
  bodyOrNull(api.post('/arbitrary_data/', withoutSecrets(record)));

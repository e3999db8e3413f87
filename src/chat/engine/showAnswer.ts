import { getRandomInRange } from '@/general/lists';
import { sleep } from '@/general/retries';
import { countMatch } from '@/state/ratingMarks';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { type ChatMessage, MessageRole } from '../messages';
import type { ChatReply } from './chatAPI';
import { type Conversation, showNext, showRest } from './conversation';

/** Shows an answer message by message, as if somebody were writing it. */
export async function showAnswer(chat: Conversation, { messages = [] }: ChatReply, isCurrent: () => boolean) {
  const [own] = messages.slice(-1);
  if (!own) return;
  for (const { message_id } of messages) chat.known.add(message_id);
  chat.forget(own.message_id); // a page may have loaded it meanwhile, but the chat already shows the user's own copy
  const answer = messages.slice(0, -1);
  report(chat, answer);
  if (answer.some(({ context }) => context?.compatibility_info?.match)) countMatch();

  showRest(chat);
  const said = answer.findIndex(({ role }) => role === MessageRole.user);
  if (said < 0) {
    chat.change({ queue: answer });
    return showNext(chat);
  }
  chat.show(answer.slice(said));
  for (const message of answer.slice(0, said).reverse()) {
    await sleep(getRandomInRange(1500, 2500));
    if (!isCurrent()) return;
    chat.show([message]);
  }
}

function report(chat: Conversation, answer: readonly ChatMessage[]) {
  KivAnalytics.sendEvent(AnalyticsEventsEnum.AIChatMessageReceived, {
    messages: answer.map(({ text = '' }) => text),
    suggested_answers: answer.at(-1)?.context?.dialogue_options?.map((option) => option.display_text),
    message_types: answer.flatMap(contentsOf),
    from: chat.state.get().chatNavigationSource,
  });
}

const contentsOf = ({
  text,
  user_clothing_item,
  requested_entity_ids: ids,
  requested_entities: shown,
}: ChatMessage) => [
  ...(ids?.look_ids?.length ? ['looks'] : []),
  ...(ids?.clothing_item_ids?.length ? ['clothing'] : []),
  ...(shown?.user_clothing_items?.length ? ['user items'] : []),
  ...(user_clothing_item ? ['user item'] : []),
  ...(text ? ['text'] : []),
];

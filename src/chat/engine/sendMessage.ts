import { thisUser } from '@/api/credentials';
import { reportFailure } from '@/api/reportFailure';
import { randomUuid } from '@/device/uuid';
import { sleep, withTimeLimit } from '@/general/retries';
import { strings } from '@/i18n/strings';
import { hideError, showError } from '@/state/events';
import { likesColorType, likesStyleType } from '@/state/ratingMarks';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { type ChatReply, isRefused, type MessageBody, postChatMessage } from '../chatAPI';
import {
  type ChatMessage,
  type ChatSendOptions,
  DialogueOptionCode,
  MessageRole,
  MessageType,
  type SendMessageParams,
} from '../messages';
import { getActiveCase, setActiveCasePassed } from '../starterCases';
import { type Conversation, showRest } from './conversation';
import { pageUnderWay } from './history';
import { showAnswer } from './showAnswer';

const maxAttempts = 4;
const longestWaitMs = 3000;

/** The app asks for these without a word of the user's. */
const silent: readonly MessageType[] = [MessageType.request_catalog, MessageType.request_looks];

/**
 * The one way to speak to the stylist. A message shows at once and is sent until it has arrived, up to four times with
 * growing pauses; after that the user may send it again. The backend takes it once. Answers what the first attempt
 * brought, nothing if that failed.
 */
export function sendMessage(
  chat: Conversation,
  params: SendMessageParams,
  options: ChatSendOptions = {},
): Promise<ChatReply | undefined> {
  const { messages, chatNavigationSource: from } = chat.state.get();
  const { text: message, message_type, dialogue_sequence } = params;
  KivAnalytics.sendEvent(AnalyticsEventsEnum.AIChatMessageSent, {
    ...{ message, from, message_type, dialogue_sequence },
    ...options.eventProperties,
  });
  showRest(chat);
  if (!silent.includes(message_type)) chat.show([ownCopy(params, options)]);
  const wasBlocked = Boolean(messages[0]?.context?.block_user_input);
  return deliver(chat, { params, options, wasBlocked, key: randomUuid() });
}

const ownCopy = (
  { text, message_type, dialogue_sequence }: SendMessageParams,
  { blockUserInput, options }: ChatSendOptions,
): ChatMessage => ({
  message_id: Math.random(),
  role: MessageRole.user,
  type: message_type,
  text,
  context: { dialogue_sequence, block_user_input: blockUserInput },
  user_clothing_item: options?.shot,
});

interface Letter {
  params: SendMessageParams;
  options: ChatSendOptions;
  /** The message before it let the user only choose. */
  wasBlocked: boolean;
  /** By this the backend knows it again. */
  key: string;
}

function deliver(chat: Conversation, letter: Letter): Promise<ChatReply | undefined> {
  chat.change({ waiting: chat.state.get().waiting + 1, sendAgain: undefined });
  return new Promise((tell) => void attempt(chat, letter, tell));
}

function sendAgain(chat: Conversation, letter: Letter) {
  hideError();
  void deliver(chat, letter);
}

async function attempt(chat: Conversation, letter: Letter, tell: (reply?: ChatReply) => void) {
  const { params, options, wasBlocked, key } = letter;
  const { retryAfter = 1000, fakeResponseDelay = 0 } = options;
  const user = thisUser();
  const isCurrent = chat.remember();
  const activeCase = getActiveCase();
  const startsCase = activeCase && params.dialogue_sequence === activeCase && params.message_type !== MessageType.event;
  const body = bodyOf(chat, params);
  const page = pageUnderWay(chat);
  if (page) await withTimeLimit(page, longestWaitMs).catch(() => {});

  for (let times = 1, pause = retryAfter; isCurrent(); times++, pause *= 2) {
    chat.change({ forceShowInput: false });
    rememberLikes(params);
    const outcome = await postChatMessage(body, key, user).then(
      (reply) => ({ reply }),
      (error: unknown) => ({ error }),
    );
    if ('reply' in outcome) {
      if (!isCurrent()) break;
      if (startsCase) void setActiveCasePassed();
      tell(outcome.reply);
      if (fakeResponseDelay) await sleep(fakeResponseDelay);
      if (isCurrent()) await showAnswer(chat, outcome.reply, isCurrent);
      break;
    }
    tell();
    if (!isCurrent()) break;
    if (wasBlocked) chat.unblock();
    if (times === maxAttempts || isRefused(outcome.error)) {
      reportFailure('Error sending chat message', outcome.error);
      showError(strings.unexpectedErrorShort);
      chat.change({ sendAgain: () => sendAgain(chat, letter) });
      break;
    }
    await sleep(pause);
  }
  tell();
  if (isCurrent()) chat.change({ waiting: chat.state.get().waiting - 1 });
}

/** Each type of message has its own fields; those without a value aren't sent. */
function bodyOf(chat: Conversation, params: SendMessageParams): MessageBody {
  const { message_type: type, text, source, dialogue_sequence } = params;
  const { default: plain, intro, image, request_catalog, dialogue, event } = MessageType;
  const only = <Value>(value: Value, ...types: MessageType[]) => (types.includes(type) ? value : undefined);
  return {
    message_type: type,
    max_response_words: 60,
    chat_instance_id: chat.instance,
    dialogue_sequence,
    text: only(text, plain, intro, dialogue),
    user_clothing_item_id: only(params.user_clothing_item_id, image),
    source: only(source, image, event),
    dialogue_selected_option: only(params.dialogue_selected_option, dialogue),
    dialogue_start: only(params.dialogue_start, dialogue),
    request_params: only(params.request_params, request_catalog),
  };
}

function rememberLikes({ dialogue_selected_option: option }: SendMessageParams) {
  if (option === DialogueOptionCode.doAdoptionCpLike) void likesColorType.change(() => true);
  if (option === DialogueOptionCode.doAdoptionAtWoChLike) void likesStyleType.change(() => true);
}

import { anyone } from '@/api/api';
import { defaultHeaders, thisUser } from '@/api/credentials';
import { reportFailure } from '@/api/reportFailure';
import { sleep, withTimeLimit } from '@/general/retries';
import { strings } from '@/i18n/strings';
import { hideError, showError } from '@/state/events';
import { likesColorType, likesStyleType } from '@/state/ratingMarks';
import { DialogueOptionCode, MessageType, type SendMessageParams } from '../messages';
import { getActiveCase, setActiveCasePassed } from '../starterCases';
import { type ChatReply, isRefused, type MessageBody, postChatMessage } from './chatAPI';
import type { Conversation } from './conversation';
import { pageUnderWay, whenDeleted } from './history';
import { dropLetter, keepLetter, type Letter, readLetters, saysSame } from './letters';
import { showAnswer } from './showAnswer';

const maxAttempts = 4;
/** Milliseconds before the second attempt. Each further pause is twice as long. */
const firstPauseMs = 1000;
const longestWaitMs = 3000;

/** The keys of the messages sent since the app's start. */
const sent = new Set<string>();

/**
 * Shows a message as the newest one and sends it. `tell` is called with the reply to the first attempt, or without one
 * if that failed.
 */
export async function deliver(chat: Conversation, letter: Letter, tell: (reply?: ChatReply) => void = () => {}) {
  const isCurrent = chat.remember();
  const user = thisUser();
  const headers = defaultHeaders();
  sent.add(letter.key);
  keepLetter(chat, letter);
  takeBack(chat, letter);
  if (letter.copy) chat.show([letter.copy]);
  chat.change({ waiting: chat.state.get().waiting + 1 });
  const hasArrived = await attempt(chat, letter, tell);
  tell();
  // it failed just as the user signed out: it goes out once more, in their name
  if (letter.copy && !hasArrived && !user.isHere())
    postChatMessage(bodyOf(chat, letter.params), letter.key, anyone, headers).catch(() => {});
  if (isCurrent()) chat.change({ waiting: chat.state.get().waiting - 1 });
}

/** Removes unsent messages with the same content: they don't have to be sent twice. */
function takeBack(chat: Conversation, letter: Letter) {
  const { unsent } = chat.state.get();
  const same = unsent.filter((one) => saysSame(one.letter, letter));
  for (const { copy } of same.map((one) => one.letter)) if (copy) chat.forget(copy.message_id);
  chat.change({ unsent: unsent.filter((one) => !same.includes(one)) });
}

/** Sends the messages that had no answer when the app was closed. */
export async function sendLetters(chat: Conversation) {
  const isCurrent = chat.remember();
  for (const letter of await readLetters(chat)) {
    if (isCurrent() && !sent.has(letter.key)) await deliver(chat, letter);
  }
}

/** Resolves to true if the backend has replied. */
async function attempt(chat: Conversation, letter: Letter, tell: (reply?: ChatReply) => void) {
  const { params, options, wasBlocked, key } = letter;
  const { fakeResponseDelay = 0 } = options;
  const user = thisUser();
  const isCurrent = chat.remember();
  const activeCase = getActiveCase();
  const startsCase = activeCase && params.dialogue_sequence === activeCase && params.message_type !== MessageType.event;
  const body = bodyOf(chat, params);
  await whenDeleted(chat);
  const page = pageUnderWay(chat);
  if (page) await withTimeLimit(page, longestWaitMs).catch(() => {});

  for (let times = 1, pause = firstPauseMs; isCurrent(); times++, pause *= 2) {
    chat.change({ forceShowInput: false });
    rememberLikes(params);
    const outcome = await postChatMessage(body, key, user).then(
      (reply) => ({ reply }),
      (error: unknown) => ({ error }),
    );
    if (!isCurrent()) return 'reply' in outcome;
    if ('reply' in outcome) {
      dropLetter(chat, letter);
      if (startsCase) void setActiveCasePassed();
      tell(outcome.reply);
      if (fakeResponseDelay) await sleep(fakeResponseDelay);
      if (isCurrent()) await showAnswer(chat, outcome.reply, isCurrent);
      return true;
    }
    tell();
    if (wasBlocked) chat.unblock();
    if (times === maxAttempts || isRefused(outcome.error)) return giveUp(chat, letter, outcome.error);
    await sleep(pause);
  }
}

/** Marks a message as not sent. The user can send it again. */
function giveUp(chat: Conversation, letter: Letter, error: unknown) {
  const { messages, unsent } = chat.state.get();
  reportFailure('Error sending chat message', error);
  if (!letter.isLeft) showError(strings.unexpectedErrorShort);
  else if (isRefused(error)) dropLetter(chat, letter); // otherwise it would be sent again at each start
  const below = letter.copy ?? messages[0];
  function sendAgain() {
    hideError();
    void deliver(chat, { ...letter, isLeft: false });
  }
  chat.change({ unsent: [...unsent, { letter, below: below?.message_id, sendAgain }] });
}

/** The request's body. Each type of message has its own fields; fields without a value aren't sent. */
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

import { credentials } from '@/api/credentials';
import type { ChatMessage, ChatSendOptions, SendMessageParams } from '../messages';
import type { Conversation } from './conversation';

/** A message with everything that is needed to send it again. */
export interface Letter {
  /** Identifies the message at the backend, which accepts it only once. */
  key: string;
  user?: string;
  params: SendMessageParams;
  options: ChatSendOptions;
  /** The user couldn't type when sending it, only choose an option. */
  wasBlocked: boolean;
  /** The message as the chat shows it. Undefined for messages that the app sends in the background. */
  copy?: ChatMessage;
  /** It had no answer when the app was closed. */
  isLeft?: boolean;
}

export const saysSame = (one: Letter, other: Letter) => JSON.stringify(one.params) === JSON.stringify(other.params);

/** Dialogues begun by the stylist aren't stored: they begin again at the next visit. */
const comesAgain = ({ params }: Letter) => Boolean(params.dialogue_start && !params.text);

/** Stores a message on the phone until it is answered, because the app may be closed before. */
export function keepLetter(chat: Conversation, letter: Letter) {
  if (!comesAgain(letter)) void change(chat, (others) => [...others.filter((one) => !saysSame(one, letter)), letter]);
}

export const dropLetter = (chat: Conversation, { key }: Letter) =>
  void change(chat, (others) => others.filter((one) => one.key !== key));

/**
 * Changes the stored messages. Reading them takes time: by then another user may have signed in, whose list must not
 * contain them.
 */
function change({ unanswered, remember }: Conversation, next: (now: readonly Letter[]) => readonly Letter[]) {
  const isCurrent = remember();
  return unanswered.change((now) => (isCurrent() ? next(ownOf(now)) : []));
}

/** The messages that had no answer when the app was closed, oldest first. */
export const readLetters = async ({ unanswered }: Conversation) =>
  ownOf(await unanswered.read()).map((letter) => ({ ...letter, isLeft: true }));

const ownOf = (letters: readonly Letter[] | null) => (letters ?? []).filter(({ user }) => user === credentials.userId);

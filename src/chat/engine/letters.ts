import { credentials } from '@/api/credentials';
import type { ChatMessage, ChatSendOptions, SendMessageParams } from '../messages';
import type { Conversation } from './conversation';

/** A message with all that it takes to send it once more. */
export interface Letter {
  /** By this the backend knows it again. */
  key: string;
  user?: string;
  params: SendMessageParams;
  options: ChatSendOptions;
  /** The message before it let the user only choose. */
  wasBlocked: boolean;
  /** How it shows. Some things the app asks for without a word of the user's. */
  copy?: ChatMessage;
  /** The last run of the app has left it without an answer. */
  isLeft?: boolean;
}

export const saysSame = (one: Letter, other: Letter) => JSON.stringify(one.params) === JSON.stringify(other.params);

/** What the stylist begins with by herself, she begins with again at the next visit. */
const comesAgain = ({ params }: Letter) => Boolean(params.dialogue_start && !params.text);

/** Keeps a message on the phone until it is answered: the app may be closed before. */
export function keepLetter(chat: Conversation, letter: Letter) {
  if (!comesAgain(letter)) void change(chat, (others) => [...others.filter((one) => !saysSame(one, letter)), letter]);
}

export const dropLetter = (chat: Conversation, { key }: Letter) =>
  void change(chat, (others) => others.filter((one) => one.key !== key));

/** The user may have left by the time that the phone has read what it keeps, and what they left may still be there. */
function change({ unanswered, remember }: Conversation, next: (now: readonly Letter[]) => readonly Letter[]) {
  const isCurrent = remember();
  return unanswered.change((now) => (isCurrent() ? next(ownOf(now)) : []));
}

/** What the last run of the app has left without an answer, oldest first. */
export const readLetters = async ({ unanswered }: Conversation) =>
  ownOf(await unanswered.read()).map((letter) => ({ ...letter, isLeft: true }));

const ownOf = (letters: readonly Letter[] | null) => (letters ?? []).filter(({ user }) => user === credentials.userId);

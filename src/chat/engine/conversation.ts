import { afterwards } from '@/general/timers';
import { sharedState, whenUserChanges } from '@/state/sharedState';
import { storedState } from '@/state/storedState';
import { type ChatInstance, type ChatMessage, isFromUser } from '../messages';
import type { Letter } from './letters';

export type ConversationState = {
  /** Newest first, like all of the chat's lists. */
  messages: readonly ChatMessage[];
  /** The remaining messages of an answer. Each shows once the one before has been typed out. */
  queue: readonly ChatMessage[];
  /** How many of the user's messages are waiting until their answer shows. */
  waiting: number;
  /** Messages that couldn't be sent. `below`: the message under which the error shows. */
  unsent: readonly { letter: Letter; below?: number; sendAgain: () => void }[];
  /** A page is being loaded, or the first one hasn't been requested yet. */
  fetching: boolean;
  /** The first page is loaded, or can't be. Until then the messages stored on the phone are shown. */
  hasPage: boolean;
  /** There are no older messages. */
  allDataFetched: boolean;
  /** An option has opened the suggestions: they show even while the user can't type … */
  forceShowInput: boolean;
  /** … and even during the introduction. */
  forceShowSuggestion: boolean;
  /** Whether suggested questions show above the input. */
  areIdeasOpen: boolean;
  /** Where the user entered the chat, for analytics. */
  chatNavigationSource?: string;
};

const atFirst: ConversationState = {
  messages: [],
  queue: [],
  waiting: 0,
  unsent: [],
  fetching: true,
  hasPage: false,
  allDataFetched: false,
  forceShowInput: false,
  forceShowSuggestion: false,
  areIdeasOpen: false,
};

/** The number of messages on a page, and of those stored on the phone for the next start. */
export const pageSize = 20;

/**
 * One conversation with the stylist. It lives outside React. The other files of this folder load, send and update its
 * messages.
 */
export type Conversation = ReturnType<typeof createConversation>;

export function createConversation(instance: ChatInstance, storedUnder: string) {
  const state = sharedState(atFirst);
  const stored = storedState<readonly ChatMessage[]>(storedUnder);
  const unanswered = storedState<readonly Letter[]>(`${storedUnder}.unanswered`);
  /**
   * The ids of this conversation's messages at the backend, as far as we know. They include the records of messages
   * that we show as copies of our own.
   */
  const known = new Set<number>();
  /** Replaced by a new object whenever the conversation starts anew. */
  let life = {};

  function begin() {
    life = {};
    known.clear();
  }
  whenUserChanges(begin);

  let kept = state.get().messages;
  state.subscribe(() => {
    const { messages, hasPage } = state.get();
    if (messages === kept) return;
    kept = messages;
    if (messages.length && hasPage) void stored.change(() => state.get().messages.slice(0, pageSize));
  });

  const change = (changes: Partial<ConversationState>) => state.set((now) => ({ ...now, ...changes }));

  return {
    instance,
    state,
    stored,
    unanswered,
    known,
    change,
    /**
     * Call it before an `await`. The check it returns tells afterwards whether this is still the same conversation; if
     * not, drop the result.
     */
    remember() {
      const own = life;
      return () => own === life;
    },
    /** Removes all messages. `chatNavigationSource` stays. */
    async clear() {
      begin();
      const { chatNavigationSource } = state.get();
      state.set({ ...atFirst, chatNavigationSource });
      await Promise.all([stored.change(() => []), unanswered.change(() => [])]);
    },
    /** Adds messages at the front. Messages that are in the list already move there. */
    show(newer: readonly ChatMessage[]) {
      const ids = new Set(newer.map(({ message_id }) => message_id));
      change({ messages: [...newer, ...state.get().messages.filter(({ message_id }) => !ids.has(message_id))] });
    },
    forget(messageId: number) {
      const { messages } = state.get();
      const others = messages.filter(({ message_id }) => message_id !== messageId);
      if (others.length < messages.length) change({ messages: others });
    },
    replace(message: ChatMessage) {
      const renewed = (one: ChatMessage) => (one.message_id === message.message_id ? message : one);
      const { messages, queue } = state.get();
      change({ messages: messages.map(renewed), queue: queue.map(renewed) });
    },
    /** Lets the user type, even if the newest message doesn't allow it. */
    unblock() {
      const [newest, ...others] = state.get().messages;
      if (!newest?.context?.block_user_input) return;
      change({ messages: [{ ...newest, context: { ...newest.context, block_user_input: false } }, ...others] });
    },
  };
}

/**
 * Whether the stylist still has to answer. Users can ask only one question at a time, and a double press counts once.
 */
export const isAnswering = (chat: Conversation) => chat.state.get().waiting > 0;

/** The longest time for typing out a message. After that the answer goes on, even if no screen shows it. */
const longestTypingMs = 15_000;

/** Shows the next message of an answer. The user's own messages aren't typed out, so the one after follows at once. */
export function showNext(chat: Conversation) {
  const { queue } = chat.state.get();
  const next = queue.at(-1);
  if (!next) return;
  chat.change({ queue: queue.slice(0, -1) });
  chat.show([next]);
  if (isFromUser(next)) showNext(chat);
  else afterwards(() => goOn(chat, next.message_id), longestTypingMs);
}

/** Called when a message is fully visible. If it is the newest one, the next one follows. */
export function goOn(chat: Conversation, messageId: number) {
  if (chat.state.get().messages[0]?.message_id === messageId) showNext(chat);
}

/** Shows the rest of an answer at once, before something else follows. */
export function showRest(chat: Conversation) {
  const { queue } = chat.state.get();
  if (!queue.length) return;
  chat.change({ queue: [] });
  chat.show(queue);
}

import { afterwards } from '@/general/timers';
import { sharedState, whenUserChanges } from '@/state/sharedState';
import { storedState } from '@/state/storedState';
import { type ChatInstance, type ChatMessage, isFromUser } from '../messages';
import type { Letter } from './letters';

export type ConversationState = {
  /** Newest first, as in all of the chat's lists. */
  messages: readonly ChatMessage[];
  /** The rest of an answer: each message shows once the one before it has been typed out. */
  queue: readonly ChatMessage[];
  /** How many messages of the user's wait for their answer to be shown. */
  waiting: number;
  /** Messages that didn't arrive, each with the message below which it says so. */
  unsent: readonly { letter: Letter; below?: number; sendAgain: () => void }[];
  /** A page is on its way, or the first one wasn't asked for yet. */
  fetching: boolean;
  /** The first page is there, or can't be had. Until then, what the phone remembers stands in for it. */
  hasPage: boolean;
  /** There is nothing older. */
  allDataFetched: boolean;
  /** An option asked for the suggestions: they show even while the user can't type … */
  forceShowInput: boolean;
  /** … and even during the introduction. */
  forceShowSuggestion: boolean;
  /** Suggested questions stand above the input. */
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

/** Messages of a page, and of what the phone keeps for the next start. */
export const pageSize = 20;

/** One conversation with the stylist, outside React. The other files of this folder load, send and renew its messages. */
export type Conversation = ReturnType<typeof createConversation>;

export function createConversation(instance: ChatInstance, storedUnder: string) {
  const state = sharedState(atFirst);
  const stored = storedState<readonly ChatMessage[]>(storedUnder);
  const unanswered = storedState<readonly Letter[]>(`${storedUnder}.unanswered`);
  /** What the backend has of this conversation, as far as we know: also its records of what we show as our own. */
  const known = new Set<number>();
  /** Another one as soon as the conversation begins anew. */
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
    /** Tells later whether this is still the same conversation: what ends late is of no use to another. */
    remember() {
      const own = life;
      return () => own === life;
    },
    /** Forgets all messages. Where the user came from stays. */
    async clear() {
      begin();
      const { chatNavigationSource } = state.get();
      state.set({ ...atFirst, chatNavigationSource });
      await Promise.all([stored.change(() => []), unanswered.change(() => [])]);
    },
    /** Puts messages in front. One that was there already is there once. */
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
    /** The newest message no longer keeps the user from typing. */
    unblock() {
      const [newest, ...others] = state.get().messages;
      if (!newest?.context?.block_user_input) return;
      change({ messages: [{ ...newest, context: { ...newest.context, block_user_input: false } }, ...others] });
    },
  };
}

/** The stylist has something to answer. Users ask one question at a time, and a double press is one. */
export const isAnswering = (chat: Conversation) => chat.state.get().waiting > 0;

/** No message takes longer to be typed out. After that the answer goes on, also where nobody looks at it. */
const longestTypingMs = 15_000;

/** Shows the next message of an answer. One that isn't typed out brings the one after it along. */
export function showNext(chat: Conversation) {
  const { queue } = chat.state.get();
  const next = queue.at(-1);
  if (!next) return;
  chat.change({ queue: queue.slice(0, -1) });
  chat.show([next]);
  if (isFromUser(next)) showNext(chat);
  else afterwards(() => goOn(chat, next.message_id), longestTypingMs);
}

/** The message is there in full: the one after it may come. */
export function goOn(chat: Conversation, messageId: number) {
  if (chat.state.get().messages[0]?.message_id === messageId) showNext(chat);
}

/** Shows at once what is still to be said, before something else follows. */
export function showRest(chat: Conversation) {
  const { queue } = chat.state.get();
  if (!queue.length) return;
  chat.change({ queue: [] });
  chat.show(queue);
}

import type { ClothingItem, Look, Score, UserClothingItem } from '@/api/records';
import type { DialogueTypes } from './starterCases';

/** The terms that the chat shares with the backend. */
export const MessageType = {
  default: 0,
  intro: 1,
  /** Sends a picture of one of the user's garments. */
  image: 2,
  /** Asks for shop items that go with one of the user's garments. */
  request_catalog: 3,
  request_looks: 4,
  /** Starts a dialogue, or answers with one of its options. */
  dialogue: 5,
  /** Tells that something has changed in the app: an `EventSource`. */
  event: 6,
} as const;
export type MessageType = (typeof MessageType)[keyof typeof MessageType];

export const MessageRole = { system: 0, assistant: 1, user: 2 } as const;
export type MessageRole = (typeof MessageRole)[keyof typeof MessageRole];

/** The two conversations: the app's normal chat, and the one in the onboarding. */
export const ChatInstance = { default: 0, onboarding: 1 } as const;
export type ChatInstance = (typeof ChatInstance)[keyof typeof ChatInstance];

/** Options that also tell whether the user likes their types, which decides about asking for a rating. */
export const DialogueOptionCode = {
  doAdoptionCpLike: 'do_adoption_cp_like',
  doAdoptionAtWoChLike: 'do_adoption_at_wo_ch_like',
} as const;

/** Actions of options that the app carries out itself, without sending an answer. */
export const ChatAppActions = {
  addToWardrobe: 'add_to_wardrobe',
  selectFromWardrobe: 'select_from_wardrobe',
  changeAt: 'change_at',
  changeCt: 'change_ct',
  clothingSuggestions: 'clothing_suggestions',
} as const;

export const AddedImageSource = { cameraButton: 'camera_button' } as const;

export const EventSource = {
  wardrobeUpdated: 'wardrobe_updated',
  colorTypeChanged: 'color_type_changed',
  archetypeChanged: 'archetype_changed',
} as const;
export type EventSource = (typeof EventSource)[keyof typeof EventSource];

/** Where the user entered the chat, for analytics. */
export const ChatNavigationSource = { mainFeatures: 'Main - Features', tabBar: 'TabBar' } as const;
export type ChatNavigationSource = (typeof ChatNavigationSource)[keyof typeof ChatNavigationSource];

export type DialogueOption = {
  /** Can begin with icons: see `parseChatMessage`. */
  display_text: string;
  option_code?: string;
  dialogue_sequence?: string;
  app_action?: string;
  /** Whether this answer ends the dialogue. */
  dialogue_end?: boolean;
  /** "top": the option is shown above the message's items. */
  ui_positioning?: string;
  /** The option stays visible after newer messages. */
  persist_in_ui?: boolean;
};

export type ChatMessage = {
  /** For the user's new messages, a random fraction made by the app. */
  message_id: number;
  role?: MessageRole;
  type?: MessageType;
  text?: string;
  context?: {
    dialogue_sequence?: string;
    dialogue_options?: DialogueOption[];
    dialogue_end?: boolean;
    /** While this message is the newest, the user can't type, only choose an option. */
    block_user_input?: boolean;
    compatibility_info?: Score & { user_clothing_item_id?: number };
  };
  requested_entity_ids?: { look_ids?: number[]; clothing_item_ids?: number[] };
  requested_entities?: {
    clothing_items?: ClothingItem[];
    user_clothing_items?: UserClothingItem[];
    looks?: Look[];
  };
  user_clothing_item?: UserClothingItem;
};

/** A message from the user or the app. The chat's screens accept one as a parameter. */
export type SendMessageParams = {
  message_type: MessageType;
  text?: string;
  dialogue_sequence?: DialogueTypes | (string & {});
  dialogue_start?: boolean;
  dialogue_selected_option?: string;
  user_clothing_item_id?: number;
  source?: string;
  request_params?: { matching_user_clothing_item_id: number; wardrobe_match: true };
};

export type ChatSendOptions = {
  /** Milliseconds to wait before the answer is shown. */
  fakeResponseDelay?: number;
  /** The user can't type until the answer is there. */
  blockUserInput?: boolean;
  /** Added to the properties of the analytics event, or replacing them. */
  eventProperties?: object;
  options?: { shot?: UserClothingItem };
};

/** Whether this is the app's own copy of a message that the user has sent. The backend's record has another id. */
export const isJustWritten = ({ message_id }: ChatMessage) => message_id < 1;

/** Messages without a role are the user's. */
export const isFromUser = ({ role }: ChatMessage) => role === undefined || role === MessageRole.user;

export const messageHasProcessingLooks = ({ requested_entities }: ChatMessage) =>
  Boolean(requested_entities?.looks?.some((look) => look.generate_context?.state === 'PROCESSING'));

/**
 * Whether the user can't type, because the stylist expects one of the options, or is about to answer the chosen one.
 * Messages without options that wait for no answer never block the input: the user could do nothing at all.
 */
export function blocksInput(newest: ChatMessage | undefined, isAnswerAwaited: boolean) {
  const { block_user_input, dialogue_options } = newest?.context ?? {};
  if (!newest || !block_user_input) return false;
  return isFromUser(newest) ? isAnswerAwaited : Boolean(dialogue_options?.length);
}

import type { ClothingItem, Look, Score, UserClothingItem } from '@/api/records';
import type { DialogueTypes } from './starterCases';

/** The chat's words, which the backend shares. */
export const MessageType = {
  default: 0,
  intro: 1,
  /** A picture of one of the user's garments. */
  image: 2,
  /** Asks for shops' items that go with one of them. */
  request_catalog: 3,
  request_looks: 4,
  /** Begins a dialogue, or answers with one of its options. */
  dialogue: 5,
  /** Something has changed in the app: an `EventSource`. */
  event: 6,
} as const;
export type MessageType = (typeof MessageType)[keyof typeof MessageType];

export const MessageRole = { system: 0, assistant: 1, user: 2 } as const;
export type MessageRole = (typeof MessageRole)[keyof typeof MessageRole];

/** Two conversations: with the stylist of the app, and that of the onboarding. */
export const ChatInstance = { default: 0, onboarding: 1 } as const;
export type ChatInstance = (typeof ChatInstance)[keyof typeof ChatInstance];

/** Options that tell the rating prompt something, too. */
export const DialogueOptionCode = {
  doAdoptionCpLike: 'do_adoption_cp_like',
  doAdoptionAtWoChLike: 'do_adoption_at_wo_ch_like',
} as const;

/** What the app does itself when such an option is pressed. No answer is sent then. */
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
  /** May begin with icons: see `parseChatMessage`. */
  display_text: string;
  option_code?: string;
  dialogue_sequence?: string;
  app_action?: string;
  /** This answer ends the dialogue. */
  dialogue_end?: boolean;
  /** "top": in the row above the message's items. */
  ui_positioning?: string;
  /** Stays when newer messages have come. */
  persist_in_ui?: boolean;
};

export type ChatMessage = {
  /** One that the user has just written has a fraction of its own making. */
  message_id: number;
  role?: MessageRole;
  type?: MessageType;
  text?: string;
  context?: {
    dialogue_sequence?: string;
    dialogue_options?: DialogueOption[];
    dialogue_end?: boolean;
    /** While it is the newest, the user chooses an option and can't type. */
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

/** What the user or the app says. The screens of the chat take it as a parameter. */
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
  /** Milliseconds between the answer's coming and its showing. */
  fakeResponseDelay?: number;
  /** Nothing can be typed until the answer is there. */
  blockUserInput?: boolean;
  /** Laid over what analytics is told. */
  eventProperties?: object;
  options?: { shot?: UserClothingItem };
};

/** The user's own copy, as the app shows it at once; the backend's record has another id. */
export const isJustWritten = ({ message_id }: ChatMessage) => message_id < 1;

/** Whoever wrote it: a message without a role is the user's. */
export const isFromUser = ({ role }: ChatMessage) => role === undefined || role === MessageRole.user;

export const messageHasProcessingLooks = ({ requested_entities }: ChatMessage) =>
  Boolean(requested_entities?.looks?.some((look) => look.generate_context?.state === 'PROCESSING'));

/**
 * Whether the user can't type: the stylist wants one of the options, or is about to answer the one chosen. Nobody is left
 * with neither: a message that offers nothing and waits for nothing blocks nothing.
 */
export function blocksInput(newest: ChatMessage | undefined, isAnswerAwaited: boolean) {
  const { block_user_input, dialogue_options } = newest?.context ?? {};
  if (!newest || !block_user_input) return false;
  return isFromUser(newest) ? isAnswerAwaited : Boolean(dialogue_options?.length);
}

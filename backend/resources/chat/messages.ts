import { catalogItem } from '../../content/catalog';
import { shopItemFor } from '../../items/shopItem';
import { userItemOf } from '../../items/shot';
import type { Score } from '../../records';
import { type User, userPart } from '../../users';
import type { World } from '../../world';
import { looksOf } from '../looks/look';
import { lookRecord } from '../looks/record';
import { garmentWith } from './clothes/picks';
import type { Thing } from './clothes/things';
import type { Wish } from './wish/wish';

export const roles = { system: 0, assistant: 1, user: 2 } as const;
export const types = {
  text: 0,
  intro: 1,
  image: 2,
  catalogRequest: 3,
  looksRequest: 4,
  dialogue: 5,
  event: 6,
} as const;

export interface Option {
  display_text: string;
  option_code: string;
  dialogue_sequence: string;
  /** The app does something itself, and sends no answer. */
  app_action?: string;
  dialogue_end?: boolean;
  ui_positioning?: string;
  persist_in_ui?: boolean;
}

export interface MessageContext {
  dialogue_sequence?: string;
  dialogue_end?: boolean;
  /** Only the options answer this message. */
  block_user_input?: boolean;
  dialogue_options?: Option[];
  compatibility_info?: Score & { user_clothing_item_id: number };
}

export interface Message {
  message_id: number;
  /** Two chats for each user: 0 the main one, 1 that of the onboarding. */
  instance: number;
  role: number;
  type: number;
  text?: string;
  context?: MessageContext;
  /** What the message shows, or is about. */
  itemIds?: number[];
  lookIds?: number[];
  garmentIds?: number[];
  about?: number;
  /** The shop's item that the talk turned to. */
  aboutItem?: number;
  /** What the user's message asked for, as reading/ has it. */
  act?: string;
  /** What the talk was about from then on, the main thing first. */
  things?: Thing[];
  /** What the user had chosen to wear from then on. */
  chosen?: Pick<Message, 'garmentIds' | 'itemIds'>;
  /** What the user wanted from then on. */
  wish?: Wish;
  /** What the user wants if they say yes to the answer. */
  offer?: Wish;
  /** The user's message that it answers. */
  answers?: number;
  /** The app's name for one message, however often it's sent. */
  key?: string;
  /** Which of the script's texts this is a turn of. */
  line?: string;
  /** What a test wants in the record. */
  staged?: object;
}

/** Both chats, newest first. */
export const messagesOf = userPart<Message[]>('chat', {
  start: () => [],
  takeIn(own, guest) {
    own.push(...guest);
    own.sort((a, b) => b.message_id - a.message_id);
  },
});

const present = <T>(value: T | undefined): value is T => value !== undefined;

/** A message in the form that replies have, with the present state of what it shows. */
export function messageRecord(world: World, user: User, message: Message) {
  const { message_id, role, type, text, context, itemIds, lookIds, garmentIds, about, staged } = message;
  const garment = type === types.image ? garmentWith(user, about) : undefined;
  const shown = {
    ...(itemIds && {
      clothing_items: itemIds
        .map(catalogItem)
        .filter(present)
        .map((item) => shopItemFor(user, item)),
    }),
    ...(garmentIds && {
      user_clothing_items: garmentIds
        .map((id) => garmentWith(user, id))
        .filter(present)
        .map(userItemOf),
    }),
    ...(lookIds && {
      looks: looksOf(user)
        .filter(({ look_id }) => lookIds.includes(look_id))
        .map((look) => lookRecord(world, user, look)),
    }),
  };
  return {
    message_id,
    role,
    type,
    text,
    context,
    ...(garment && { user_clothing_item: userItemOf(garment) }),
    ...((itemIds || lookIds) && {
      requested_entity_ids: { look_ids: lookIds ?? [], clothing_item_ids: itemIds ?? [] },
    }),
    ...(Object.keys(shown).length > 0 && { requested_entities: shown }),
    ...staged,
  };
}

import { type ChatMessage, type DialogueOption, MessageType } from '../messages';

/** What a message can consist of, from top to bottom. */
export const ChatElementTypes = {
  matchBlock: 'matchBlock',
  textMessage: 'textMessage',
  userShotsBlock: 'userShotsBlock',
  looksBlock: 'looksBlock',
  topActionsBlock: 'topActionsBlock',
  catalogBlock: 'catalogBlock',
  imageBlock: 'imageBlock',
  actionBlock: 'actionBlock',
} as const;
export type ChatElementTypes = keyof typeof ChatElementTypes;

const isOnTop = ({ ui_positioning }: DialogueOption) => ui_positioning === 'top';

/** The options above the items, and those below the message. Of an older one only those meant to stay are left. */
export function optionsOf({ context }: ChatMessage, isNewest: boolean) {
  const options = context?.dialogue_options ?? [];
  return {
    top: options.filter(isOnTop),
    below: options.filter((option) => (isNewest ? !isOnTop(option) : option.persist_in_ui)),
  };
}

/** What this message consists of. While it keeps the user from typing, its options stand in the place of the input. */
export function blocksOf(message: ChatMessage, isNewest: boolean): ChatElementTypes[] {
  const { text, type, context, requested_entities: shown } = message;
  const { top, below } = optionsOf(message, isNewest);
  const has: Record<ChatElementTypes, boolean> = {
    matchBlock: Boolean(context?.compatibility_info),
    textMessage: Boolean(text),
    userShotsBlock: Boolean(shown?.user_clothing_items?.length),
    looksBlock: Boolean(shown?.looks?.length),
    topActionsBlock: top.length > 0 || Boolean(shown?.clothing_items?.length),
    catalogBlock: Boolean(shown?.clothing_items?.length),
    imageBlock: type === MessageType.image,
    actionBlock: below.length > 0 && !context?.block_user_input,
  };
  return Object.values(ChatElementTypes).filter((block) => has[block]);
}

import { type ChatMessage, type DialogueOption, MessageType } from '../messages';

/** The parts of a message, from top to bottom. */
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

/** The options above the items, and those below the message. Older messages keep only the options marked to stay. */
export function optionsOf({ context }: ChatMessage, isNewest: boolean) {
  const options = context?.dialogue_options ?? [];
  return {
    top: options.filter(isOnTop),
    below: options.filter((option) => (isNewest ? !isOnTop(option) : option.persist_in_ui)),
  };
}

/** The parts of this message. While it doesn't allow typing, its options replace the text field. */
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

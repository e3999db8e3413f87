import { memo, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { ClothingItem } from '@/api/records';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { setMessageTyped } from '../chats';
import type { Conversation } from '../engine/conversation';
import { type ChatMessage, type DialogueOption, isFromUser, MessageRole } from '../messages';
import { blocksOf, ChatElementTypes, optionsOf } from './blocks';
import { CatalogItemsMessage } from './CatalogItemsMessage';
import { ImageMessage } from './ImageMessage';
import { MatchMessage } from './MatchMessage';
import { MessageActionsBlock } from './MessageActionsBlock';
import { OutfitsMessage } from './OutfitsMessage';
import { TextMessage } from './TextMessage';
import { TopActionsBlock } from './TopActionsBlock';
import { avatarSize, UserAvatar } from './UserAvatar';
import { UserShotMessage } from './UserShotMessage';
import { usePressOption } from './usePressOption';
import { useReveal } from './useReveal';

interface Props extends Pick<ViewProps, 'onLayout'> {
  chat: Conversation;
  item: ChatMessage;
  isNewest: boolean;
  /** Whether the message is a new answer, which appears bit by bit. */
  simulateTyping: boolean;
  /** Replaces the usual view of a message's items. */
  renderCatalogItems?: (items: ClothingItem[]) => React.ReactNode;
}

/** Options that disappear after one press. */
const once = ['clothing_suggestions', 'wardrobe_add'];

/** One message with its contents and options. */
export const ChatItem = memo(function ChatItem({ chat, item, isNewest, simulateTyping, ...props }: Props) {
  const styles = useStyles(itemStyles);
  const [used, setUsed] = useState<readonly string[]>([]);
  const { blocks, text } = useReveal(blocksOf(item, isNewest), item.text ?? '', simulateTyping, () =>
    setMessageTyped(chat, item.message_id),
  );
  const press = usePressOption(chat);
  const pressBelow = (option: DialogueOption) => {
    const { option_code = '' } = option;
    if (once.includes(option_code)) setUsed((codes) => [...codes, option_code]);
    press(option);
  };

  const options = optionsOf(item, isNewest);
  const userSent = isFromUser(item);
  const { looks = [], clothing_items: items = [], user_clothing_items: garments = [] } = item.requested_entities ?? {};
  const draw: Record<ChatElementTypes, () => React.ReactNode> = {
    matchBlock: () => <MatchMessage compatibility={item.context?.compatibility_info} />,
    textMessage: () => <TextMessage text={looks.length ? (item.text ?? '') : text} userSent={userSent} />,
    userShotsBlock: () => <UserShotMessage items={garments} />,
    looksBlock: () => <OutfitsMessage looks={looks} />,
    topActionsBlock: () => <TopActionsBlock options={options.top} onPress={press} items={items} />,
    catalogBlock: () => props.renderCatalogItems?.(items) ?? <CatalogItemsMessage items={items} />,
    imageBlock: () => <ImageMessage garment={item.user_clothing_item} userSent={userSent} />,
    actionBlock: () => (
      <MessageActionsBlock
        options={options.below.filter(({ option_code = '' }) => !used.includes(option_code))}
        onPress={pressBelow}
      />
    ),
  };
  const isStylist = item.role === MessageRole.assistant && blocks.length > 0;
  return (
    <View onLayout={props.onLayout} style={isStylist && styles.stylist}>
      {isStylist && <UserAvatar style={styles.avatar} />}
      {blocks.map((block) => (
        <View key={block}>{draw[block]()}</View>
      ))}
    </View>
  );
});

const itemStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    stylist: { paddingLeft: spacing.medium + avatarSize },
    avatar: { position: 'absolute', top: 0, left: spacing.medium },
  });

import { type ReactNode, type Ref, useCallback, useRef } from 'react';
import { ActivityIndicator, FlatList, type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import type { ClothingItem } from '@/api/records';
import { useTheme } from '@/ui/UserThemeProvider';
import type { Conversation } from '../engine/conversation';
import { ChatItem } from '../message/ChatItem';
import { type ChatMessage, isFromUser } from '../messages';
import type { ChatData } from '../useChatContext';
import { LoadingMessage } from './LoadingMessage';

export type MessageListRef = Pick<FlatList<ChatMessage>, 'scrollToOffset'>;

interface Props {
  chat: Conversation;
  chatData: ChatData;
  /** Kept free below the newest message. */
  gap: number;
  /** Hears how far the newest message has been scrolled away. */
  onScroll?: (offset: number) => void;
  renderCatalogItems?: (items: ClothingItem[]) => ReactNode;
  ref?: Ref<MessageListRef>;
}

/** The conversation: the newest message at the bottom, older ones come as the user scrolls up to them. */
export function MessageList({ chat, chatData, gap, onScroll, renderCatalogItems, ref }: Props) {
  const { data, loading, fetching, allDataFetched, typedMessages, getChatData } = chatData;
  const { colors } = useTheme();
  const hasScrolled = useRef(false);

  const renderItem = useCallback(
    ({ item: message, index }: { item: ChatMessage; index: number }) => {
      const isNew = !isFromUser(message) && typedMessages && !typedMessages[message.message_id];
      return (
        <ChatItem
          {...{ chat, renderCatalogItems }}
          item={message}
          isNewest={index === 0}
          simulateTyping={index === 0 && Boolean(isNew)}
        />
      );
    },
    [chat, typedMessages, renderCatalogItems],
  );
  function scroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    hasScrolled.current = true;
    onScroll?.(nativeEvent.contentOffset.y);
  }

  return (
    <FlatList
      ref={ref as Ref<FlatList<ChatMessage>>}
      inverted
      data={data}
      keyExtractor={keyOf}
      renderItem={renderItem}
      showsVerticalScrollIndicator={false}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustContentInsets={false}
      scrollEventThrottle={16}
      onScroll={scroll}
      onEndReachedThreshold={0.4}
      onEndReached={() => {
        if (hasScrolled.current && !loading && !fetching && !allDataFetched) void getChatData();
      }}
      // upside down: this is the newest end
      ListHeaderComponent={<View style={{ paddingBottom: gap }}>{loading && <LoadingMessage />}</View>}
      ListFooterComponent={
        <View style={{ height: 40, justifyContent: 'center' }}>
          {fetching && <ActivityIndicator size="small" color={colors.black2} />}
        </View>
      }
    />
  );
}

const keyOf = ({ message_id }: ChatMessage) => String(message_id);

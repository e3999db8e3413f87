import { type ReactNode, type RefObject, useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, FlatList, type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import type { ClothingItem } from '@/api/records';
import { closingKeyboard } from '@/ui/closingKeyboard';
import { useTheme } from '@/ui/UserThemeProvider';
import type { Conversation } from '../engine/conversation';
import type { ChatData } from '../engine/useChatContext';
import { ChatItem } from '../message/ChatItem';
import { type ChatMessage, isFromUser } from '../messages';
import { LoadingMessage } from './LoadingMessage';
import { NotSent } from './NotSent';
import { useReadingPlace } from './useReadingPlace';

interface Props {
  list: RefObject<FlatList<ChatMessage> | null>;
  chat: Conversation;
  chatData: ChatData;
  /** The space below the newest message. */
  gap: number;
  /** Called with the distance that the list is scrolled away from the newest message. */
  onScroll?: (offset: number) => void;
  renderCatalogItems?: (items: ClothingItem[]) => ReactNode;
}

/** The conversation. The newest message is at the bottom; older ones are loaded when the user scrolls up. */
export function MessageList({ list, chat, chatData, gap, onScroll, renderCatalogItems }: Props) {
  const { data, loading, fetching, allDataFetched, typedMessages, unsent, getChatData } = chatData;
  const { colors } = useTheme();
  const wantsOlder = useRef(false);
  const { keptPosition, onListLayout, onAnswerLayout, ...place } = useReadingPlace(list, data, gap);

  const renderItem = useCallback(
    ({ item: message, index }: { item: ChatMessage; index: number }) => {
      const isNew = !isFromUser(message) && typedMessages && !typedMessages[message.message_id];
      return (
        <View>
          <ChatItem
            {...{ chat, renderCatalogItems }}
            item={message}
            isNewest={index === 0}
            simulateTyping={index === 0 && Boolean(isNew)}
            onLayout={index === 0 && isNew ? onAnswerLayout : undefined}
          />
          {unsent.map(
            ({ letter, below, sendAgain }) =>
              below === message.message_id && <NotSent key={letter.key} onRetry={sendAgain} />,
          )}
        </View>
      );
    },
    [chat, typedMessages, unsent, renderCatalogItems, onAnswerLayout],
  );
  /** The list reports its end only once. If nothing can be loaded at that moment, it is done as soon as possible. */
  function loadOlder() {
    if (!wantsOlder.current || loading || fetching || allDataFetched) return;
    wantsOlder.current = false;
    void getChatData();
  }
  const loadNow = useEffectEvent(loadOlder);
  useEffect(() => loadNow(), [loading, fetching]);
  function scroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    place.onScroll(y);
    onScroll?.(y);
  }

  return (
    <FlatList
      ref={list}
      inverted
      {...keptPosition}
      onLayout={onListLayout}
      data={data}
      keyExtractor={keyOf}
      renderItem={renderItem}
      showsVerticalScrollIndicator={false}
      {...closingKeyboard}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustContentInsets={false}
      scrollEventThrottle={16}
      onScroll={scroll}
      onEndReachedThreshold={0.4}
      onEndReached={() => {
        wantsOlder.current = true;
        loadOlder();
      }}
      // the list is upside down, so its header is below the newest message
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

import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { useDelayed } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { Icon } from '@/ui/icons/Icon';
import { NavBar } from '@/ui/NavBar';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { mainChat } from '../chats';
import type { ExampleQuery } from '../engine/chatAPI';
import { isAnswering } from '../engine/conversation';
import { useChat } from '../engine/useChatContext';
import { BottomControlsV2 } from '../input/BottomControlsV2';
import { CameraTooltip } from '../input/CameraTooltip';
import { useMessageField } from '../input/useMessageField';
import { IntroOverlay } from '../intro/IntroOverlay';
import { blocksOf } from '../message/blocks';
import { type ChatMessage, MessageType, type SendMessageParams } from '../messages';
import { MessageList } from './MessageList';
import { SUGGESTION_CONTROLS_HEIGHT, SuggestionControlV2 } from './SuggestionControlV2';
import { useChatEntrance } from './useChatEntrance';
import { usePhotoMessage } from './usePhotoMessage';
import { nearNewest } from './useReadingPlace';
import { useStarterCase } from './useStarterCase';
import { dismissCameraTip, roomFor, useIsCameraTipShown } from './viewState';

interface Props {
  /** The flow that led here, for analytics. "course" stands for the style course. */
  flow?: string;
  /** Sent as soon as the chat opens, and again whenever it changes. */
  sendMessageParams?: SendMessageParams;
  showBackButton?: boolean;
}

/** The height of the tip about the camera. */
const leastGap = 56;

/** The conversation with the stylist. */
export function Chat({ flow, sendMessageParams, showBackButton = false }: Props) {
  const styles = useStyles(chatStyles);
  const chatData = useChat(mainChat);
  const { data, loading, sendMessage, unusedExampleQueries, areIdeasOpen } = chatData;
  const { chatCompositePrompts, chatAdoptionV3 } = useExperiments();
  const navigation = useTypedNavigation();
  const field = useMessageField();
  const list = useRef<FlatList<ChatMessage>>(null);
  const wantsIdeas = useRef(false);
  const openIdeasSoon = useDelayed(() => mainChat.change({ areIdeasOpen: wantsIdeas.current }), 150);
  const [isReadingOn, setReadingOn] = useState(false);
  const [isTyping, setTyping] = useState(false);
  const isTipShown = useIsCameraTipShown(data[0]);
  const takePhoto = usePhotoMessage(flow);
  useChatEntrance({ chatData, flow, sendMessageParams });
  useStarterCase(chatData, sendMessageParams);

  function openIdeas(areOpen: boolean) {
    wantsIdeas.current = areOpen;
    openIdeasSoon();
  }
  const say = (text: string) => void sendMessage({ text, message_type: MessageType.default });
  async function sendTyped() {
    if (isAnswering(mainChat)) return;
    const text = await field.take();
    if (text) say(text);
  }
  /** Sends a complete question. A pair is put into the text field, where the user can change its end. */
  function ask(query: ExampleQuery) {
    if (typeof query !== 'string') {
      field.setText(...query);
      return field.inputRef.current?.focus();
    }
    if (isAnswering(mainChat)) return;
    say(query);
    void field.take();
  }

  const room = roomFor(chatData, isTipShown);
  const isEmpty = !loading && !data.some((message, place) => blocksOf(message, place === 0).length);
  const withPrompts = chatCompositePrompts.value;
  const adviceOnItem = {
    key: 'advice',
    text: strings.adviceOnItem,
    onPress: () => takePhoto('Suggested Action'),
  };
  return (
    <AboveKeyboard enabled={useIsFocused()} style={styles.page}>
      <NavBar title={strings.aiStylist} hideBackButton={!showBackButton} style={styles.header}>
        <JitterTouchableOpacity
          aria-label={strings.uploadedItems}
          hitSlop={10}
          onPress={() => navigation.push(ScreenNames.chatClothingScreen)}
          style={styles.media}
        >
          <Icon name="media" />
        </JitterTouchableOpacity>
      </NavBar>
      <View style={styles.talk}>
        {data.length > 0 && (
          <MessageList
            list={list}
            chat={mainChat}
            chatData={chatData}
            gap={room.isFree ? SUGGESTION_CONTROLS_HEIGHT + 32 : leastGap}
            onScroll={(offset) => {
              setReadingOn(offset > nearNewest);
              if (areIdeasOpen) openIdeas(false);
            }}
          />
        )}
        <IntroOverlay
          show={isEmpty}
          prompts={withPrompts ? [...chatData.exampleQueries, ...chatData.compositeExampleQueries] : undefined}
          onPromptPress={ask}
        />
        {room.hasSuggestions && !isReadingOn && !isTyping && !(isEmpty && withPrompts) && (
          <SuggestionControlV2
            options={[
              adviceOnItem,
              ...(chatAdoptionV3.value ? chatData.clothingDialoguesV3 : chatData.clothingDialoguesV2),
            ]}
            style={styles.suggestions}
          />
        )}
      </View>
      <View style={styles.foot}>
        <BottomControlsV2
          chat={mainChat}
          newest={data[0]}
          loading={loading}
          field={field}
          onSend={() => void sendTyped()}
          onPhotoSelect={() => takePhoto('Camera Input')}
          expanded={areIdeasOpen && !(isEmpty && withPrompts)}
          setExpanded={openIdeas}
          exampleQueries={unusedExampleQueries}
          onSuggestedMessageSelect={(query) => {
            if (isAnswering(mainChat)) return;
            ask(query);
            list.current?.scrollToOffset({ offset: 0, animated: true });
            openIdeas(false);
            chatData.askExampleQuery(query);
          }}
          onFocusInput={() => {
            dismissCameraTip();
            setTyping(true);
          }}
          onBlurInput={() => setTyping(false)}
        />
        {isTipShown && !room.hasSuggestions && <CameraTooltip />}
      </View>
    </AboveKeyboard>
  );
}

const chatStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { backgroundColor: colors.white },
    talk: { flex: 1 },
    foot: { flexShrink: 1 },
    header: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.gray21 },
    media: { marginRight: spacing.medium },
    suggestions: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      left: 0,
      paddingVertical: spacing.small,
      backgroundColor: colors.white,
    },
  });

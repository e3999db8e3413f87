import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { onboardingChat } from '../chats';
import { isAnswering } from '../engine/conversation';
import { useChat } from '../engine/useChatContext';
import { BottomControlsV2 } from '../input/BottomControlsV2';
import { useMessageField } from '../input/useMessageField';
import { type ChatMessage, MessageType } from '../messages';
import type { ChatDemoParams } from '../screens';
import { DialogueTypes } from '../starterCases';
import { MessageList } from '../view/MessageList';
import { useChatEntrance } from '../view/useChatEntrance';
import { SelectableCatalogItems } from './SelectableCatalogItems';

/**
 * The first chat with the stylist, during the onboarding. The user chooses an item, and the onboarding continues with
 * it.
 */
export default function ChatDemoScreen({ route }: ScreenProps<ChatDemoParams>) {
  const { sendMessageParams, onCatalogItemSelect, flow } = route.params ?? {};
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useTypedNavigation();
  const chatData = useChat(onboardingChat);
  const { data, loading, sendMessage, deleteChatData } = chatData;
  const field = useMessageField();
  const list = useRef<FlatList<ChatMessage>>(null);
  useChatEntrance({ chatData, flow, sendMessageParams });

  function leave() {
    navigation.goBack();
    void deleteChatData();
  }
  async function send() {
    if (isAnswering(onboardingChat)) return;
    const text = await field.take();
    const dialogue_sequence = DialogueTypes.onboardingV1_14;
    if (text) void sendMessage({ text, dialogue_sequence, message_type: MessageType.default });
  }
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <AboveKeyboard enabled={useIsFocused()}>
        <NavBar title={strings.aiStylist} onBackButtonPress={leave} />
        <View style={styles.page}>
          {data.length > 0 && (
            <MessageList
              list={list}
              chat={onboardingChat}
              chatData={chatData}
              gap={16}
              renderCatalogItems={(items) => (
                <SelectableCatalogItems items={items} onItemSelect={onCatalogItemSelect} />
              )}
            />
          )}
        </View>
        <BottomControlsV2
          chat={onboardingChat}
          newest={data[0]}
          loading={loading}
          field={field}
          onSend={() => void send()}
        />
      </AboveKeyboard>
    </View>
  );
}

const pageStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });

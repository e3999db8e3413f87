import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { mainChat } from '../chats';
import { ChatNavigationSource } from '../messages';
import type { ChatTabParams } from '../screens';
import { Chat } from './Chat';
import { useAskToRateInChat } from './useAskToRateInChat';

/** The stylist's tab: the conversation, which also reports from where the user has opened it. */
export default function WebWidgetMainScreen({ route }: ScreenProps<ChatTabParams>) {
  const { top } = useSafeAreaInsets();
  useFocusEffect(
    useCallback(() => {
      const from = ChatNavigationSource.tabBar;
      mainChat.change({ chatNavigationSource: from });
      KivAnalytics.sendEvent(AnalyticsEventsEnum.AIChatView, { from });
    }, []),
  );
  useAskToRateInChat();
  return (
    <View style={{ flex: 1, paddingTop: top }}>
      <Chat sendMessageParams={route.params?.sendMessageParams} />
    </View>
  );
}

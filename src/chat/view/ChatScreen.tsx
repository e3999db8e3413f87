import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/navigation/registry';
import type { ChatScreenParams } from '../screens';
import { Chat } from './Chat';

/** The conversation with the stylist on a screen of its own. */
export default function ChatScreen({ route }: ScreenProps<ChatScreenParams>) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={{ flex: 1, paddingTop: top, paddingBottom: bottom }}>
      <Chat {...route.params} />
    </View>
  );
}

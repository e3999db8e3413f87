import { View } from 'react-native';
import { useStyles } from '@/ui/useStyles';
import { messageStyles } from './messageStyles';
import { parseChatMessage } from './parseChatMessage';

/** What is said: the user's words in a bubble, the stylist's as they are. */
export function TextMessage({ text, userSent }: { text: string; userSent: boolean }) {
  const styles = useStyles(messageStyles);
  return (
    <View style={[styles.messageContainer, userSent ? styles.userMessage : styles.senderMessage]}>
      <View style={userSent && styles.userBubble}>
        {parseChatMessage(text.trim(), { selectable: true, style: userSent ? styles.userText : styles.senderText })}
      </View>
    </View>
  );
}

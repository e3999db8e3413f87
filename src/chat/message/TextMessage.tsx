import { View } from 'react-native';
import { useStyles } from '@/ui/useStyles';
import { messageStyles } from './messageStyles';
import { parseChatMessage } from './parseChatMessage';

/** The text of a message: the user's in a bubble, the stylist's without one. */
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

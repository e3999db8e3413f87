import { Animated, StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';

const texts = [
  'Hello 👋\nI’m your Personal AI Stylist and I will help you to discover your style and bring it to the next level',
  'Feel free to ask any questions about your style or for style ideas',
  'How to style cargo jeans?',
];

/** The first messages with the stylist: two of hers, then a question. */
export function ChatAnimation({ messages }: { messages: Animated.Value[] }) {
  const styles = useStyles(chatStyles);
  return (
    <View style={styles.chat} aria-hidden>
      {messages.map((shown, i) => {
        const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [110, 0] });
        const opacity = shown.interpolate({ inputRange: [0, 0.6], outputRange: [0, 1], extrapolate: 'clamp' });
        const isQuestion = i === 2;
        return (
          <Animated.View
            key={i}
            style={[styles.message, isQuestion && styles.question, { opacity, transform: [{ translateY }] }]}
          >
            <Text style={[styles.text, isQuestion && styles.questionText]}>{texts[i]}</Text>
          </Animated.View>
        );
      })}
    </View>
  );
}

const chatStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    chat: {
      ...StyleSheet.absoluteFill,
      justifyContent: 'flex-end',
      gap: spacing.extraSmall,
      padding: spacing.medium,
    },
    message: {
      maxWidth: '80%',
      alignSelf: 'flex-start',
      padding: spacing.small,
      borderRadius: borderRadius.medium,
      borderBottomLeftRadius: borderRadius.ultraSmall,
      backgroundColor: `${colors.grayish}E6`,
    },
    question: {
      alignSelf: 'flex-end',
      borderBottomLeftRadius: borderRadius.medium,
      borderBottomRightRadius: borderRadius.ultraSmall,
      backgroundColor: colors.Red,
    },
    text: { ...text.paragraph1.normal, ...textSize(14, 19) },
    questionText: { color: colors.white },
  });

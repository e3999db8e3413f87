import { StyleSheet } from 'react-native';
import { serifFont } from '@/ui/fonts';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';

/** The styles of messages: the user's are on the right, in a bubble. */
export const messageStyles = ({ colors, spacing, borderRadius }: Theme) => {
  const text = { ...textSize(17, 23), color: colors.black1 };
  return StyleSheet.create({
    messageContainer: { marginHorizontal: spacing.medium, marginBottom: spacing.medium },
    userMessage: { alignItems: 'flex-end' },
    senderMessage: { alignItems: 'flex-start' },
    userBubble: {
      maxWidth: '100%',
      paddingVertical: 10,
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.large,
      borderBottomRightRadius: 0,
      backgroundColor: 'rgba(248, 84, 93, 0.2)',
    },
    userText: text,
    senderText: { ...text, fontFamily: serifFont },
    outfits: { marginBottom: spacing.medium },
    failed: { marginHorizontal: spacing.medium, color: colors.darkGray },
    row: { paddingHorizontal: spacing.medium, paddingBottom: spacing.medium, columnGap: spacing.small },
  });
};

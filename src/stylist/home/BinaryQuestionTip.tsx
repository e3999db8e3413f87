import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { useSendEventOnce } from '@/telemetry/useSendEventOnce';
import { CloseButton } from '@/ui/buttons';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';

interface Props {
  text: string;
  acceptText: string;
  declineText: string;
  onAccept: () => void;
  onDecline: () => void;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A question to answer with yes or no. */
export function BinaryQuestionTip({ text, acceptText, declineText, onAccept, onDecline, onClose, style }: Props) {
  const styles = useStyles(tipStyles);
  const { colors } = useTheme();
  const sendView = useSendEventOnce({ event: AnalyticsEventsEnum.feedbackOutfitsMainView });
  useFocusEffect(useCallback(() => void sendView(), [sendView]));
  return (
    <View style={[styles.panel, style]}>
      <Text style={styles.text}>{text}</Text>
      <View style={styles.answers}>
        <JitterTouchableOpacity onPress={onDecline} style={styles.answer}>
          <Text style={styles.answerText}>{declineText}</Text>
        </JitterTouchableOpacity>
        <JitterTouchableOpacity onPress={onAccept} style={styles.answer}>
          <Text style={styles.answerText}>{acceptText}</Text>
        </JitterTouchableOpacity>
      </View>
      <CloseButton size={16} color={colors.black} onPress={onClose} style={styles.close} />
    </View>
  );
}

const tipStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    panel: {
      gap: spacing.medium,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: `${colors.koromiko}40`,
    },
    text: { ...text.header4.normal, marginRight: spacing.large },
    answers: { flexDirection: 'row', gap: spacing.extraSmall },
    answer: {
      flex: 1,
      minHeight: 44,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.round,
      backgroundColor: colors.white,
    },
    answerText: text.header4.normal,
    close: { position: 'absolute', top: 8 + 7, right: 8 + 7 },
  });

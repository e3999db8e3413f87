import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';

interface Props {
  title: string;
  text: string;
  buttonText: string;
  /** 20 points wide and high. */
  icon: ReactNode;
  /** The color behind the icon. */
  color: string;
  onPress: () => void;
}

/** Invites the user to make their profile more accurate. The whole card can be pressed. */
export function AccuracyImprove({ title, text, buttonText, icon, color, onPress }: Props) {
  const styles = useStyles(cardStyles);
  return (
    <JitterTouchableOpacity onPress={onPress} style={styles.card}>
      <View style={styles.row}>
        <View style={[styles.circle, { backgroundColor: color }]}>{icon}</View>
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.text}>{text}</Text>
        </View>
      </View>
      <LargeButton text={buttonText} uppercase={false} withArrow style={styles.button} />
    </JitterTouchableOpacity>
  );
}

const cardStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: { padding: spacing.medium, borderRadius: borderRadius.medium, backgroundColor: colors.grayish },
    row: { flexDirection: 'row', gap: spacing.small },
    circle: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: borderRadius.round },
    texts: { flex: 1, gap: spacing.ultraSmall },
    title: { ...textSize(18), fontWeight: '600', color: colors.black1 },
    text: { ...textSize(16, 22), color: colors.black1 },
    button: { minHeight: 48, marginTop: spacing.medium },
  });

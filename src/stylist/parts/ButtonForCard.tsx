import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { touchSlop } from '@/ui/touchSlop';
import { useStyles } from '@/ui/useStyles';

type Props = { text: string; onPress: () => void; style?: StyleProp<ViewStyle> };

/** A small white pill on a colored card. */
export function ButtonForCard({ text, onPress, style }: Props) {
  const styles = useStyles(buttonStyles);
  return (
    <Touchable onPress={onPress} hitSlop={touchSlop(height)} style={[styles.pill, style]}>
      <Text style={styles.text}>{text}</Text>
      <Icon name="arrow" size={16} />
    </Touchable>
  );
}

const height = 36;

const buttonStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    pill: {
      height,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.extraSmall,
      paddingLeft: spacing.mediumPlus,
      paddingRight: spacing.small,
      borderRadius: borderRadius.round,
      backgroundColor: colors.white,
    },
    text: { ...text.paragraph1.normal, fontWeight: '500' },
  });

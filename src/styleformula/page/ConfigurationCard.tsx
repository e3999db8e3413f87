import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  title: string;
  /** The user's choice, as a text. */
  text: string;
  /** Shown if the user has chosen nothing. */
  resultPlaceholder?: string;
  onPress: () => void;
}

export function ConfigurationCard({ title, text, resultPlaceholder, onPress }: Props) {
  const styles = useStyles(cardStyles);
  return (
    <JitterTouchableOpacity onPress={onPress} style={styles.card}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text numberOfLines={text ? 1 : 2} style={styles.text}>
          {text || resultPlaceholder}
        </Text>
      </View>
      <Icon name="forward" size={20} />
    </JitterTouchableOpacity>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.small,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.white,
    },
    texts: { flex: 1, gap: spacing.ultraSmall },
    title: { ...text.header4.normal, fontWeight: '700' },
    text: { ...text.paragraph1.normal, color: colors.gray3 },
  });

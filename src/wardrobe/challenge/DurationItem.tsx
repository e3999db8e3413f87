import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RedRadioButton } from '@/ui/controls/RedRadioButton';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = { selected: boolean; onSelect: () => void; title: string; description: ReactNode };

/** One length of the challenge. */
export function DurationItem({ selected, onSelect, title, description }: Props) {
  const styles = useStyles(rowStyles);
  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      onPress={onSelect}
      style={[styles.row, selected && styles.selected]}
    >
      <RedRadioButton value={selected} />
      <View style={styles.words}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{description}</Text>
      </View>
    </Touchable>
  );
}

const rowStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: spacing.small,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      borderWidth: 1,
      borderColor: colors.white,
      backgroundColor: colors.white,
    },
    selected: { borderColor: colors.carnation, backgroundColor: colors.gray12 },
    words: { flex: 1, rowGap: 2 },
    title: text.header4.bold,
    text: text.paragraph1.normal,
  });

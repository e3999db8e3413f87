import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';
import { ElevationBlock } from './ElevationBlock';
import { RadioButton } from './RadioButton';

interface Props {
  isSelected: boolean;
  setSelected: () => void;
  /** What the card stands for, for screen readers. */
  name?: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** One of several cards, of which one is chosen. */
export function SelectableCard({ isSelected, setSelected, name, children, style }: Props) {
  const styles = useStyles(cardStyles);
  return (
    <ElevationBlock
      role="radio"
      aria-checked={isSelected}
      aria-label={name}
      onPress={setSelected}
      containerStyles={[styles.card, isSelected && styles.selected, style]}
    >
      <View style={styles.content}>{children}</View>
      <RadioButton isChecked={isSelected} style={styles.corner} />
    </ElevationBlock>
  );
}

const cardStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      height: 303,
      justifyContent: 'center',
      paddingTop: spacing.extraLarge,
      marginBottom: spacing.large + 4,
      borderRadius: borderRadius.extraSmall,
    },
    selected: { borderWidth: 1, borderColor: colors.black2 },
    content: { flex: 1, alignItems: 'center' },
    corner: { position: 'absolute', top: 10, right: 9 },
  });

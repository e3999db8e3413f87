import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';

/** A row of options that scrolls sideways. */
export function ChipRow({ children }: { children: ReactNode }) {
  const styles = useStyles(chipStyles);
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.row}
    >
      {children}
    </ScrollView>
  );
}

interface ChipProps {
  label: string;
  icon?: IconName;
  isSelected: boolean;
  onPress?: () => void;
}

/** One option in a row of options. Every press counts, also quick ones. */
export function Chip({ label, icon, isSelected, onPress }: ChipProps) {
  const styles = useStyles(chipStyles);
  const { colors } = useTheme();
  const color = isSelected ? colors.white : colors.black2;
  return (
    <Touchable
      aria-selected={isSelected}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.chip, isSelected && styles.selected]}
    >
      {icon && <Icon name={icon} size={18} color={color} />}
      <Text style={[styles.label, { color }]}>{label}</Text>
    </Touchable>
  );
}

const chipStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    bar: { flexGrow: 0, marginBottom: spacing.small },
    row: { gap: spacing.extraSmall, paddingHorizontal: spacing.medium },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.semiSmall,
      height: 50,
      paddingHorizontal: spacing.medium,
      borderWidth: 1,
      borderColor: colors.gray21,
      borderRadius: 20,
      backgroundColor: colors.white,
    },
    selected: { borderColor: colors.black2, backgroundColor: colors.black2 },
    label: text.paragraph1.normal,
  });

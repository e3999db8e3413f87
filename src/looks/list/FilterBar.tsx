import { ScrollView, StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { LooksFilters } from '@/state/enums';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';

interface Props {
  filterState?: LooksFilters;
  handleFilterPress: (filter: LooksFilters) => void;
  disabled?: boolean;
}

/** Chooses what the outfits are made from: the style formula, one garment, or the closet. */
export function FilterBar({ filterState, handleFilterPress, disabled }: Props) {
  const styles = useStyles(chipStyles);
  const buttons: [LooksFilters, IconName, string][] = [
    [LooksFilters.ALL, 'styleFormula', strings.filter_both],
    [LooksFilters.GET_INSPIRED, 'generateOutfits', strings.filter_howToWear],
    [LooksFilters.WARDROBE, 'wardrobe', strings.filter_myWardrobe],
  ];
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.row}
    >
      {buttons.map(([filter, icon, label]) => (
        <Chip
          key={filter}
          label={label}
          icon={icon}
          isSelected={filter === filterState}
          onPress={disabled ? undefined : () => handleFilterPress(filter)}
        />
      ))}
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

export const chipStyles = ({ colors, text, spacing }: Theme) =>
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

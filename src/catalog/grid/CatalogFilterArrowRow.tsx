import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  text: string;
  /** The names of the options chosen behind this row. */
  selectedFilters?: string[];
  onPress: () => void;
}

export function CatalogFilterArrowRow({ text, selectedFilters = [], onPress }: Props) {
  const styles = useStyles(rowStyles);
  return (
    <JitterTouchableOpacity onPress={onPress} style={styles.row}>
      <Text numberOfLines={1} style={styles.text}>
        {text}
        {selectedFilters.length > 0 && (
          <Text style={styles.chosen}>{` (${selectedFilters.length}) ${selectedFilters.join(', ')}`}</Text>
        )}
      </Text>
      <Icon name="forward" size={20} />
    </JitterTouchableOpacity>
  );
}

const rowStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      minHeight: 54,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.small,
      marginHorizontal: spacing.mediumPlus,
      borderBottomWidth: 1,
      borderBottomColor: colors.gray1,
    },
    text: { ...text.header4.normal, flex: 1 },
    chosen: { color: colors.gray3, fontWeight: '400' },
  });

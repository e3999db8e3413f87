import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  filterName: string;
  filtersData: { id: number; title: string }[];
  chosenFiltersIds: ReadonlySet<number>;
  onPress: () => void;
}

/** A row that leads to a filter, with the number and the names of the chosen options. */
export function FilterWithChosenOptions({ filterName, filtersData, chosenFiltersIds, onPress }: Props) {
  const styles = useStyles(rowStyles);
  const chosen = filtersData.filter(({ id }) => chosenFiltersIds.has(id)).map(({ title }) => title);
  return (
    <JitterTouchableOpacity onPress={onPress} style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.name}>
          {filterName}
          {chosenFiltersIds.size > 0 && <Text style={styles.chosen}>{` (${chosenFiltersIds.size})`}</Text>}
        </Text>
        {chosen.length > 0 && <Text style={styles.chosen}>{chosen.join(', ')}</Text>}
      </View>
      <Icon name="forward" size={20} />
    </JitterTouchableOpacity>
  );
}

const rowStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      minHeight: 69,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.small,
      paddingVertical: spacing.small,
      borderBottomWidth: 1,
      borderBottomColor: colors.gray1,
    },
    texts: { flex: 1, gap: spacing.ultraSmall },
    name: text.header4.normal,
    chosen: { ...text.paragraph1.normal, color: colors.darkGray },
  });

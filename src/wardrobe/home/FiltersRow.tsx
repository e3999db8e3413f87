import { ScrollView, StyleSheet } from 'react-native';
import type { MLCategoryGroup } from '@/api/handbooks';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = {
  data: MLCategoryGroup[];
  /** Ids of the chosen kinds. An empty list means all. */
  selected: number[];
  handleSelect: (id: number) => void;
  handleAll: () => void;
  allTitle: string;
};

/** The kinds of garments in a row, to filter by. */
export function FiltersRow({ data, selected, handleSelect, handleAll, allTitle }: Props) {
  const styles = useStyles(rowStyles);
  const chips = [
    { id: 0, title: allTitle, isOn: selected.length === 0, press: handleAll },
    ...data.map(({ ml_category_group_id: id, title }) => {
      return { id, title, isOn: selected.includes(id), press: () => handleSelect(id) };
    }),
  ];
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {chips.map(({ id, title, isOn, press }) => (
        <Touchable
          key={id}
          role="checkbox"
          hitSlop={{ top: 5, bottom: 5 }}
          aria-checked={isOn}
          onPress={press}
          style={[styles.chip, isOn && styles.on]}
        >
          <Text style={styles.text}>{title}</Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

const rowStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    row: { columnGap: spacing.extraSmall, paddingHorizontal: spacing.medium, paddingBottom: spacing.small },
    chip: {
      paddingHorizontal: spacing.small,
      paddingVertical: spacing.extraSmall,
      borderRadius: borderRadius.large,
      borderWidth: 1,
      borderColor: colors.gray29,
    },
    on: { borderColor: colors.black2, backgroundColor: colors.grayish },
    text: text.paragraph1.normal,
  });

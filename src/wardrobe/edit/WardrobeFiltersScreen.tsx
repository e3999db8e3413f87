import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { FilterOption } from '@/ui/controls/FilterOption';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useGoBack } from '@/ui/useGoBack';
import { useStyles } from '@/ui/useStyles';
import type { WardrobeFiltersParams } from '../screens';

/** Chooses which kinds of garments the closet shows. Nothing changes unless the user presses the button. */
export default function WardrobeFiltersScreen({ route }: ScreenProps<WardrobeFiltersParams>) {
  const { filters, onSave } = route.params;
  const styles = useStyles(filterPageStyles);
  const goBack = useGoBack();
  const { MLCategoryGroups } = useHandbooksContext();
  const [chosen, setChosen] = useState(filters.ml_category_group_id ?? []);
  const toggle = (id: number) =>
    setChosen((now) => (now.includes(id) ? now.filter((one) => one !== id) : [...now, id]));

  function apply() {
    onSave({ ...filters, ml_category_group_id: chosen.length > 0 ? chosen : null });
    goBack();
  }
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
      <NavBar title={strings.wardrobeFilters_title}>
        <JitterTouchableOpacity hitSlop={10} onPress={() => setChosen([])}>
          <Text style={styles.clear}>{strings.wardrobeFilters_clear}</Text>
        </JitterTouchableOpacity>
      </NavBar>
      <ScrollView contentContainerStyle={styles.rows}>
        {MLCategoryGroups.map(({ ml_category_group_id: id, title }) => (
          <FilterOption key={id} title={title} active={chosen.includes(id)} onPress={() => toggle(id)} />
        ))}
      </ScrollView>
      <LargeButton text={strings.apply} onPress={apply} style={styles.button} />
    </SafeAreaView>
  );
}

export const filterPageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    clear: { ...text.paragraph1.normal, marginRight: spacing.medium },
    rows: { paddingHorizontal: spacing.medium },
    button: { margin: spacing.medium },
  });

import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { sortOrdering } from '@/general/lists';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { CloseButton } from '@/ui/buttons';
import { FilterOption } from '@/ui/controls/FilterOption';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { useStyles } from '@/ui/useStyles';
import type { ChooseCategoryParams } from '../screens';
import { filterPageStyles } from './WardrobeFiltersScreen';

/** Asks for the kind of one garment. The caller closes the page. */
export default function CategoryChooseScreen({ route }: ScreenProps<ChooseCategoryParams>) {
  const { data, onChange, modal: isModal = false, ml_category_group_id } = route.params;
  const styles = useStyles(filterPageStyles);
  const { MLCategoryGroups } = useHandbooksContext();
  const [chosen, setChosen] = useState(ml_category_group_id);

  function choose(id: number) {
    setChosen(id);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.AIWebWidgetCategorySelect, { isModal });
  }
  function accept() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.AIStylistCategoriesSelected, { isModal });
    if (chosen !== undefined) onChange(chosen);
  }
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
      <View style={isModal && { marginTop: 16 }}>
        <NavBar title={strings.chooseCategory} hideBackButton={isModal}>
          {isModal && <CloseButton color="#111" style={{ marginRight: 16 }} />}
        </NavBar>
      </View>
      <ScrollView contentContainerStyle={styles.rows}>
        {sortOrdering([...(data ?? MLCategoryGroups)]).map(({ ml_category_group_id: id, title_singular }) => (
          <FilterOption
            key={id}
            role="radio"
            title={title_singular}
            active={id === chosen}
            onPress={() => choose(id)}
          />
        ))}
      </ScrollView>
      <LargeButton text={strings.done} disabled={chosen === undefined} onPress={accept} style={styles.button} />
    </SafeAreaView>
  );
}

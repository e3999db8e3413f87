import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CatalogType } from '@/state/enums';
import { Icon } from '@/ui/icons/Icon';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import { FilterButton } from './FilterButton';
import { StyleFormulaSwitch } from './StyleFormulaSwitch';
import { WardrobeSwitch } from './WardrobeSwitch';

/** Above a list of the catalog: its two switches, the search and the filters. */
export function FiltersRow({ catalogType }: { catalogType: CatalogType }) {
  const { navigate } = useTypedNavigation();
  return (
    <View style={styles.row}>
      <View style={styles.formula}>
        <StyleFormulaSwitch catalogType={catalogType} />
      </View>
      <View style={styles.others}>
        {catalogType === CatalogType.cosmeticsByColortype ? (
          <View />
        ) : (
          <>
            <WardrobeSwitch />
            <JitterTouchableOpacity
              aria-label={strings.search}
              hitSlop={10}
              onPress={() => navigate(ScreenNames.searchScreen)}
            >
              <Icon name="search" />
            </JitterTouchableOpacity>
          </>
        )}
        <FilterButton />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  /** As wide as with all four parts of the style formula, so that the buttons beside it never move. */
  formula: { width: 141, flexDirection: 'row' },
  others: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginLeft: 20 },
});

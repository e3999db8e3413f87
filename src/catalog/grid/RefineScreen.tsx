import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { CatalogFilterArrowRow } from './CatalogFilterArrowRow';
import { useChosenNames } from './refineRows';

/** The filters of the newer catalog, each with the chosen options. */
export default function RefineScreen() {
  const styles = useStyles(pageStyles);
  const { navigate } = useTypedNavigation();
  const { categories, stores, brands } = useChosenNames();
  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.refine} />
      <ScrollView>
        <CatalogFilterArrowRow
          text={strings.categories}
          selectedFilters={categories}
          onPress={() => navigate(ScreenNames.refineCategoriesScreen)}
        />
        <CatalogFilterArrowRow
          text={strings.stores}
          selectedFilters={stores}
          onPress={() => navigate(ScreenNames.partnersFilter, { catalogV3: true })}
        />
        <CatalogFilterArrowRow
          text={strings.brands}
          selectedFilters={brands}
          onPress={() => navigate(ScreenNames.brandsFilter, { catalogV3: true })}
        />
      </ScrollView>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.background } });

import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { Heart } from '@/looks/Heart';
import type { ScreenProps } from '@/navigation/registry';
import { CatalogType } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { CatalogFlatList } from '../parts/CatalogFlatList';
import type { CatalogListParams } from '../screens';
import { useCatalogContext } from '../useCatalogContext';
import { AppliedFilters } from './AppliedFilters';
import { FiltersRow } from './FiltersRow';

/** The shops' items of one kind: of a category, a shop, a color … */
export default function CatalogListScreen({ route }: ScreenProps<CatalogListParams | undefined>) {
  const { title, catalogType = CatalogType.basic, selectedColor, ...params } = route.params ?? {};
  const { styleFormulaSwitcher } = useCatalogContext();
  const styles = useStyles(pageStyles);
  useResetAtEnd(params.filtersToReset);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.catalogView, { catalogType }), [catalogType]);
  const filters = {
    ...params.filtersForExactCatalogType,
    ...(params.dependsOnStyleFormula && { use_style_formula: styleFormulaSwitcher }),
  };
  const isMakeup = catalogType === CatalogType.cosmeticsByColortype; // from all shops, whichever are chosen
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={title ?? strings.catalog}>
        {selectedColor ? (
          <View testID="selectedColor" style={[styles.color, { backgroundColor: selectedColor }]} />
        ) : (
          catalogType !== CatalogType.addToWardrobe && <Heart style={styles.heart} />
        )}
      </NavBar>
      {!plain.includes(catalogType) && (
        <View>
          <FiltersRow catalogType={catalogType} />
          <AppliedFilters own={isMakeup ? { ...filters, partner_ids: null } : filters} />
        </View>
      )}
      <CatalogFlatList catalogType={catalogType} filtersForExactCatalogType={filters} />
    </SafeAreaView>
  );
}

/** Kinds of lists that the user can't filter. */
const plain: CatalogType[] = [
  CatalogType.miniCatalogColorType,
  CatalogType.miniCatalogArcheType,
  CatalogType.favorites,
  CatalogType.minCatalogFigureProblem,
  CatalogType.willItSuitMe,
  CatalogType.dezovUrHorizontal,
];

function useResetAtEnd(filters: CatalogListParams['filtersToReset']) {
  const { setAllFilters } = useCatalogContext();
  const reset = useEffectEvent(() => {
    if (filters) setAllFilters(filters);
  });
  useEffect(() => () => reset(), []);
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    heart: { marginRight: spacing.extraSmall },
    color: { width: 24, height: 24, marginRight: spacing.mediumPlus, borderRadius: 6 },
  });

import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { CatalogFilters } from '@/api/catalogAPI';
import { strings } from '@/i18n/strings';
import type { CatalogType } from '@/state/enums';
import { type Piece, pieces } from '@/styleformula/pieces';
import { StyleFormulaCardIconHorizontal } from '@/styleformula/StyleFormulaCardIcon';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { CatalogFlatList, picture } from '../parts/CatalogFlatList';
import { isAboutCategory, isSet } from '../parts/kinds';
import { TopBar } from '../parts/TopBar';
import { useCatalogContext } from '../useCatalogContext';
import { FilterChips } from './FilterChips';
import { useChosenNames } from './refineRows';

interface Props {
  catalogType: CatalogType;
  filtersForExactCatalogType?: CatalogFilters;
  /** Without it there is no back button. */
  onBack?: () => void;
}

/** The newer catalog: all items in one list, sorted by the style formula, with chips to filter them. */
export function CatalogV3({ catalogType, filtersForExactCatalogType, onBack }: Props) {
  const styles = useStyles(pageStyles);
  const filters = useOwnAndChosen(filtersForExactCatalogType);
  useReportChoice();
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <TopBar withArrowBack={Boolean(onBack)} onBackButtonPress={onBack} />
      <FilterChips />
      <CatalogFlatList catalogType={catalogType} filtersForExactCatalogType={filters} firstCell={<ListFirstItem />} />
    </SafeAreaView>
  );
}

/**
 * The user's filters apply to lists of every kind here. The list's own filters have priority, but the user can narrow
 * the list down to some of its subcategories.
 */
function useOwnAndChosen(own: CatalogFilters = {}): CatalogFilters {
  const { clothing_category_id, clothing_subcategory_ids, is_sale, is_in_trend, partner_ids, brand_ids } =
    useCatalogContext().allFilters;
  const category = isAboutCategory(own) ? {} : { clothing_category_id, clothing_subcategory_ids };
  const set = Object.fromEntries(Object.entries(own).filter(([, value]) => isSet(value)));
  const parts = own.clothing_subcategory_ids?.filter((id) => clothing_subcategory_ids?.includes(id));
  return {
    ...category,
    is_sale,
    is_in_trend,
    partner_ids,
    brand_ids,
    ...set,
    ...(isSet(parts) && { clothing_subcategory_ids: parts }),
  };
}

function useReportChoice() {
  const { categories, stores, brands } = useChosenNames();
  const choice = { category: categories.join(', '), brands: brands.join(', '), shops: stores.join(', ') };
  const report = useEffectEvent(() => {
    const params = Object.fromEntries(Object.entries(choice).filter(([, names]) => names));
    if (Object.keys(params).length > 0) KivAnalytics.sendEvent(AnalyticsEventsEnum.catalog_filter_applied, params);
  });
  useEffect(() => report(), [choice.category, choice.brands, choice.shops]);
}

/** Shown in the place of the first item: explains why the items come in this order. */
function ListFirstItem() {
  const styles = useStyles(pageStyles);
  return (
    <View style={styles.first}>
      <StyleFormulaCardIconHorizontal icons={Object.keys(pieces) as Piece[]} size={36} />
      <Text style={styles.title}>{strings.catalogFirstItem_title}</Text>
      <Text style={styles.text}>{strings.catalogFirstItem_text}</Text>
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    first: {
      ...picture,
      height: picture.height + 60,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.small,
      padding: spacing.small,
      borderRadius: 20,
      backgroundColor: colors.gray25,
    },
    title: { ...text.header3.normal, textAlign: 'center' },
    text: { ...text.paragraph1.normal, textAlign: 'center', opacity: 0.6 },
  });

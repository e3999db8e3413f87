import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { ClothingSmallCardsHorizontalList } from '@/catalog/ClothingSmallCardsHorizontalList';
import type { CatalogTile } from '@/catalog/screens';
import { useCatalogData } from '@/catalog/useCatalogData';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CatalogDataType } from '@/state/enums';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';

interface Props {
  /** By default "Shopping". */
  title?: string;
  /** Shows the catalog's categories above the items. */
  withCategories?: boolean;
  /** Categories to show instead of the catalog's own. */
  data?: CatalogTile[];
  /** The entries that "View all" lists. By default it opens all items. */
  dataForViewAll?: CatalogTile[];
  headerTextStyle?: StyleProp<TextStyle>;
  /** Shown in the row before the first item. */
  header?: ReactNode;
}

/** Items of all shops and brands for the user's style formula, whatever else the user has filtered the catalog by. */
export function CatalogHorizontalList({ title = strings.shopping, withCategories, data, header, ...props }: Props) {
  const { categories } = useCatalogData();
  const { navigate } = useTypedNavigation();
  function viewAll() {
    if (!props.dataForViewAll) return categories.find(({ key }) => key === 'all')?.onPress();
    navigate(ScreenNames.subcatCategories, { title: strings.categories, data: props.dataForViewAll });
  }
  return (
    <CarouselWrapper
      headerText={title}
      headerTextStyle={[props.headerTextStyle, title.length > 28 && styles.longTitle]}
      onActionButtonPress={viewAll}
    >
      {withCategories && <CatalogCategoriesList categories={data ?? categories} />}
      <ClothingSmallCardsHorizontalList filtersForExactCatalogType={anyShop} Header={header} />
    </CarouselWrapper>
  );
}

const anyShop = { use_style_formula: true, partner_ids: null, brand_ids: null };

/** The categories as buttons, without "all" and new arrivals, which the items below stand for. */
function CatalogCategoriesList({ categories }: { categories: CatalogTile[] }) {
  const look = useStyles(pillStyles);
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      style={look.frame}
      contentContainerStyle={look.row}
    >
      {categories
        .filter(({ type, key }) => type !== CatalogDataType.newIn && key !== 'all')
        .map((tile) => (
          <JitterTouchableOpacity key={tile.title} onPress={() => tile.onPress()} style={look.pill}>
            <Text style={look.text}>{tile.title}</Text>
          </JitterTouchableOpacity>
        ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ longTitle: textSize(22) });

const pillStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    frame: { marginVertical: spacing.extraSmall },
    row: { gap: 8, paddingHorizontal: spacing.medium, paddingBottom: spacing.extraSmall },
    pill: {
      paddingVertical: moderateScale(13),
      paddingHorizontal: spacing.medium,
      borderWidth: 1,
      borderColor: `${colors.black}32`,
      borderRadius: borderRadius.round,
    },
    text: { ...text.paragraph1.normal, fontWeight: '500' },
  });

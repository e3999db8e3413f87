import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CatalogType, ColorFilters } from '@/state/enums';

/** Returns a function that opens the shops' items of one color ("#RRGGBB"). */
export function useShopByColor() {
  const navigation = useTypedNavigation();
  return (color: string) =>
    navigation.push(ScreenNames.newCatalogFlatList, {
      title: strings.catalogByColorType_colorTypePalette,
      selectedColor: color,
      catalogType: CatalogType.miniCatalogColorType,
      filtersForExactCatalogType: { color_filter: ColorFilters.MONOCHROME, color_target: color.replace('#', '') },
      fromScreen: getCurrentRoute(navigation)?.name,
    });
}

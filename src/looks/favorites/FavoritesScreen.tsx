import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ClothingSmallCardsHorizontalList } from '@/catalog/ClothingSmallCardsHorizontalList';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CatalogType } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { favoritesBadge } from '../favorites';
import { OutfitsBlock } from '../OutfitsBlock';
import { OutfitsHeader } from '../OutfitsHeader';
import { useFavoritesContext } from '../useFavoritesContext';

const eventPrefix = 'favorites_';
const liked = { is_liked: true };
const likedItems = { is_liked: true, use_style_formula: false, wardrobe_match: false };

/** The user's favorites: outfits and items of shops. Opening the screen removes the dot for new favorites. */
export default function FavoritesScreen() {
  const styles = useStyles(pageStyles);
  const { top } = useSafeAreaInsets();
  const { push } = useTypedNavigation();
  const { favoriteLooksIds } = useFavoritesContext();
  useFocusEffect(
    useCallback(() => {
      void favoritesBadge.change(() => false);
      KivAnalytics.sendEvent(AnalyticsEventsEnum.favoritesView);
    }, []),
  );
  const openItems = () =>
    push(ScreenNames.newCatalogFlatList, {
      title: strings.favoritesScreen_itemsTitle,
      catalogType: CatalogType.favorites,
      selectedColor: '#FFFFFF',
    });
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <NavBar />
      <PageScroll showsVerticalScrollIndicator={false}>
        <OutfitsHeader title={strings.favoritesScreen_outfitsTitle} looksFilters={liked} />
        <View style={styles.outfits}>
          <OutfitsBlock
            lookFilters={liked}
            eventPrefix={eventPrefix}
            withStorage={false}
            disableSideUpdates
            refresh={favoriteLooksIds}
          />
        </View>
        <CarouselWrapper headerText={strings.favoritesScreen_itemsTitle} onActionButtonPress={openItems}>
          <ClothingSmallCardsHorizontalList
            filtersForExactCatalogType={likedItems}
            catalogType={CatalogType.favorites}
            eventPrefix={eventPrefix}
          />
        </CarouselWrapper>
      </PageScroll>
    </View>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    outfits: { marginBottom: spacing.large },
  });

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { useDelayed } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { CatalogType } from '@/state/enums';
import { useExperiments } from '@/state/experiments';
import { useNavigationParamsContext } from '@/state/navigationParams';
import { AdviceOnItemBlock } from '@/stylist/AdviceOnItemBlock';
import { CatalogHorizontalList } from '@/stylist/CatalogHorizontalList';
import { CosmeticsBanner } from '@/stylist/CosmeticsBanner';
import { ShopWithYou } from '@/stylist/ShopWithYou';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OneSignalTags, useSendTagOncePerDayOnFocus } from '@/telemetry/pushTags';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import { useModal } from '@/ui/ModalProvider';
import { PageScroll } from '@/ui/PageScroll';
import { Header } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { ClothingSmallCardsHorizontalList } from '../ClothingSmallCardsHorizontalList';
import { cosmeticsId } from '../categories/tiles';
import { TopBar } from '../parts/TopBar';
import { PromoCodesHorizontalCatalog } from '../promo/PromoCodesHorizontalCatalog';
import type { CatalogTile } from '../screens';
import { useCosmetics } from '../useCosmetics';
import { PartnersHorizontalList } from './PartnersHorizontalList';
import { PersonalPalette } from './PersonalPalette';

/** The catalog's home: shops, categories, colors, make-up and offers. */
export function CatalogCardsScreen({ data, onBack }: { data: CatalogTile[]; onBack?: () => void }) {
  const styles = useStyles(pageStyles);
  const { catalogShops, matchesOnMainForOldUsers } = useExperiments();
  const page = useRef<ScrollView>(null);
  const cosmeticsTop = useRef(0);
  useScrollToCosmetics(() => page.current?.scrollTo({ y: cosmeticsTop.current }));
  useInviteToQuiz();
  useSendTagOncePerDayOnFocus(OneSignalTags.lastOpenCatalogMain);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.catalogMainView), []);

  const withoutCosmetics = data.filter(({ clothing_category_id }) => clothing_category_id !== cosmeticsId);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <TopBar titleOnTheLeft withArrowBack={Boolean(onBack)} onBackButtonPress={onBack} />
      <PageScroll ref={page} contentContainerStyle={styles.content}>
        {!catalogShops.value && !matchesOnMainForOldUsers.value && <AdviceOnItemBlock />}
        <ShopWithYou />
        <Header role="heading" style={styles.heading}>
          {strings.shopYourStyle}
        </Header>
        <CarouselWrapper headerText={strings.stores} headerTextStyle={styles.title} hideActionButton>
          <PartnersHorizontalList withShopNames style={styles.stores} />
        </CarouselWrapper>
        <CatalogHorizontalList
          title={strings.shopByCategory}
          headerTextStyle={styles.title}
          withCategories
          data={withoutCosmetics.slice(1)}
          dataForViewAll={withoutCosmetics}
        />
        {catalogShops.value && <PersonalPalette />}
        <View onLayout={({ nativeEvent }) => (cosmeticsTop.current = nativeEvent.layout.y)}>
          {data.length > withoutCosmetics.length && <Cosmetics />}
        </View>
        <PromoCodesHorizontalCatalog />
      </PageScroll>
    </SafeAreaView>
  );
}

/** Make-up that suits the user. Users who don't know their color type yet see an invitation instead. */
function Cosmetics() {
  const { accuracy } = useAccountContext();
  const { handleAllCosmeticsOpen } = useCosmetics();
  if (!accuracy.personal_style) return <CosmeticsBanner />;
  return (
    <CarouselWrapper headerText={strings.cosmetics} onActionButtonPress={() => handleAllCosmeticsOpen()}>
      <ClothingSmallCardsHorizontalList
        filtersForExactCatalogType={makeup}
        catalogType={CatalogType.cosmeticsByColortype}
      />
    </CarouselWrapper>
  );
}

const makeup = { clothing_category_id: cosmeticsId };

/** Scrolls to the make-up when the user comes back from the selfie that it had asked for. */
function useScrollToCosmetics(scroll: () => void) {
  const { navigationParams, setNavigationParams } = useNavigationParamsContext();
  const isWanted = navigationParams.scrollToCosmetics;
  const scrollSoon = useDelayed(() => {
    scroll();
    setNavigationParams({ scrollToCosmetics: false });
  }, 300);
  useFocusEffect(
    useCallback(() => {
      if (isWanted) scrollSoon();
    }, [isWanted, scrollSoon]),
  );
}

function useInviteToQuiz() {
  const { quizModal } = useExperiments();
  const { setQuizFormulaModalVisible } = useModal();
  const invite = useRef(setQuizFormulaModalVisible);
  useEffect(() => {
    invite.current = setQuizFormulaModalVisible;
  });
  useFocusEffect(
    useCallback(() => {
      if (quizModal.value) invite.current(100);
    }, [quizModal.value]),
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    content: { paddingTop: spacing.small, paddingBottom: spacing.large },
    heading: { marginLeft: spacing.medium, marginBottom: spacing.medium },
    title: textSize(21),
    stores: { paddingHorizontal: spacing.medium },
  });

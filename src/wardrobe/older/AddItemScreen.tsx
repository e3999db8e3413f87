import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { useTimer } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { OutfitsBlock } from '@/looks/OutfitsBlock';
import { getCurrentRoute, navigateByName, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames, TabsEnum } from '@/navigation/screenNames';
import { LooksFilters } from '@/state/enums';
import { updateWardrobe } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { RefreshRow } from '@/ui/list/RefreshRow';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useAddItemActionSheet } from '../parts/useAddItemActionSheet';
import { HorizontalWardrobeCards } from './HorizontalWardrobeCards';

const closets = {
  FEMALE: require('../../../assets/images/WardrobeImageLarge.png'),
  MALE: require('../../../assets/images/men/WardrobeImageLarge.png'),
};

const filter = LooksFilters.WARDROBE;

function refresh() {
  KivAnalytics.sendEvent(AnalyticsEventsEnum.wardrobeMainView);
  updateWardrobe();
}

const openHome = () => navigateByName(ScreenNames.Root, { screen: TabsEnum.servicesTab });

/**
 * The older way to add garments. It first asks where the new garment is; users who cancel get back to the home screen.
 */
export default function AddItemScreen() {
  const styles = useStyles(pageStyles);
  const navigation = useTypedNavigation();
  const isFocused = useIsFocused();
  const { gender } = useAccountContext();
  const ask = useAddItemActionSheet({ sourcePath: 'my_wardrobe_outfits' }, openHome);
  const [outfits, setOutfits] = useState(0);
  useTimer(ask, 200);
  useEffect(() => {
    if (isFocused) refresh();
  }, [isFocused]);

  const openOutfits = () =>
    navigation.navigate(ScreenNames.subscriptionLooks, {
      filter,
      fromScreen: getCurrentRoute(navigation)?.name,
      filtersBarDisabled: true,
    });
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar />
      <PageScroll
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
        contentContainerStyle={styles.content}
      >
        <RefreshRow isRefreshing={false} onRefresh={refresh} />
        <Touchable aria-label={strings.addBtn} onPress={ask} style={styles.picture}>
          <Image source={closets[gender]} alt="" contentFit="contain" style={styles.drawing} />
        </Touchable>
        <View style={styles.words}>
          <Text role="heading" style={styles.title}>
            {strings.myWardrobe}
          </Text>
          <Text style={styles.text}>{strings.addItemScreen_subtitle}</Text>
          <LargeButton text={strings.addBtn} onPress={ask} />
        </View>
        <CarouselWrapper
          headerText={strings.addItemScreen_todaysOutfits}
          hideActionButton={outfits === 0}
          onActionButtonPress={openOutfits}
        >
          <OutfitsBlock lookFilters={{ look_filter: filter }} withStorage={false} onCountChange={setOutfits} />
        </CarouselWrapper>
        <HorizontalWardrobeCards />
      </PageScroll>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { rowGap: spacing.large, paddingBottom: spacing.large },
    picture: { alignSelf: 'center' },
    drawing: { width: 309, height: 260 },
    words: { paddingHorizontal: spacing.medium, rowGap: spacing.medium },
    title: { ...text.header1.normal, textAlign: 'center' },
    text: { ...text.header4.normal, textAlign: 'center' },
  });

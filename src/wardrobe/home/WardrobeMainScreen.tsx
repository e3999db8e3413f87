import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { LookStyle } from '@/api/handbooks';
import { getLooksV4 } from '@/api/looksAPI';
import { useGetQuery } from '@/api/useGetQuery';
import { clearPictureMemory } from '@/device/pictureMemory';
import { strings } from '@/i18n/strings';
import { OutfitsHeader } from '@/looks/OutfitsHeader';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { LooksFilters } from '@/state/enums';
import { updateWardrobe } from '@/state/events';
import { useExperiments } from '@/state/experiments';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ClosetChallengeBannerBlock } from '../ClosetChallengeBannerBlock';
import { useWardrobeChallengeSetupModal } from '../challenge/useWardrobeChallengeSetupModal';
import { EmailParseInstructionBanner } from '../mailbox/EmailParseInstructionBanner';
import { EmailWardrobeParseBanner } from '../mailbox/EmailWardrobeParseBanner';
import type { WardrobeParams } from '../screens';
import { refreshStat, useWardrobeStat } from '../stat';
import { useWardrobeAddItemWithVideoInstruction } from '../useWardrobeAddItemWithVideoInstruction';
import { WardrobeOutfitsBlock } from '../WardrobeOutfitsBlock';
import { WardrobeUploadedItemsBanner } from '../WardrobeUploadedItemsBanner';
import { HorizontalWardrobeV2Cards } from './HorizontalWardrobeV2Cards';
import { useFollowEnd } from './useFollowEnd';
import { useVideoInstruction } from './useVideoInstruction';
import { WardrobeLooksStyleFilters } from './WardrobeLooksStyleFilters';

/** The closet. It requests nothing until the user first opens its tab, so that the home screen loads first. */
export default function WardrobeMainScreen({ route }: ScreenProps<WardrobeParams['wardrobeMain']>) {
  const isFocused = useIsFocused();
  const [isOpened, setIsOpened] = useState(isFocused);
  if (isFocused && !isOpened) setIsOpened(true);
  return isOpened ? <Closet isFocused={isFocused} params={route.params} /> : null;
}

const stylesPath = 'v4/profiles/me/looks/style_stat/?look_filter=wardrobe_only';

function Closet({ isFocused, params }: { isFocused: boolean; params: WardrobeParams['wardrobeMain'] }) {
  const styles = useStyles(pageStyles);
  const { top } = useSafeAreaInsets();
  const { navigate } = useTypedNavigation();
  const { MLCategoryGroupTypes } = useHandbooksContext();
  const { statData, itemStatCount, topItems, bottomItems } = useWardrobeStat();
  const looksStat = useGetQuery<Record<string, number>>(stylesPath);
  const addItem = useWardrobeAddItemWithVideoInstruction();
  const followEnd = useFollowEnd(params);
  const { wardrobeChallenge, wardrobeEmailParse } = useExperiments();
  const isFilmDue = useVideoInstruction();
  const { challengeModal, challengeSkipped } = useWardrobeChallengeSetupModal(isFilmDue);
  const isInvited = !wardrobeChallenge.value || challengeSkipped;

  function refreshCounts() {
    void refreshStat();
    void looksStat.refresh();
  }
  const isLoading = useRef(true); // at the first visit, the rest of the page loads by itself
  const arrive = useEffectEvent(() => {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.wardrobeMainView);
    clearPictureMemory();
    if (statData) void refreshStat(); // these counts are from the home screen, and may be old
    if (!isLoading.current) {
      updateWardrobe();
      void looksStat.refresh();
    }
    isLoading.current = false;
  });
  useEffect(() => {
    if (isFocused) arrive();
  }, [isFocused]);

  const report = useEffectEvent(() => {
    const counts = { tops: topItems, bottoms: bottomItems, total_added_items: itemStatCount };
    KivAnalytics.sendEvent(AnalyticsEventsEnum.wardrobeAddItemProgress, counts);
  });
  useEffect(() => {
    if (statData) report();
  }, [statData]);

  const { can_generate_looks: canMake, wardrobe_look_was_generated: isMade } = statData ?? {};
  const isCounted = looksStat.data && !looksStat.isFetching;
  // a closet with enough garments has outfits, unless the count says otherwise
  const hasOutfits = Object.values(looksStat.data ?? {}).some((count) => count > 0) || (canMake && !isCounted);
  const openStyle = (style: LookStyle) =>
    navigate(ScreenNames.subscriptionLooks, {
      filter: LooksFilters.WARDROBE_V2,
      forceFiltersToPass: [style],
      looksFilters: { look_style_ids: [style.look_style_id], look_filter: LooksFilters.WARDROBE_ONLY },
      getLooks: getLooksV4,
      hideFilters: true,
    });

  return (
    <View style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <ScrollView
        {...followEnd}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop: top + styles.content.rowGap }]}
      >
        {isInvited && statData && !hasOutfits && !(canMake && isMade) && (
          <View style={styles.progress}>
            <Text role="heading" style={styles.title}>
              {strings.title}
            </Text>
            <WardrobeUploadedItemsBanner
              cantGenerateLooks={canMake && !isMade}
              buttonHandler={() => addItem({ sourcePath: 'wardrobe_banner' })}
            />
          </View>
        )}
        {wardrobeEmailParse.value && (
          <>
            <EmailParseInstructionBanner />
            <EmailWardrobeParseBanner />
          </>
        )}
        {wardrobeChallenge.value && <ClosetChallengeBannerBlock />}
        <OutfitsHeader
          title={strings.wardrobeOutfits}
          filter={LooksFilters.WARDROBE_ONLY}
          navParams={{ hideFilters: true }}
          filtersBarDisabled
          getLooks={getLooksV4}
          hideActionButton={!(canMake && isMade)}
        />
        <WardrobeLooksStyleFilters statData={looksStat.data} handeSelect={openStyle} />
        <WardrobeOutfitsBlock hideAddButton onCountChange={refreshCounts} />
        {MLCategoryGroupTypes.map(({ ml_category_group_type_id: id, title }) => (
          <HorizontalWardrobeV2Cards key={id} categoryGroupId={id} headerText={title} showAddButton />
        ))}
      </ScrollView>
      {challengeModal}
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { rowGap: spacing.medium, paddingBottom: spacing.large },
    progress: { marginHorizontal: spacing.medium, rowGap: spacing.medium },
    title: text.header1.normal,
  });

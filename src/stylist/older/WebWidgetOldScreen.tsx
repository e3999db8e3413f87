import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { readShots } from '@/api/garmentRecords';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { Shot } from '@/api/records';
import { useGetQuery } from '@/api/useGetQuery';
import { strings } from '@/i18n/strings';
import { usePSCompleted } from '@/navigation/guards';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OneSignalTags, useSendTagOncePerDayOnFocus } from '@/telemetry/pushTags';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ShotItemCard } from '@/wardrobe/ShotItemCard';
import { useSyncedShots } from '@/wardrobe/shots';
import { takeStylistPhoto } from '../takeStylistPhoto';
import { WidgetGuideCard } from './WidgetGuideCard';

const read = (body: unknown) => readShots((body as { items?: unknown } | null)?.items).filter(isChecked);
const isChecked = ({ item }: Shot) => item.additional_info.item_origin === 'ai_stylist';
const none: Shot[] = [];

/**
 * The stylist without the chat: starts the check of a garment in a store or on a shop's site, and shows the latest
 * checks.
 */
export function WebWidgetOldScreen() {
  const styles = useStyles(pageStyles);
  const { MLCategoryGroups } = useHandbooksContext();
  const { ifPSCompleted } = usePSCompleted();
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.AIStylistMainView), []);
  useSendTagOncePerDayOnFocus(OneSignalTags.lastOpenAIStylist);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View>
          <Text role="heading" style={styles.title}>
            {strings.ai_Stylist}
          </Text>
          <Text style={styles.text}>{strings.getAdviceAi}</Text>
        </View>
        <View style={styles.card}>
          <Image
            source={require('../../../assets/images/onboarding/judge.jpg')}
            contentFit="cover"
            style={styles.picture}
          />
          <Text style={styles.heading}>{strings.widgetTakePhoto_inStore}</Text>
          <Text style={styles.text}>{strings.widgetTakePhoto_text0}</Text>
          <LargeButton
            text={strings.widgetTakePhoto_take}
            onPress={() => takeStylistPhoto({ ifPSCompleted, MLCategoryGroups })}
          />
        </View>
        <WidgetGuideCard />
        <History />
      </ScrollView>
    </SafeAreaView>
  );
}

function History() {
  const styles = useStyles(pageStyles);
  const { navigate } = useTypedNavigation();
  const address = 'user_clothing_items?offset=0&limit=10&item_origin=photo';
  const { data = none, refresh } = useGetQuery(address, { cacheKey: 'stylistHistory', read });
  const shots = useSyncedShots(data);
  useFocusEffect(useCallback(() => void refresh(), [refresh]));
  if (shots.length === 0) return null;
  function viewAll() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.AIStylistHistoryClick);
    navigate(ScreenNames.shots, {
      title: strings.history,
      filters: { item_origin: 'photo' },
      showDelete: false,
      withMatchResult: true,
      frontendFilter: isChecked,
    });
  }
  return (
    <CarouselWrapper headerText={strings.history} onActionButtonPress={viewAll} style={styles.wide}>
      <ScrollView
        horizontal
        scrollsToTop={false}
        snapToInterval={132}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {shots.map((shot) => (
          <ShotItemCard
            key={shot.image_id}
            item={shot}
            width={120}
            withMatchResult
            preventDeletingOnLeave
            onChange={() => void refresh()}
          />
        ))}
      </ScrollView>
    </CarouselWrapper>
  );
}

const pageStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { gap: spacing.medium, padding: spacing.medium },
    title: text.header2.normal,
    heading: text.header3.normal,
    text: text.paragraph1.normal,
    card: {
      gap: spacing.small,
      padding: spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.linen,
    },
    picture: { width: '100%', height: 170, borderRadius: borderRadius.small },
    wide: { marginHorizontal: -spacing.medium },
    row: { gap: 12, paddingHorizontal: spacing.medium },
  });

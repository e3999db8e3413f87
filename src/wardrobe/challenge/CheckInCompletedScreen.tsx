import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { navigateByName } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { WardrobeParams } from '../screens';
import { dayOf, useWardrobeChallenge, type WardrobeChallenge } from '../wardrobeChallenge';
import { Backdrop } from './Backdrop';
import { ChallengeDaysBar } from './ChallengeDaysBar';
import { Waves } from './Waves';

const drawings = ['stylist', 'tee', 'star', 'coat', 'party', 'boots'] as const;

/** Says that the day's check-in is done, and shows the user's streak. */
export default function CheckInCompletedScreen({ route }: ScreenProps<WardrobeParams['checkInCompleted']>) {
  const { itemsAdded: items } = route.params;
  const styles = useStyles(pageStyles);
  const { bottom } = useSafeAreaInsets();
  const challenge = useWardrobeChallenge();
  const { duration, daysPassed } = challenge;
  const day = dayOf(challenge);
  const { title, subtitle } = wordsFor(challenge);
  useEffect(() => {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.challengeUploadSuccess, { day, items });
  }, [day, items]);

  function leave() {
    if (isLastDay(challenge)) KivAnalytics.sendEvent(AnalyticsEventsEnum.challengeFinish, { duration });
    KivAnalytics.sendEvent(AnalyticsEventsEnum.closetChallengeDayCompleted, { day, items });
    navigateByName(ScreenNames.Root);
  }
  return (
    <View style={[styles.page, { paddingBottom: bottom + styles.page.padding }]}>
      <Backdrop icons={drawings} />
      <Waves />
      <ScrollView showsVerticalScrollIndicator={false} style={styles.scroll} contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
        <ChallengeDaysBar duration={duration ?? 7} daysPassed={daysPassed ?? 0} />
      </ScrollView>
      <LargeButton text={`${strings.great}!`} onPress={leave} />
    </View>
  );
}

const isLastDay = ({ duration, daysPassed }: WardrobeChallenge) => duration !== null && duration === daysPassed;

function wordsFor(challenge: WardrobeChallenge) {
  const subtitle = strings.challengeStarted_subtitle;
  if (challenge.daysPassed === 1) return { title: strings.challengeStarted_title, subtitle };
  if (!isLastDay(challenge)) return { title: strings.challengeContinues_title, subtitle };
  return { title: strings.challengeComplete_title, subtitle: strings.challengeComplete_subtitle };
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, padding: spacing.medium, backgroundColor: colors.grayish },
    scroll: { marginHorizontal: -spacing.medium },
    content: { flexGrow: 1, justifyContent: 'center', rowGap: spacing.medium, padding: spacing.medium },
    title: { ...text.header1.bold, textAlign: 'center' },
    subtitle: { ...text.header4.normal, textAlign: 'center', opacity: 0.6, marginBottom: spacing.small },
  });

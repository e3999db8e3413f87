import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { IProfileFiltersEnum } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { CloseButton as DarkCloseButton } from '@/ui/controls/CloseButton';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const pictures = {
  FEMALE: require('../../../assets/images/outfitsQuestion.png'),
  MALE: require('../../../assets/images/men/outfitsQuestion.png'),
};

/** Asks users why they don't like their outfits, and opens the screen where that can be changed. */
export default function OutfitsQuestionsScreen() {
  const styles = useStyles(pageStyles);
  const { gender } = useAccountContext();
  const answers = useAnswers();
  useFocusEffect(useCallback(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.feedbackOutfitsDetailedView), []));
  return (
    <SafeAreaView style={styles.page}>
      <DarkCloseButton style={styles.close} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Image source={pictures[gender]} contentFit="contain" style={styles.picture} />
        <Text role="heading" style={styles.title}>
          {strings.whatDontYouLike}
        </Text>
        {answers.map(([action, open]) => (
          <LargeButton
            key={action}
            secondary
            text={action}
            uppercase={false}
            onPress={() => {
              KivAnalytics.sendEvent(AnalyticsEventsEnum.feedbackOutfitsDetailedDone, { action });
              open();
            }}
            style={styles.answer}
          />
        ))}
      </ScrollView>
    </SafeAreaView>
  );
}

/** Each answer, with the function that opens the matching screen. */
function useAnswers(): [text: string, open: () => void][] {
  const { navigate } = useTypedNavigation();
  const filter = (text: string, filter: IProfileFiltersEnum): [string, () => void] => [
    text,
    () =>
      navigate(ScreenNames.profileFilter, {
        filter,
        analyticsEvent: AnalyticsEventsEnum.OutfitSuggestionProfileFiltersSet,
      }),
  ];
  return [
    [strings.outfitsQuestionnaire_colors, () => navigate(ScreenNames.colorAnalysisInstruction)],
    [strings.outfitsQuestionnaire_clothes, () => navigate(ScreenNames.quiz)],
    filter(strings.outfitsQuestionnaire_occasion, IProfileFiltersEnum.look_style_ids),
    filter(strings.outfitsQuestionnaire_price, IProfileFiltersEnum.price_tier_group_id),
    filter(strings.outfitsQuestionnaire_size, IProfileFiltersEnum.plus_size),
    filter(strings.outfitsQuestionnaire_age, IProfileFiltersEnum.age_group_id),
    [strings.outfitsQuestionnaire_somethingElse, () => navigate(ScreenNames.outfitsQuestionResultScreen)],
  ];
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    close: { alignSelf: 'flex-end', marginRight: spacing.extraSmall },
    content: { gap: spacing.small, paddingHorizontal: spacing.medium, paddingBottom: spacing.large },
    picture: { width: '100%', height: 160 },
    title: { ...text.display, marginVertical: spacing.small, textAlign: 'center' },
    answer: { minHeight: 52 },
  });

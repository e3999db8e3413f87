import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { closeFeedbackTip, useIsFeedbackTipDue } from '@/looks/feedbackTip';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { spacing } from '@/ui/theme';
import { BinaryQuestionTip } from './BinaryQuestionTip';

const report = (action: 'Yes' | 'No') =>
  KivAnalytics.sendEvent(AnalyticsEventsEnum.feedbackOutfitsMainDone, { action });

/**
 * Asks users who have looked at a few outfits whether they like them. Whatever the user presses, it doesn't ask again;
 * after a "no", the next screen asks for the reasons.
 */
export function OutfitFeedbackTip() {
  const isDue = useIsFeedbackTipDue();
  const { navigate } = useTypedNavigation();
  if (!isDue) return null;
  return (
    <BinaryQuestionTip
      text={strings.likeYourSuggestions}
      acceptText={strings.yes}
      declineText={strings.no}
      onAccept={() => {
        report('Yes');
        closeFeedbackTip();
      }}
      onDecline={() => {
        closeFeedbackTip();
        report('No');
        navigate(ScreenNames.outfitsQuestionScreen);
      }}
      onClose={closeFeedbackTip}
      style={styles.tip}
    />
  );
}

const styles = StyleSheet.create({ tip: { marginHorizontal: spacing.medium, marginBottom: spacing.large } });

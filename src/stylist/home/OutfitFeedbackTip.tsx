import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useStorageContext } from '@/state/storageContext';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { spacing } from '@/ui/theme';
import { BinaryQuestionTip } from './BinaryQuestionTip';

const report = (action: 'Yes' | 'No') =>
  KivAnalytics.sendEvent(AnalyticsEventsEnum.feedbackOutfitsMainDone, { action });

/** Asks who has looked at a few outfits whether they like them. Any answer is the last one; a no leads to the reasons. */
export function OutfitFeedbackTip() {
  const { isQuestionTipAvailable, setIsOutfitsQuestionTipClosed } = useStorageContext();
  const { navigate } = useTypedNavigation();
  const close = () => void setIsOutfitsQuestionTipClosed(true);
  if (!isQuestionTipAvailable) return null;
  return (
    <BinaryQuestionTip
      text={strings.likeYourSuggestions}
      acceptText={strings.yes}
      declineText={strings.no}
      onAccept={() => {
        report('Yes');
        close();
      }}
      onDecline={() => {
        close();
        report('No');
        navigate(ScreenNames.outfitsQuestionScreen);
      }}
      onClose={close}
      style={styles.tip}
    />
  );
}

const styles = StyleSheet.create({ tip: { marginHorizontal: spacing.medium, marginBottom: spacing.large } });

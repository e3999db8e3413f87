import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { askForReview } from '@/device/storeReview';
import { afterwards } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { useExperiments } from '@/state/experiments';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { useRequestNotificationPermission } from '@/telemetry/useNotificationPrompt';
import { CloseButton as DarkCloseButton } from '@/ui/controls/CloseButton';
import { Icon } from '@/ui/icons/Icon';
import { useModal } from '@/ui/ModalProvider';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { Feedback } from './Feedback';

const best = 5;

/** Asks how the user likes the app. Five stars lead to the store, fewer to a feedback form. */
export default function AskToRateModalContent() {
  const isCentered = useExperiments().newAskRateModal.value;
  const { setModalVisible } = useModal();
  const askForNotifications = useRequestNotificationPermission();
  const { bottom } = useSafeAreaInsets();
  const [isImprovable, setIsImprovable] = useState(false);
  const styles = useStyles(panelStyles, isCentered);

  function close(notificationsAfterMs: number) {
    setModalVisible(false);
    afterwards(() => void askForNotifications({ fromScreen: 'AskToRate' }), notificationsAfterMs);
  }
  function rate(value: number) {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.AcceptAppRateModal, { value });
    if (value < best) return setIsImprovable(true);
    close(5000);
    void askForReview();
  }
  function quit() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.QuitAppRateModal);
    close(2000);
  }

  return (
    <View style={[styles.panel, !isCentered && { paddingBottom: bottom + styles.panel.padding }]}>
      <DarkCloseButton onPress={quit} style={styles.close} />
      {isImprovable ? (
        <Feedback onDone={() => setModalVisible(false)} />
      ) : (
        <>
          <Text role="heading" style={styles.title}>
            {strings.askToRate_title1}
          </Text>
          {isCentered && <Text style={styles.text}>{strings.askToRate_subtitle}</Text>}
          <View style={styles.stars}>
            {Array.from({ length: best }, (_, i) => (
              <Touchable key={i} aria-label={`${i + 1}/${best}`} onPress={() => rate(i + 1)} style={styles.star}>
                <Icon name="star" size={36} color={styles.star.color} />
              </Touchable>
            ))}
          </View>
        </>
      )}
    </View>
  );
}

const panelStyles = ({ colors, text, spacing, borderRadius }: Theme, isCentered: boolean) =>
  StyleSheet.create({
    panel: {
      gap: spacing.medium,
      marginHorizontal: isCentered ? spacing.medium : 0,
      padding: spacing.large,
      borderRadius: borderRadius.large,
      borderBottomLeftRadius: isCentered ? borderRadius.large : 0,
      borderBottomRightRadius: isCentered ? borderRadius.large : 0,
      backgroundColor: colors.white,
    },
    close: { position: 'absolute', top: spacing.extraSmall, right: spacing.extraSmall, zIndex: 1 },
    title: { ...text.display, marginTop: spacing.small, textAlign: 'center' },
    text: { ...text.header4.normal, fontWeight: '400', textAlign: 'center' },
    stars: { flexDirection: 'row', justifyContent: 'center' },
    star: { padding: spacing.extraSmall, color: colors.Red },
  });

import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showDialog } from '@/device/dialog';
import { openSettings } from '@/device/phoneSettings';
import { strings } from '@/i18n/strings';
import { hideError, showError } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { useRequestNotificationPermission } from '@/telemetry/useNotificationPrompt';
import { Pager } from '@/ui/Pager';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { DurationSlide } from './DurationSlide';
import { InitialSlide } from './InitialSlide';
import { type NotificationTime, useSetupChallenge } from './setup';
import { TimeSlide } from './TimeSlide';

const slides = ['initial', 'time', 'duration'] as const;

/** Sets up the closet challenge: explains it, and asks when to remind the user and for how many days. */
export function WardrobeChallengeSetupModal({ closeModal }: { closeModal: () => void }) {
  const styles = useStyles(modalStyles);
  const [slide, setSlide] = useState(0);
  const [time, setTime] = useState<NotificationTime>(['8', '00', 'AM']);
  const [isLoading, setIsLoading] = useState(false);
  const requestPermission = useRequestNotificationPermission();
  const setupChallenge = useSetupChallenge();
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.challengeOnboardingStarted), []);

  function finish() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.closetChallengeOnboardingFinished);
  }
  function skip() {
    finish();
    closeModal();
  }
  const askToRemind = () =>
    requestPermission({
      fromScreen: 'ClosetChallengeSetupModal',
      onStatusReceived({ status }) {
        if (status === 'granted') return setSlide(2);
        showDialog(strings.dailyReminder, strings.enableNotificationsAlert, [
          { text: strings.cancel, style: 'cancel' },
          { text: strings.openSettings, onPress: openSettings },
        ]);
      },
    });
  async function begin(duration: number) {
    hideError();
    setIsLoading(true);
    const isSaved = await setupChallenge(duration, time);
    setIsLoading(false);
    if (!isSaved) return showError(strings.badConnection2);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.challengeStart, { duration, notificationTime: time });
    finish();
  }

  const draw = (page: number) =>
    [
      <InitialSlide key={0} onButtonPress={() => setSlide(1)} onClose={skip} />,
      <TimeSlide key={1} time={time} setTime={setTime} onButtonPress={askToRemind} onClose={skip} />,
      <DurationSlide key={2} onButtonPress={begin} isLoading={isLoading} onClose={skip} />,
    ][page];
  return (
    <View style={styles.page}>
      <Pager page={slide} keys={slides} renderPage={draw} />
    </View>
  );
}

const modalStyles = ({ colors }: Theme) =>
  StyleSheet.create({ page: { flex: 1, width: '100%', backgroundColor: colors.grayish } });

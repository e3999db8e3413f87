import { hideAsync } from 'expo-splash-screen';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { restartApp } from '@/device/restart';
import { withTimeLimit } from '@/general/retries';
import { strings } from '@/i18n/strings';
import { forgetCopies } from '@/state/forgetCopies';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { basicColors } from '@/ui/colors';
import { LargeButton as FullWidthLargeButton } from '@/ui/FullWidthLargeButton';
import { Header } from '@/ui/Text';
import { textSize } from '@/ui/typography';

const patienceMs = 2000;

/** Replaces all screens after a failure. The only way on is a restart. */
export function ErrorPage() {
  useEffect(() => void hideAsync().catch(() => {}), []); // hides the launch picture, if the first screen has failed
  function reset() {
    KivAnalytics.errorBoundaryResetPress();
    const forgetting = withTimeLimit(forgetCopies(), patienceMs);
    forgetting.catch(() => {}).finally(restartApp);
  }
  return (
    <View style={styles.page}>
      <View style={styles.middle}>
        <Header style={styles.message}>{strings.generalError_error}</Header>
      </View>
      <FullWidthLargeButton text={strings.generalError_reset} onPress={reset} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: basicColors.white },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  message: { ...textSize(24, 30), textAlign: 'center' },
});

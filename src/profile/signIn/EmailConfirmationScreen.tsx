import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { openInbox } from '@/device/inbox';
import { isIOS } from '@/device/platform';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { BackButton } from '@/ui/BackButton';
import { LargeButton } from '@/ui/LargeButton';
import { OverlayedActivityIndicator } from '@/ui/OverlayedActivityIndicator';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { hearLoading } from '../confirmationOverlay';
import type { ProfileParams } from '../screens';
import { useBackToIntro } from './useBackToIntro';
import { useCountdown } from './useCountdown';

/** Tells the user that a mail with a link is on its way. They can have it sent again, once a minute. */
export default function EmailConfirmationScreen({ route }: ScreenProps<ProfileParams['emailConfirmation']>) {
  const { title, subTitle, resend } = route.params ?? {};
  const [isLoading, setIsLoading] = useState(false);
  const styles = useStyles(pageStyles);
  useEffect(() => hearLoading(setIsLoading), []);
  const leave = useBackToIntro();
  return (
    <SafeAreaView style={styles.page}>
      <OverlayedActivityIndicator visible={isLoading} />
      {/* iPhones have no back button, and the user may have mistyped the address */}
      {isIOS && <BackButton onPress={leave} style={styles.back} />}
      <View style={styles.middle}>
        <Image source={require('../../../assets/images/signIn/letter.png')} style={styles.picture} />
        <Text role="heading" style={styles.title}>
          {title ?? strings.emailConfirmation_title}
        </Text>
        <Text style={styles.text}>{subTitle ?? strings.emailConfirmation_subTitle}</Text>
      </View>
      <LargeButton
        text={strings.emailConfirmation_button}
        uppercase={false}
        onPress={() => void openInbox(strings.emailConfirmation_openTitle)}
      />
      {resend && <ResendButton resend={resend} />}
    </SafeAreaView>
  );
}

function ResendButton({ resend }: { resend: () => void }) {
  const { start, finished, seconds } = useCountdown(60);
  const styles = useStyles(pageStyles);
  function press() {
    resend();
    start();
  }
  return (
    <Touchable disabled={!finished} onPress={press} style={styles.resend}>
      <Text style={[styles.resendText, !finished && styles.dimmed]}>
        {strings.emailConfirmation_resend} {!finished && `${strings.in} ${seconds}s`}
      </Text>
    </Touchable>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, padding: spacing.medium, backgroundColor: colors.background },
    back: { marginLeft: -spacing.medium, marginTop: -spacing.small },
    middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.medium },
    picture: { width: 208, height: 180, resizeMode: 'contain' },
    title: { ...text.display, textAlign: 'center' },
    text: { ...text.header4.normal, fontWeight: '400', ...textSize(16, 22), textAlign: 'center' },
    resend: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
    resendText: { ...text.header4.normal },
    dimmed: { color: colors.gray2 },
  });

import { useEffect } from 'react';
import { Image, StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { LicenseType, openLicense } from '@/onboarding/legalPages';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { ErrorBox } from '@/ui/ErrorBox';
import { Gap } from '@/ui/Gap';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { ProfileParams } from '../screens';
import { AppleGoogleAuthBlock } from './AppleGoogleAuthBlock';
import { FormPage } from './FormPage';
import { modes } from './socialAccounts';
import { useAttempt } from './useAttempt';
import { useLoginBySocial } from './useLoginBySocial';

/** The one place to sign up or log in, for whoever uses the app already. */
export default function LoginScreenV2({ route }: ScreenProps<ProfileParams['login']>) {
  const { navigate } = useTypedNavigation();
  const { attempt, error } = useAttempt();
  const loginBySocial = useLoginBySocial(route);
  const styles = useStyles(pageStyles);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.profileAuthView), []);
  return (
    <FormPage header={<NavBar />} footer={<Terms />}>
      <ErrorBox {...error} />
      <Gap flex />
      <Image source={require('../../../assets/images/TitleBar/TitleIcon.png')} style={styles.logo} />
      <Text role="heading" style={styles.title}>
        {strings.loginScreen_title}
      </Text>
      <AppleGoogleAuthBlock
        order={[modes.EMAIL, modes.GOOGLE, modes.APPLE]}
        emailPressHandler={() => navigate(ScreenNames.unifiedEmailAuth)}
        provideAuthByService={(account) => attempt((signal) => loginBySocial(account, signal))}
        buttonStyle={styles.grayButton}
      />
      <Gap flex />
    </FormPage>
  );
}

function Terms() {
  const styles = useStyles(pageStyles);
  return (
    <Text style={styles.terms}>
      {strings.loginScreen_terms1}
      <Text role="link" style={styles.link} onPress={() => openLicense(LicenseType.service)}>
        {strings.loginScreen_terms2}
      </Text>
      {strings.loginScreen_terms3}
      <Text role="link" style={styles.link} onPress={() => openLicense(LicenseType.privacy)}>
        {strings.loginScreen_terms4}
      </Text>
    </Text>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    logo: { width: 94, height: 78, alignSelf: 'center', resizeMode: 'contain' },
    title: { ...text.display, marginBottom: spacing.medium, textAlign: 'center' },
    grayButton: { borderColor: colors.gray1, backgroundColor: colors.gray1 },
    terms: { ...text.paragraph2.normal, color: colors.darkGray, textAlign: 'center' },
    link: { textDecorationLine: 'underline' },
  });

import { useEffect } from 'react';
import { Image, StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { LegalText } from '@/onboarding/LegalText';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Gap } from '@/ui/Gap';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { FormPage } from '../parts/FormPage';
import { SignInButtons } from '../SignInButtons';
import type { ProfileParams } from '../screens';

/** Sign-up and log-in for users who are past the intro. */
export default function LoginScreenV2({ route }: ScreenProps<ProfileParams['login']>) {
  const { loginScreen_terms1, loginScreen_terms2, loginScreen_terms3, loginScreen_terms4 } = strings;
  const styles = useStyles(pageStyles);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.profileAuthView), []);
  return (
    <FormPage
      header={<NavBar />}
      footer={
        <LegalText
          parts={[loginScreen_terms1, loginScreen_terms2, loginScreen_terms3, loginScreen_terms4]}
          style={styles.terms}
        />
      }
    >
      <Gap flex />
      <Image source={require('../../../assets/images/TitleBar/TitleIcon.png')} style={styles.logo} />
      <Text role="heading" style={styles.title}>
        {strings.loginScreen_title}
      </Text>
      <SignInButtons route={route} />
      <Gap flex />
    </FormPage>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    logo: { width: 94, height: 78, alignSelf: 'center', resizeMode: 'contain' },
    title: { ...text.display, marginBottom: spacing.medium, textAlign: 'center' },
    terms: { ...text.paragraph2.normal, color: colors.darkGray, textAlign: 'center' },
  });

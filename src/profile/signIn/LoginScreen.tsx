import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { RequestError } from '@/api/httpClient';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { ErrorBox } from '@/ui/ErrorBox';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { ProfileParams } from '../screens';
import { AuthInput } from './AuthInput';
import { postAuthEmailOnly } from './byEmail';
import { LinkLine } from './LinkLine';
import { useAttempt } from './useAttempt';
import { useBackToIntro } from './useBackToIntro';
import { useLoginBySocial } from './useLoginBySocial';
import { useSignInByEmail } from './useSignInByEmail';
import { WelcomePage } from './WelcomePage';

/**
 * The log-in opened from the intro: it asks for the e-mail address, then for the password. Accounts without a password
 * get a link by mail.
 */
export default function LoginScreen({ route }: ScreenProps<ProfileParams['loginWithoutSwipe']>) {
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [hasPassword, setHasPassword] = useState(false);
  const { attempt, giveUp, isBusy, error } = useAttempt();
  const { loginByEmail } = useSignInByEmail(route);
  const loginBySocial = useLoginBySocial(route);
  const { replace, navigate, goBack } = useTypedNavigation();
  const { androidWebOnboarding } = useExperiments();
  const styles = useStyles(formStyles);
  const skipDisabled = route.params?.skipDisabled;
  useBackToIntro();

  async function loginWithPassword(signal: AbortSignal) {
    const refusal = await loginByEmail({ email, password }, signal);
    if (!refusal) KivAnalytics.sendEvent(AnalyticsEventsEnum.profileEmailAuth);
    return refusal;
  }

  async function handleLoginWithoutPassword(signal: AbortSignal) {
    try {
      const { status } = (await postAuthEmailOnly({ email }, signal)).data;
      if (status === 'has_password') setHasPassword(true);
      const { emailSentTitle: title, emailSentSubTitle: subTitle } = strings;
      if (status === 'login_link_sent') replace(ScreenNames.emailConfirmation, { title, subTitle });
    } catch (failure) {
      const answer = failure instanceof RequestError ? failure.response : undefined;
      if (answer?.status === 404) return strings.userNotFound;
      return answer ? strings.generalError : strings.badConnection;
    }
  }

  function changeEmail(text: string) {
    giveUp(); // the running request is about the old address
    setEmail(text);
  }

  function skip() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.profileLoginClose);
    if (skipDisabled) replace(ScreenNames.intro);
    else goBack();
  }

  const signUp = () =>
    replace(skipDisabled ? ScreenNames.registrationWithoutSwipe : ScreenNames.registration, {
      skipDisabled,
      hideSkip: androidWebOnboarding.value,
    });
  const submit = () => void attempt(hasPassword ? loginWithPassword : handleLoginWithoutPassword);

  return (
    <WelcomePage
      title={strings.continue}
      heading={strings.continue}
      onSkip={skip}
      onSocialSignIn={(account) => attempt((signal) => loginBySocial(account, signal))}
      footer={
        <>
          <LargeButton
            text={strings.continue}
            uppercase={false}
            disabled={!email}
            isLoading={isBusy}
            onPress={submit}
          />
          <LinkLine text={strings.noAccount} link={strings.signUpCapitalized} onPress={signUp} />
        </>
      }
    >
      <ErrorBox {...error} />
      <AuthInput placeholder={strings.email} value={email} onChangeText={changeEmail} onSubmitEditing={submit} />
      {hasPassword && (
        <>
          <AuthInput
            secured
            autoFocus
            placeholder={strings.password}
            value={password}
            onChangeText={setPassword}
            onSubmitEditing={submit}
          />
          <Text role="link" style={styles.forgot} onPress={() => navigate(ScreenNames.restorePassword)}>
            {strings.forgot}
          </Text>
        </>
      )}
    </WelcomePage>
  );
}

const formStyles = ({ colors, text }: Theme) =>
  StyleSheet.create({ forgot: { ...text.paragraph1.normal, alignSelf: 'flex-start', color: colors.primary } });

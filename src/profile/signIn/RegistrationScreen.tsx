import { useEffect, useState } from 'react';
import { crashReports } from '@/device/crashReports';
import { isAndroid } from '@/device/platform';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { ErrorBox } from '@/ui/ErrorBox';
import { LargeButton } from '@/ui/LargeButton';
import type { ProfileParams } from '../screens';
import { AuthInput, newPasswordHints } from './AuthInput';
import { LinkLine } from './LinkLine';
import type { SocialAuthPayload } from './socialAccounts';
import { useAttempt } from './useAttempt';
import { useBackToIntro } from './useBackToIntro';
import { useLoginBySocial } from './useLoginBySocial';
import { useSignInByEmail } from './useSignInByEmail';
import { WelcomePage } from './WelcomePage';

/** Turns an anonymous user into a registered one, who can sign in on any phone. They keep all their data. */
export default function RegistrationScreen({ route }: ScreenProps<ProfileParams['registration']>) {
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const { attempt, isBusy, error } = useAttempt();
  const { registerUser } = useSignInByEmail(route);
  const loginBySocial = useLoginBySocial(route);
  const { replace, goBack } = useTypedNavigation();
  const { skipDisabled, hideSkip } = route.params ?? {};
  useBackToIntro({ always: isAndroid });
  useEffect(() => {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.profileRegister);
    return () => KivAnalytics.sendEvent(AnalyticsEventsEnum.RegistrationProfileClose);
  }, []);

  async function registerBySocial(account: SocialAuthPayload, signal: AbortSignal) {
    const refusal = await loginBySocial(account, signal);
    if (refusal) crashReports.message('newRegisterBySocial error', { error: refusal });
    return refusal;
  }

  function skip() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.profileRegistrationClose);
    if (skipDisabled) replace(ScreenNames.intro);
    else goBack();
  }

  const logIn = () => replace(skipDisabled ? ScreenNames.loginWithoutSwipe : ScreenNames.login, { skipDisabled });
  const submit = () => void attempt((signal) => registerUser({ email, password }, signal));

  return (
    <WelcomePage
      title={strings.register}
      heading={strings.saveData}
      onSkip={hideSkip ? undefined : skip}
      onSocialSignIn={(account) => attempt((signal) => registerBySocial(account, signal))}
      footer={
        <>
          <LargeButton text={strings.register} uppercase={false} isLoading={isBusy} onPress={submit} />
          <LinkLine text={strings.alreadyHaveAccount} link={strings.signIn} onPress={logIn} />
        </>
      }
    >
      <ErrorBox {...error} />
      <AuthInput placeholder={strings.email} value={email} onChangeText={setEmail} />
      <AuthInput
        secured
        {...newPasswordHints}
        placeholder={strings.password}
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={submit}
      />
    </WelcomePage>
  );
}

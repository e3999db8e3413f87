import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { RequestError } from '@/api/httpClient';
import { fill, strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { ErrorBox } from '@/ui/ErrorBox';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { FormPage } from '../parts/FormPage';
import type { ProfileParams } from '../screens';
import { AppleGoogleAuthBlock } from './AppleGoogleAuthBlock';
import { AuthInput, newPasswordHints } from './AuthInput';
import { userAuthByEmail } from './byEmail';
import { type Mode, modes } from './socialAccounts';
import { UnifiedEmailAuthState as State } from './unifiedEmailAuthState';
import { useAttempt } from './useAttempt';
import { useLoginBySocial } from './useLoginBySocial';
import { useRestorePassword } from './useRestorePassword';
import { useSignInByEmail } from './useSignInByEmail';

type Service = Exclude<Mode, 'email'>;

/**
 * Sign-up and log-in by e-mail in one: depending on the address, the user logs in, registers, or is sent on to Google
 * or Apple.
 */
export default function UnifiedEmailAuthScreen({ route }: ScreenProps<ProfileParams['unifiedEmailAuth']>) {
  const [email, setEmail] = useState(route.params?.email ?? '');
  const [password, setPassword] = useState('');
  const [state, setState] = useState<State>(route.params?.state ?? State.initial);
  /** The service with which the address was registered. */
  const [service, setService] = useState<Service>();
  const { attempt, giveUp, isBusy, error } = useAttempt();
  const { loginByEmail, registerUser } = useSignInByEmail(undefined);
  const loginBySocial = useLoginBySocial(undefined);
  const restorePassword = useRestorePassword();
  const { navigate } = useTypedNavigation();
  const styles = useStyles(pageStyles);

  async function checkUserEmail(signal: AbortSignal) {
    if (!email) return;
    try {
      const { data } = await userAuthByEmail({ email: email.trim().toLowerCase() }, signal);
      setService(data.has_apple_id ? modes.APPLE : data.has_google_id ? modes.GOOGLE : undefined);
      if (data.can_login_with_password) setState(State.loginPasswordInput);
      else if (data.has_apple_id) setState(State.registeredWithApple);
      else if (data.has_google_id) setState(State.registeredWithGoogle);
    } catch (failure) {
      const answer = failure instanceof RequestError ? failure.response : undefined;
      if (answer?.status !== 404) return answer ? strings.generalError : strings.badConnection;
      setState(State.registerPasswordInput);
    }
  }

  function changeEmail(text: string) {
    giveUp(); // the running request is about the old address
    setEmail(text);
  }

  const steps = {
    [State.initial]: checkUserEmail,
    [State.registerPasswordInput]: (signal: AbortSignal) => registerUser({ email, password }, signal),
    [State.loginPasswordInput]: (signal: AbortSignal) => loginByEmail({ email, password }, signal),
    [State.registeredWithApple]: undefined,
    [State.registeredWithGoogle]: undefined,
  };
  const step = steps[state];
  const submit = () => step && void attempt(step);
  const requestReset = () => attempt(() => restorePassword({ email, state: State.loginPasswordInput }));
  const [title, text] = textsOf(state);
  const passwordField = { secured: true, label: strings.password, value: password, onChangeText: setPassword };

  return (
    <FormPage
      header={<NavBar title={title} />}
      footer={step && <LargeButton text={strings.continueUppercase} isLoading={isBusy} onPress={submit} />}
    >
      <ErrorBox {...error} />
      <Text style={styles.text}>{fill(text, email)}</Text>
      {state === State.initial && (
        <AuthInput
          label={strings.email}
          placeholder="name@example.com"
          value={email}
          onChangeText={changeEmail}
          onSubmitEditing={submit}
        />
      )}
      {state === State.registerPasswordInput && (
        <AuthInput
          key={state}
          {...passwordField}
          {...newPasswordHints}
          autoFocus
          placeholder={strings.enterPassword}
          onSubmitEditing={submit}
        />
      )}
      {state === State.loginPasswordInput && (
        <>
          <AuthInput key={state} {...passwordField} autoFocus onSubmitEditing={submit} />
          <Text role="link" style={styles.link} onPress={() => void requestReset()}>
            {strings.forgotPassword}
          </Text>
        </>
      )}
      {service && (
        <AppleGoogleAuthBlock
          order={[service]}
          provideAuthByService={(account) => attempt((signal) => loginBySocial(account, signal))}
        />
      )}
      {!step && (
        <>
          <Text style={styles.smallText}>
            {state === State.registeredWithApple ? strings.appleUnableLogin : strings.googleUnableLogin}
          </Text>
          <Text role="link" style={styles.link} onPress={() => navigate(ScreenNames.restorePassword)}>
            {strings.resetPassword}
          </Text>
        </>
      )}
    </FormPage>
  );
}

function textsOf(state: State): [title: string, text: string] {
  const { titleInitial, titleRegister, titleLogin } = strings;
  return {
    [State.initial]: [titleInitial, strings.textInitial],
    [State.registerPasswordInput]: [titleRegister, strings.textRegister],
    [State.loginPasswordInput]: [titleLogin, strings.textLogin],
    [State.registeredWithApple]: [titleLogin, strings.textHasAppleId],
    [State.registeredWithGoogle]: [titleLogin, strings.textHasGoogleId],
  }[state] as [string, string];
}

const pageStyles = ({ text }: Theme) =>
  StyleSheet.create({
    text: { ...text.header4.normal, fontWeight: '400', ...textSize(16, 22) },
    smallText: { ...text.paragraph1.normal },
    link: { ...text.paragraph1.bold, alignSelf: 'flex-start', textDecorationLine: 'underline' },
  });

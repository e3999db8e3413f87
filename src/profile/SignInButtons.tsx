import { StyleSheet } from 'react-native';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { ErrorBox } from '@/ui/ErrorBox';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { AppleGoogleAuthBlock } from './signIn/AppleGoogleAuthBlock';
import { AuthButton } from './signIn/AuthButton';
import { modes } from './signIn/socialAccounts';
import { useAttempt } from './signIn/useAttempt';
import type { SignInParams } from './signIn/useEnterApp';
import { useLoginBySocial } from './signIn/useLoginBySocial';

interface Props {
  /** The parameters of the screen around the buttons: they decide where a sign-in leads. */
  route: SignInParams;
  /** Offers only the sign-in by e-mail. */
  emailOnly?: boolean;
  /** The analytics event of a sign-in with Google or Apple, if it isn't the usual one. */
  reportAs?: string;
}

/**
 * All ways to sign in or up: by e-mail, with Google, and on iPhones with Apple. After a sign-in they open the next
 * screen themselves.
 */
export function SignInButtons({ route, emailOnly = false, reportAs }: Props) {
  const { navigate } = useTypedNavigation();
  const { attempt, error } = useAttempt();
  const loginBySocial = useLoginBySocial(route, reportAs);
  const styles = useStyles(buttonStyles);
  const byEmail = () => navigate(ScreenNames.unifiedEmailAuth);
  if (emailOnly) return <AuthButton mode={modes.EMAIL} isDark onPress={byEmail} />;
  return (
    <>
      <ErrorBox {...error} />
      <AppleGoogleAuthBlock
        order={[modes.EMAIL, modes.GOOGLE, modes.APPLE]}
        emailPressHandler={byEmail}
        provideAuthByService={(account) => attempt((signal) => loginBySocial(account, signal))}
        buttonStyle={styles.gray}
      />
    </>
  );
}

const buttonStyles = ({ colors }: Theme) =>
  StyleSheet.create({ gray: { borderColor: colors.gray15, backgroundColor: colors.gray15 } });

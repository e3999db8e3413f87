import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { thisUser } from '@/api/credentials';
import { Queries, writeQuery } from '@/api/storeQueries';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { showError } from '@/state/events';
import { useAppDispatch } from '@/state/hooks';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Toggle } from '@/ui/controls/Toggle';
import { ErrorBox } from '@/ui/ErrorBox';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { FormPage } from '../parts/FormPage';
import { AuthInput, newPasswordHints } from './AuthInput';
import { refusalOf } from './refusals';
import { useAttempt } from './useAttempt';

/** Changes the password. The user has to enter the current one. */
export default function ChangePasswordScreen() {
  const [password_old, setOld] = useState('');
  const [password, setNew] = useState('');
  const [repeated, setRepeated] = useState('');
  const [isShown, setIsShown] = useState(false);
  const { attempt, isBusy, error } = useAttempt();
  const { goBack } = useTypedNavigation();
  const dispatch = useAppDispatch();
  const styles = useStyles(formStyles);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.profileChangePassword), []);

  /** Goes on if the user leaves the screen: they rely on the new password. A failure then shows as a notification. */
  async function resetPassword(signal: AbortSignal) {
    if (!password) return strings.enterCurrentPassword;
    if (password !== repeated) return strings.passwordsDoesntMatch;
    const user = thisUser();
    const change = Queries.profilePatch('me', { password_old, password });
    const refusal = refusalOf('newPassword', await dispatch(writeQuery(change, user)));
    if (!refusal) goBack();
    else if (signal.aborted && user.isHere()) showError(refusal);
    return refusal;
  }

  const field = { secured: true, isMasked: !isShown, editable: !isBusy, ...newPasswordHints };
  return (
    <FormPage
      header={<NavBar title={strings.changePasswordTitle} />}
      footer={<LargeButton text={strings.change} isLoading={isBusy} onPress={() => void attempt(resetPassword)} />}
    >
      <ErrorBox {...error} />
      <AuthInput
        label={strings.oldPassword}
        secured
        isMasked
        editable={!isBusy}
        value={password_old}
        onChangeText={setOld}
      />
      <AuthInput label={strings.newPassword} {...field} value={password} onChangeText={setNew} />
      <AuthInput label={strings.repeatPassword} {...field} value={repeated} onChangeText={setRepeated} />
      <View style={styles.row}>
        <Text onPress={() => setIsShown(!isShown)} style={styles.text}>
          {strings.showPassword}
        </Text>
        <Toggle aria-label={strings.showPassword} isOn={isShown} onChange={setIsShown} />
      </View>
    </FormPage>
  );
}

const formStyles = ({ text }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    text: { ...text.header4.normal, flexGrow: 1, flexShrink: 1, paddingVertical: 13 },
  });

import { useEffect, useState } from 'react';
import { strings } from '@/i18n/strings';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { ErrorBox } from '@/ui/ErrorBox';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { FormPage } from '../parts/FormPage';
import { AuthInput } from './AuthInput';
import { useAttempt } from './useAttempt';
import { useRestorePassword } from './useRestorePassword';

/** Sends a mail with a link to set a new password. */
export default function RestorePasswordScreen() {
  const [email, setEmail] = useState('');
  const { attempt, isBusy, error } = useAttempt();
  const restorePassword = useRestorePassword();
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.profilePasswordRecovery), []);
  const submit = () => void attempt(() => restorePassword({ email }));
  return (
    <FormPage
      header={<NavBar title={strings.forgotPassword_2} />}
      footer={<LargeButton text={strings.send} isLoading={isBusy} onPress={submit} />}
    >
      <ErrorBox {...error} />
      <AuthInput label={strings.email_2} value={email} onChangeText={setEmail} onSubmitEditing={submit} />
    </FormPage>
  );
}

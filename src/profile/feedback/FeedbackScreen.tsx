import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { sendFeedback } from '@/api/feedbackAPI';
import { useLatest } from '@/api/latest';
import { showDialog } from '@/device/dialog';
import { emailKeyboard } from '@/device/emailKeyboard';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { settings } from '@/settings';
import { toggleDeveloperModeAction } from '@/state/actions';
import { useAppDispatch } from '@/state/hooks';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { AlertText } from '@/ui/alerts';
import { basicColors } from '@/ui/colors';
import { Image } from '@/ui/Image';
import { StyledInput } from '@/ui/inputs/StyledInput';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Body, FieldName, Header } from '@/ui/Text';
import { typography } from '@/ui/typography';
import { FormPage } from '../parts/FormPage';

/** Sends the user's feedback to us. The text stays in its field until it has arrived. */
export default function FeedbackScreen() {
  const ownEmail = useAccountContext().email ?? '';
  const { goBack } = useTypedNavigation();
  const dispatch = useAppDispatch();
  const [content, setContent] = useState('');
  const [typedEmail, setTypedEmail] = useState('');
  const [step, setStep] = useState<'writing' | 'sending' | 'failed' | 'sent'>('writing');
  const sends = useLatest();
  const email = ownEmail || typedEmail;

  function toggleDeveloperMode() {
    dispatch(toggleDeveloperModeAction());
    showDialog('Developer mode', 'Введена команда переключения режима разработчика');
    goBack();
  }
  async function send() {
    if (settings.developerCode && content === settings.developerCode) return toggleDeveloperMode();
    KivAnalytics.sendEvent(AnalyticsEventsEnum.FeedbackSubmit);
    setStep('sending');
    const isReceived = await sendFeedback({ content, email, isContactMeSelected: true }, sends.start().isCurrent);
    setStep(isReceived ? 'sent' : 'failed');
  }

  const header = <NavBar title={strings.feedback_feedbackTitle} />;
  if (step === 'sent') {
    return (
      <FormPage header={header}>
        <Image source={require('assets/images/thankYou.png')} alt="" contentFit="contain" style={styles.picture} />
        <Header role="heading" style={styles.centered}>
          {strings.feedback_thankYou}
        </Header>
        <Body style={styles.centered}>{strings.feedback_feedbackSent.trim()}</Body>
      </FormPage>
    );
  }
  const button = (
    <LargeButton
      text={strings.feedback_send}
      disabled={!content || !email || step === 'sending'}
      isLoading={step === 'sending'}
      onPress={send}
    />
  );
  return (
    <FormPage header={header} footer={button}>
      {!ownEmail && (
        <>
          <FieldName>{strings.feedback_subject}</FieldName>
          <StyledInput
            value={typedEmail}
            onChangeText={setTypedEmail}
            placeholder={strings.feedback_subject}
            {...emailKeyboard}
          />
        </>
      )}
      <FieldName>{strings.feedback_yourFeedback}</FieldName>
      <StyledInput
        multiline
        value={content}
        editable={step !== 'sending'}
        onChangeText={setContent}
        placeholder={strings.feedback_yourFeedback}
        style={styles.content}
      />
      {step === 'failed' && <AlertText style={styles.error}>{strings.badConnection}</AlertText>}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  error: { ...typography.header4.normal, color: basicColors.errorFontColor },
  picture: { alignSelf: 'center', width: 160, height: 160 },
  centered: { textAlign: 'center' },
  content: { minHeight: 120, textAlignVertical: 'top' },
});

import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { sendFeedback, sendFeedbackToTelegram } from '@/api/feedbackAPI';
import { useLatest } from '@/api/latest';
import { emailKeyboard } from '@/device/emailKeyboard';
import { strings } from '@/i18n/strings';
import { useExperiments } from '@/state/experiments';
import { AlertText } from '@/ui/alerts';
import { CheckBox } from '@/ui/controls/CheckBox';
import { Image } from '@/ui/Image';
import { Input } from '@/ui/inputs/Input';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Asks what we could do better. The text stays until it has arrived; only then is the user thanked. */
export function Feedback({ onDone }: { onDone: () => void }) {
  const { user_id, email: ownEmail } = useAccountContext();
  const isOptional = useExperiments().newAskRateModal.value;
  const [content, setContent] = useState('');
  const [typedEmail, setTypedEmail] = useState('');
  const [isContactMeSelected, setIsContactMeSelected] = useState(true);
  const [step, setStep] = useState<'writing' | 'sending' | 'failed' | 'sent'>('writing');
  const received = useRef('');
  const sends = useLatest();
  const styles = useStyles(formStyles);
  const email = ownEmail || typedEmail;
  const asksForEmail = !ownEmail && !isOptional;
  const isComplete = content.trim() !== '' && (email !== '' || !isContactMeSelected || !asksForEmail);

  async function send() {
    if (isOptional && !content.trim()) return setStep('sent');
    setStep('sending');
    // if only the message to the chat failed, don't send the text to the backend again
    const feedback = { content, email, isContactMeSelected };
    if (received.current !== content && (await sendFeedback(feedback, sends.start().isCurrent)))
      received.current = content;
    const text = `Отзыв: ${content}\nUser ID: ${user_id}\nEmail: ${email}`;
    const isReceived = received.current === content && (await sendFeedbackToTelegram(text));
    setStep(isReceived ? 'sent' : 'failed');
  }

  if (step === 'sent') return <ThankYou onPress={onDone} />;
  return (
    <>
      <Text role="heading" style={styles.title}>
        {strings.feedback_title}
      </Text>
      <Text style={styles.text}>{strings.feedback_text}</Text>
      <Input
        multiline
        value={content}
        editable={step !== 'sending'}
        onChangeText={setContent}
        placeholder={strings.feedback_inputPlaceholder}
        aria-label={strings.feedback_inputPlaceholder}
        style={styles.input}
      />
      {asksForEmail && (
        <>
          {isContactMeSelected && (
            <Input
              value={typedEmail}
              onChangeText={setTypedEmail}
              placeholder={strings.feedback_emailPlaceholder}
              aria-label={strings.feedback_emailPlaceholder}
              {...emailKeyboard}
            />
          )}
          <View style={styles.row}>
            <CheckBox
              externalIsChecked={isContactMeSelected}
              onChecked={setIsContactMeSelected}
              aria-label={strings.feedback_contactMe}
            />
            <Text style={styles.label}>{strings.feedback_contactMe}</Text>
          </View>
        </>
      )}
      {step === 'failed' && <AlertText style={styles.error}>{strings.badConnection}</AlertText>}
      <LargeButton
        text={isOptional ? strings.continue : strings.feedback_button}
        disabled={step === 'sending' || !(isOptional || isComplete)}
        isLoading={step === 'sending'}
        onPress={send}
      />
    </>
  );
}

function ThankYou({ onPress }: { onPress: () => void }) {
  const styles = useStyles(formStyles);
  return (
    <>
      <Image source={require('assets/images/thankYou.png')} alt="" contentFit="contain" style={styles.picture} />
      <Text role="heading" style={styles.title}>
        {strings.thankYou_title.trim()}
      </Text>
      <Text style={styles.text}>{strings.thankYou_text.replace('\n', ' ')}</Text>
      <LargeButton text={strings.thankYou_button} onPress={onPress} />
    </>
  );
}

const formStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    title: { ...text.display, marginTop: spacing.small, textAlign: 'center' },
    text: { ...text.header4.normal, fontWeight: '400', textAlign: 'center' },
    input: { height: 120, paddingVertical: spacing.small, textAlignVertical: 'top' },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.extraSmall },
    label: text.paragraph1.normal,
    error: { ...text.paragraph1.normal, textAlign: 'center', color: colors.errorFontColor },
    picture: { alignSelf: 'center', width: 120, height: 120 },
  });

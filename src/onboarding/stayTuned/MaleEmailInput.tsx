import { useState } from 'react';
import { Image, Keyboard, ScrollView, StyleSheet } from 'react-native';
import { anyone } from '@/api/api';
import { postArbitraryData } from '@/api/feedbackAPI';
import { emailKeyboard } from '@/device/emailKeyboard';
import { strings } from '@/i18n/strings';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { AlertText } from '@/ui/alerts';
import { Input } from '@/ui/inputs/Input';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useFieldsInSight } from '@/ui/useFieldsInSight';
import { useStyles } from '@/ui/useStyles';

/** Asks for an e-mail address. `onSent` is called only once the backend has it. */
export function MaleEmailInput({ onSent }: { onSent: (email: string) => void }) {
  const [email, setEmail] = useState('');
  const [error, setError] = useState('');
  const [isSending, setIsSending] = useState(false);
  const fieldsInSight = useFieldsInSight();
  const styles = useStyles(formStyles);

  async function send() {
    if (!isEmail(email)) return setError(strings.emailIncorrect);
    setError('');
    setIsSending(true);
    const reply = await postArbitraryData({ male_email: email.trim() }, anyone);
    setIsSending(false);
    if (!reply) return setError(strings.somethingWentWrong);
    Keyboard.dismiss();
    onSent(email.trim());
  }

  return (
    <AboveKeyboard style={styles.form}>
      <ScrollView {...fieldsInSight} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Image source={require('../../../assets/images/onboarding/man.png')} style={styles.picture} />
        <Text role="heading" style={styles.title}>
          {strings.maleStayTuned_title}
        </Text>
        <Text style={styles.description}>{strings.maleStayTuned_description}</Text>
        <Input
          value={email}
          onChangeText={setEmail}
          placeholder={strings.email}
          placeholderTextColor={styles.placeholder.color}
          aria-label={strings.email}
          {...emailKeyboard}
          autoComplete="email"
          style={styles.field}
        />
        {error !== '' && <AlertText style={styles.error}>{error}</AlertText>}
      </ScrollView>
      <LargeButton
        text={strings.maleStayTuned_continue}
        withArrow
        disabled={email === '' || isSending}
        isLoading={isSending}
        onPress={() => void send()}
      />
    </AboveKeyboard>
  );
}

const isEmail = (text: string) => /^\S+@\S+\.\S+$/.test(text.trim());

const formStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    form: { padding: spacing.medium },
    content: { alignItems: 'center', gap: spacing.medium },
    picture: { width: 160, height: 160 },
    title: { ...text.display, textAlign: 'center' },
    description: { ...textSize(18), color: colors.black1, textAlign: 'center' },
    field: {
      alignSelf: 'stretch',
      height: 56,
      marginTop: spacing.medium,
      borderWidth: 1,
      borderColor: colors.gray5,
      backgroundColor: colors.white,
      color: colors.black1,
      shadowOpacity: 0,
      elevation: 0,
    },
    placeholder: { color: colors.darkGray },
    error: { ...text.paragraph1.normal, alignSelf: 'stretch', color: colors.errorFontColor },
  });

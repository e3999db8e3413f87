import type { TextInputProps } from 'react-native';

/**
 * For fields that take an e-mail address: `<TextInput {...emailKeyboard} />`. Never use it for a password: Android
 * would show the password in plain text.
 */
export const emailKeyboard: Pick<TextInputProps, 'keyboardType' | 'inputMode' | 'autoCapitalize' | 'autoCorrect'> = {
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  autoCorrect: false,
};

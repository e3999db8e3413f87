import type { TextInputProps } from 'react-native';

/** For fields that take an e-mail address: `<TextInput {...emailKeyboard} />`. Never for a password: Android would show it. */
export const emailKeyboard: Pick<TextInputProps, 'keyboardType' | 'inputMode' | 'autoCapitalize' | 'autoCorrect'> = {
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  autoCorrect: false,
};

import type { TextInputProps } from 'react-native';

/**
 * `type="email"` lets browsers rewrite what is typed: "müller.de" becomes "xn--mller-kva.de". react-native-web sets that
 * type for `email`, but not for `EMAIL`, which browsers take for the same keyboard.
 */
export const emailKeyboard: Pick<TextInputProps, 'keyboardType' | 'inputMode' | 'autoCapitalize' | 'autoCorrect'> = {
  inputMode: 'EMAIL' as 'email',
  autoCapitalize: 'none',
  autoCorrect: false,
};

import type { TextInputProps } from 'react-native';

/**
 * With `type="email"`, browsers rewrite what the user types: "müller.de" becomes "xn--mller-kva.de". react-native-web
 * sets that type for the input mode `email`, but not for `EMAIL`, for which browsers show the same keyboard.
 */
export const emailKeyboard: Pick<TextInputProps, 'keyboardType' | 'inputMode' | 'autoCapitalize' | 'autoCorrect'> = {
  inputMode: 'EMAIL' as 'email',
  autoCapitalize: 'none',
  autoCorrect: false,
};

/**
 * `type="email"` lets browsers rewrite what is typed: "müller.de" becomes "xn--mller-kva.de". react-native-web sets that
 * type for `email`, but not for `EMAIL`, which browsers take for the same keyboard.
 */
export const emailKeyboard = { inputMode: 'EMAIL' as 'email', autoCapitalize: 'none', autoCorrect: false } as const;

/** For fields that take an e-mail address: `<TextInput {...emailKeyboard} />`. Never for a password: Android would show it. */
export const emailKeyboard = { keyboardType: 'email-address', autoCapitalize: 'none', autoCorrect: false } as const;

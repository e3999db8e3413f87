/** The steps of the sign-in by e-mail. */
export const UnifiedEmailAuthState = {
  initial: 'initial',
  registerPasswordInput: 'registerPasswordInput',
  loginPasswordInput: 'loginPasswordInput',
  registeredWithGoogle: 'registeredWithGoogle',
  registeredWithApple: 'registeredWithApple',
} as const;
export type UnifiedEmailAuthState = keyof typeof UnifiedEmailAuthState;

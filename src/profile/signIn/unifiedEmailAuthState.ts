/** What the entry by e-mail asks for. */
export const UnifiedEmailAuthState = {
  initial: 'initial',
  registerPasswordInput: 'registerPasswordInput',
  loginPasswordInput: 'loginPasswordInput',
  registeredWithGoogle: 'registeredWithGoogle',
  registeredWithApple: 'registeredWithApple',
} as const;
export type UnifiedEmailAuthState = keyof typeof UnifiedEmailAuthState;

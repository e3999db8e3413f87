import { showDialog } from './dialog';

/** Asks which account of the sign-in service to use. Resolves to null if the user chooses none. */
export function choose<Account extends { email?: string }>(accounts: Account[] | undefined) {
  return new Promise<Account | null>((done, fail) => {
    if (!accounts) return fail(new Error('The sign-in service did not answer'));
    showDialog('Choose an account', undefined, [
      ...accounts.map((account) => ({ text: account.email ?? '', onPress: () => done(account) })),
      { text: 'Cancel', style: 'cancel' as const, onPress: () => done(null) },
    ]);
  });
}

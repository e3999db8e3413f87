import { initialState, type RootState, sliceRules } from './rootState';

/**
 * The sign-in and all other tokens of the state. They are kept apart from it, in the phone's secure store: a stored
 * state that is lost or too old then never takes the account with it.
 */
export type Secrets = Pick<RootState, 'authInformation' | 'token'> & {
  accessToken?: string;
  userToken?: string;
  accountToken?: string;
};

export const secretsOf = ({ authInformation, token, queryEntities }: RootState): Secrets => ({
  authInformation,
  token,
  accessToken: queryEntities.authInformation?.access_token,
  userToken: queryEntities.authInformation?.user?.ephemeral_token,
  accountToken: queryEntities.account?.ephemeral_token,
});

const secretNames = ['token', 'access_token', 'ephemeral_token'];

/** The state as JSON text, without any token. */
export const withoutTokens = (record: object) =>
  JSON.stringify(record, (name, value) => (secretNames.includes(name) ? undefined : value));

/** Puts the tokens back in their places. The sign-in decides whose state it is: another user's is left out. */
export function withTokens(kept: Partial<RootState>, secrets: Secrets): Partial<RootState> {
  const owner = kept.authInformation?.userId;
  const state = !owner || owner === secrets.authInformation.userId ? kept : withoutUser(kept);
  const { authInformation: signIn, account, ...entities } = state.queryEntities ?? {};
  const user = signIn?.user && { ...signIn.user, ephemeral_token: secrets.userToken };
  return {
    ...state,
    authInformation: secrets.authInformation,
    token: secrets.token,
    queryEntities: {
      ...entities,
      ...(signIn && { authInformation: { ...signIn, access_token: secrets.accessToken, user } }),
      ...(account && { account: { ...account, ephemeral_token: secrets.accountToken } }),
    },
  };
}

function withoutUser(state: Partial<RootState>): Partial<RootState> {
  const names = Object.keys(state) as (keyof RootState)[];
  const isOfPhone = (name: keyof RootState) => sliceRules[name].atSignOut === 'keep';
  return Object.fromEntries(names.map((name) => [name, (isOfPhone(name) ? state : initialState)[name]]));
}

import { initialState, type RootState, sliceRules } from './rootState';

/**
 * The sign-in and all other tokens of the state. They are stored separately, in the phone's secure store, so that
 * users stay signed in even if the stored state is lost or too old.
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

/**
 * Puts the tokens back into the state. If the state belongs to another user than the sign-in, that user's data is left
 * out.
 */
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

import { createContext, type ReactNode, useCallback, useContext, useEffect, useState } from 'react';
import { useAppState } from '@/general/activity';
import { useAppSelector } from '@/state/hooks';
import { useShared } from '@/state/sharedState';
import { setUserProps } from '@/telemetry/analytics';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import {
  type Account,
  defaultAccount,
  isRegistered,
  type Profile,
  type ProfilePatch,
  readAccount,
  type StyleCourse,
} from './account';
import { useFavoriteTask } from './account/useFavoriteTask';
import { useSendPushToken } from './account/useSendPushToken';
import { unknownStyleCourse, useStyleCourse } from './account/useStyleCourse';
import { currentUser, thisUser } from './credentials';
import { type Change, ownProfile, send, sendWaiting, unsent } from './outbox';
import { mergeBodies } from './outbox/mergeBodies';
import type { ColortypeTask } from './tasksAPI';

/** The result of a change to the profile. Only a saved change may be shown as done. */
export type PatchResult = { saved: true; account: Account } | { saved: false };

export type PatchOptions = {
  /**
   * For changes that the user can't try again on any screen: they are sent until the backend has taken or refused
   * them, even after a restart.
   */
  isPatient?: boolean;
};
type PatchProfile = (patch: ProfilePatch, options?: PatchOptions) => Promise<PatchResult>;

type AccountContextValue = Account & {
  /** Changes the profile on the server. Never rejects; the result tells whether the change was saved. */
  profilePatchAsync: PatchProfile;
  /** The same function. */
  profilePatch: PatchProfile;
  /** Shows at once what the server has already stored. */
  setAccount: (partial: Partial<Account>) => void;
  /** False for an anonymous user. */
  isLoggedIn: () => boolean;
  /** The color analysis whose result the user keeps, or null until it has loaded. */
  selectedColorTypeTask: ColortypeTask | null;
  styleCourse: StyleCourse;
  fetchStyleCourse: () => Promise<void>;
  styleCourseCompleted: boolean;
};

const AccountContext = createContext<AccountContextValue>({
  ...defaultAccount,
  profilePatchAsync: async () => ({ saved: false }),
  profilePatch: async () => ({ saved: false }),
  setAccount() {},
  isLoggedIn: () => false,
  selectedColorTypeTask: null,
  styleCourse: unknownStyleCourse,
  fetchStyleCourse: async () => {},
  styleCourseCompleted: false,
});

/** The user's profile, and the functions that change it. */
export const useAccountContext = () => useContext(AccountContext);

/**
 * The profile as the backend has it, without changes that are still to be sent: the backend judges a selfie by this
 * one.
 */
export const useProfileOfBackend = (): Partial<Account> =>
  useAppSelector(({ queryEntities }) => queryEntities.account) ?? defaultAccount;

export function AccountProvider({ children }: { children: ReactNode }) {
  const profile = useAppSelector(({ queryEntities }) => queryEntities.account);
  const [held, setHeldAccount] = useState(() => merge(defaultAccount, profile));
  const [merged, setMerged] = useState(profile);
  if (profile !== merged) {
    setMerged(profile);
    setHeldAccount((now) => merge(now, profile));
  }
  const account = withUnsent(held, useShared(unsent));

  const selectedColorTypeTask = useFavoriteTask(account.favorite_ct_task_id);
  const course = useStyleCourse({
    userId: account.user_id,
    archetypeId: account.archetype_id,
    colortypeId: account.color_type_id,
  });
  useSendPushToken();
  useAppState(() => void sendWaiting());

  const user = useShared(currentUser);
  /** Saves only for this user: late saves for the previous user must not change the next one's profile. */
  const profilePatchAsync = useCallback(
    async (patch: ProfilePatch, { isPatient = false }: PatchOptions = {}): Promise<PatchResult> => {
      if (user !== currentUser.get()) return { saved: false };
      const change = { method: 'PATCH', path: ownProfile, body: patch } as const;
      const account = await send<Account>(change, { user: thisUser(), once: !isPatient });
      return account ? { saved: true, account } : { saved: false };
    },
    [user],
  );

  const userWithoutGender = profile && !profile.gender ? profile.user_id : '';
  useEffect(() => {
    if (userWithoutGender) void profilePatchAsync({ gender: defaultAccount.gender });
  }, [userWithoutGender, profilePatchAsync]);

  useEffect(() => {
    setUserProps({ email_verified: profile?.is_email_confirmed, figure_type_id: profile?.figure_type_id });
  }, [profile]);

  useEffect(() => KivAnalytics._setUserId(account.user_id), [account.user_id]);

  const value = {
    ...account,
    ...course,
    selectedColorTypeTask,
    profilePatchAsync,
    profilePatch: profilePatchAsync,
    setAccount: (partial: Partial<Account>) => setHeldAccount((now) => ({ ...now, ...partial })),
    isLoggedIn: () => isRegistered(account),
  };
  return <AccountContext value={value}>{children}</AccountContext>;
}

/**
 * Returns the profile as the user has left it, including changes that the backend hasn't taken yet. Changes sent with
 * `once` are left out: their page shows them, and tries again itself.
 */
function withUnsent(account: Account, changes: readonly (Change & { once?: boolean })[]): Account {
  const own = changes.filter(({ path, once }) => path === ownProfile && !once);
  return own.length > 0 ? readAccount(own.reduce((now, { body = {} }) => mergeBodies(now, body), account)) : account;
}

/**
 * Merges a new profile into the last one. Another user's profile is merged into the defaults, so that nothing of the
 * last user remains.
 */
function merge(held: Account, profile: Profile | undefined): Account {
  if (!profile) return defaultAccount; // the user has signed out
  const { ephemeral_token: _secret, ...fields } = profile;
  return readAccount({ ...(held.user_id === fields.user_id ? held : defaultAccount), ...fields });
}

import { createContext, type ReactNode, useCallback, useContext, useEffect, useState } from 'react';
import { useAppState } from '@/general/activity';
import { useAppSelector } from '@/state/hooks';
import { useShared } from '@/state/sharedState';
import { KivAnalytics, setUserProps } from '@/telemetry/KivAnalytics';
import {
  type Account,
  defaultAccount,
  isRegistered,
  type Profile,
  type ProfilePatch,
  readAccount,
  type StyleCourse,
} from './account';
import { currentUser, thisUser } from './credentials';
import { mergeBodies } from './mergeBodies';
import { type Change, ownProfile, send, sendWaiting, unsent } from './outbox';
import type { ColortypeTask } from './tasksAPI';
import { useFavoriteTask } from './useFavoriteTask';
import { useSendPushToken } from './useSendPushToken';
import { unknownStyleCourse, useStyleCourse } from './useStyleCourse';

/** What became of a change to the profile: only a saved one may be shown as done. */
export type PatchResult = { saved: true; account: Account } | { saved: false };

export type PatchOptions = {
  /** For what no screen tries again: it goes out, also after a restart, until the backend has taken or refused it. */
  isPatient?: boolean;
};
type PatchProfile = (patch: ProfilePatch, options?: PatchOptions) => Promise<PatchResult>;

type AccountContextValue = Account & {
  /** Changes the profile on the server; never fails, but tells whether it was saved. */
  profilePatchAsync: PatchProfile;
  /** The same operation. */
  profilePatch: PatchProfile;
  /** Shows at once what the server has stored already. */
  setAccount: (partial: Partial<Account>) => void;
  /** False for an anonymous user. */
  isLoggedIn: () => boolean;
  /** The color analysis whose result the user keeps; null until it is loaded. */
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

/** The user's profile and what changes it. */
export const useAccountContext = () => useContext(AccountContext);

/** The same without what still has to be sent: the backend judges a selfie by what it has. */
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
  /** For this user alone: what a flow of the one before saves late changes nobody else's profile. */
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

/** The profile as the user has left it, though the backend may not know yet. What a page tries again itself is the page's. */
function withUnsent(account: Account, changes: readonly (Change & { once?: boolean })[]): Account {
  const own = changes.filter(({ path, once }) => path === ownProfile && !once);
  return own.length > 0 ? readAccount(own.reduce((now, { body = {} }) => mergeBodies(now, body), account)) : account;
}

/** Another user's profile starts from the defaults, so that nothing of the one before shines through. */
function merge(held: Account, profile: Profile | undefined): Account {
  if (!profile) return defaultAccount; // the user has signed out, and is gone
  const { ephemeral_token: _secret, ...fields } = profile;
  return readAccount({ ...(held.user_id === fields.user_id ? held : defaultAccount), ...fields });
}

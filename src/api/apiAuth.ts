import { attribution } from '@/device/attribution';
import { showDialog } from '@/device/dialog';
import { oneTabAtATime } from '@/device/otherTabs';
import { sleep } from '@/general/retries';
import { saveToken, setAppInstalledRefCode, setAuthInformation } from '@/state/actions';
import { forgetUser } from '@/state/forgetUser';
import { whenUserChanges } from '@/state/sharedState';
import type { AppDispatch, Store } from '@/state/store';
import { isRegistered, type Profile } from './account';
import { anyone } from './api';
import { credentials, setCredentials, thisUser } from './credentials';
import { latest, type Turn } from './latest';
import { openOutbox } from './outbox';
import { sessionEnded } from './session/sessionEnded';
import { watchSession } from './session/sessionWatch';
import { Queries, type QueryConfig, readQuery, writeQuery } from './storeQueries';
import { isJudged, subscribeToStore } from './storeQueries/query';

/** Milliseconds until a request that didn't reach the server is sent again. */
const accountRetryTime = 3000;
/** Milliseconds between two checks whether an account can be created. */
const retestTime = 250;

let store: Store;
/** Work on the sign-in. Only what was started last counts. */
const work = latest();
/** How often a new account still waits for the referral code and the push token, for the whole run. */
let patience = 9;

/**
 * Every user has an account from the first start: an anonymous one, which a later registration or sign-in takes over.
 * ApiAuth resumes the last run's sign-in, creates the anonymous account, and creates the next one after a sign-out. A
 * sign-in ends only when the server rejects its token, never because of a lost connection or a broken server.
 */
export const ApiAuth = {
  /**
   * True while a link signs the user in: meanwhile no new account is created. Set it to false if the link has failed.
   */
  useTokenEngine: false,

  /** Call it once, when the stored state has been restored. */
  setStore(restored: Store) {
    store = restored;
    subscribeToStore(store);
    watchSession(store, renewSignIn);
    openOutbox(store);
    whenUserChanges(forgetRegistered);
    void resume();
  },

  /** Removes the user's data from all screens and from the phone, and creates the next anonymous account. */
  logout() {
    void forgetUser(); // must come first, or it would delete what the next user stores
    beginAnew();
  },

  /** Stops creating an account, and waits with it until `useTokenEngine` is false. */
  abortEphemeralCreation() {
    ApiAuth.useTokenEngine = true;
    if (!credentials.userId && !isSignInUnread()) void createAccount();
  },
};

/** Stores the current sign-in, so that the next start resumes it. */
export function loggedIn(dispatch: AppDispatch) {
  const { accessToken, userId } = credentials;
  if (accessToken && userId) dispatch(setAuthInformation(accessToken, userId));
}

function beginAnew() {
  ApiAuth.useTokenEngine = false;
  setCredentials({});
  store.dispatch({ type: 'USER_LOGOUT' });
  void createAccount();
}

/**
 * Clears the phone's data when somebody signs in while a registered user is signed in. Guests keep their data when
 * they sign in.
 */
function forgetRegistered({ hasSignedOut }: { hasSignedOut: boolean }) {
  if (hasSignedOut || !isRegistered(store.getState().queryEntities.account)) return;
  void forgetUser();
  store.dispatch({ type: 'USER_LOGOUT' });
}

/** Resumes the last run's sign-in. While the phone's secure store can't be read, no other user is signed in instead. */
async function resume() {
  const turn = work.start();
  while (isSignInUnread()) await sleep(retestTime);
  if (!turn.isCurrent()) return; // the user has signed out meanwhile
  const { token, userId } = store.getState().authInformation;
  if (userId && !token) return ApiAuth.logout(); // the phone was restored from a backup without the secure store
  if (!userId || !token) return beginAnew();
  setCredentials({ accessToken: token, userId });
  await readProfile();
}

const isSignInUnread = () => store.getState().authInformation.isUnread;

/** The name of the work that one browser tab does for all tabs. */
export const makingAccount = 'account';

function createAccount() {
  const turn = work.start();
  return oneTabAtATime(makingAccount, () => askForAccount(turn));
}

/** Requests an account until there is one: this one, or that of a user who has signed in meanwhile. */
async function askForAccount(turn: Turn) {
  while (turn.isCurrent() && !credentials.userId) {
    if (isTimeToCreate()) {
      const { body } = await store.dispatch(writeQuery(Queries.createEphemeralAccount(turn.signal), anyone));
      if (body?.user_id && body.user_id === credentials.userId) return adopt(body.user);
      await sleep(accountRetryTime);
    } else {
      patience--;
      await sleep(retestTime);
    }
  }
}

function isTimeToCreate() {
  const { refCode, FCMToken } = store.getState();
  const isSettled = refCode !== 'NO_CODE_PROVIDED' && FCMToken !== 'NO_TOKEN_PROVIDED';
  return !ApiAuth.useTokenEngine && (isSettled || patience <= 0);
}

function adopt({ ephemeral_token = '' }: Profile) {
  store.dispatch(setAppInstalledRefCode(null));
  store.dispatch(saveToken({ token: ephemeral_token }));
  loggedIn(store.dispatch);
  return readProfile();
}

async function readProfile() {
  const answer = await untilAnswered(Queries.me, readQuery);
  if (answer?.status === 200) void tellInstall();
  else await sleep(accountRetryTime); // the server may be at fault if it rejects a token that it has just given
}

async function tellInstall() {
  const user = thisUser();
  const id = await attribution.id();
  if (id) await store.dispatch(writeQuery(Queries.profilePatch('me', { tracker_data: { appsflyer_id: id } }), user));
}

/**
 * Called when the server no longer accepts the token. A registered user is signed out, and can sign in again. An
 * anonymous user couldn't, so the app signs them in again with their account's own token.
 */
async function renewSignIn() {
  const { token, queryEntities } = store.getState();
  const ownToken = isRegistered(queryEntities.account) ? undefined : token.token;
  if (!ownToken) return endSession();
  const { userId } = credentials;
  const signIn = () => Queries.loginByEphemeralToken(ownToken);
  const answer = await untilAnswered(signIn, (request) => writeQuery(request, anyone));
  if (!answer) return;
  if (answer.body?.user_id !== userId) return endSession();
  loggedIn(store.dispatch);
  await readProfile();
}

/** Signs the user out and tells them why. Waits a while, as further rejections still concern the old sign-in. */
function endSession() {
  const wasInUse = store.getState().terms.agree;
  ApiAuth.logout();
  if (wasInUse) showDialog(sessionEnded.title, sessionEnded.text);
  return sleep(accountRetryTime);
}

/**
 * Repeats a request until the backend has accepted or refused it. Resolves to undefined if other work on the sign-in
 * has begun.
 */
async function untilAnswered<Body>(request: () => QueryConfig<Body>, run: typeof readQuery) {
  const turn = work.start();
  while (turn.isCurrent()) {
    const answer = await store.dispatch(run(request()));
    if (!turn.isCurrent()) return undefined;
    if (isJudged(answer)) return answer;
    await sleep(accountRetryTime);
  }
}

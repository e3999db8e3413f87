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
import { sessionEnded } from './sessionEnded';
import { watchSession } from './sessionWatch';
import { Queries, type QueryConfig, readQuery, writeQuery } from './storeQueries';
import { isJudged, subscribeToStore } from './storeQueries/query';

/** Milliseconds before a request that found no server is sent again. */
const accountRetryTime = 3000;
/** Milliseconds between two looks at whether an account can be created. */
const retestTime = 250;

let store: Store;
/** The work on the sign-in: what began last counts. */
const work = latest();
/** How often a new account still waits for the referral code and the push token; counted over the whole run. */
let patience = 9;

/**
 * Every user has an account from the first start: an anonymous one, which a later registration or sign-in takes over.
 * ApiAuth resumes the sign-in of the last run, creates the anonymous account, and creates the next one after a sign-out.
 * Only a token that the server rejects ends a sign-in: no dead line and no broken server does.
 */
export const ApiAuth = {
  /** Holds new accounts back while a link signs the user in. Clear it when the link has failed. */
  useTokenEngine: false,

  /** Once, when the stored state is restored. */
  setStore(restored: Store) {
    store = restored;
    subscribeToStore(store);
    watchSession(store, renewSignIn);
    openOutbox(store);
    whenUserChanges(forgetRegistered);
    void resume();
  },

  /** Forgets the user, on every screen and on the phone, and creates the next anonymous account. */
  logout() {
    void forgetUser(); // first: what the next user does is stored after it
    beginAnew();
  },

  /** Stops the creation of an account, and holds it back until `useTokenEngine` is cleared. */
  abortEphemeralCreation() {
    ApiAuth.useTokenEngine = true;
    if (!credentials.userId && !isSignInUnread()) void createAccount();
  },
};

/** Makes the current sign-in the one that the next start resumes. */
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

/** A guest takes along what the phone keeps of them. Whoever signs in over a registered user finds nothing of that one. */
function forgetRegistered({ hasSignedOut }: { hasSignedOut: boolean }) {
  if (hasSignedOut || !isRegistered(store.getState().queryEntities.account)) return;
  void forgetUser();
  store.dispatch({ type: 'USER_LOGOUT' });
}

/** Takes up the sign-in of the last run; while the phone holds it back, nobody else is signed in instead. */
async function resume() {
  const turn = work.start();
  while (isSignInUnread()) await sleep(retestTime);
  if (!turn.isCurrent()) return; // the user has signed out meanwhile
  const { token, userId } = store.getState().authInformation;
  if (userId && !token) return ApiAuth.logout(); // restored from a backup, and not all of them hold secrets
  if (!userId || !token) return beginAnew();
  setCredentials({ accessToken: token, userId });
  await readProfile();
}

const isSignInUnread = () => store.getState().authInformation.isUnread;

/** The work that one tab of a browser does for all. */
export const makingAccount = 'account';

function createAccount() {
  const turn = work.start();
  return oneTabAtATime(makingAccount, () => askForAccount(turn));
}

/** Asks for an account until there is one: this one, or the user has signed in meanwhile. */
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
  else await sleep(accountRetryTime); // it may be the server that rejects what it has just given
}

async function tellInstall() {
  const user = thisUser();
  const id = await attribution.id();
  if (id) await store.dispatch(writeQuery(Queries.profilePatch('me', { tracker_data: { appsflyer_id: id } }), user));
}

/**
 * The server no longer takes the token. A registered user can sign in again. Nobody could do that for an anonymous one:
 * the app enters that account once more, with the account's own token.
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

/** As a sign-out by hand, with a word why. The next rejection counts after a while: it can't be about this user. */
function endSession() {
  const wasInUse = store.getState().terms.agree;
  ApiAuth.logout();
  if (wasInUse) showDialog(sessionEnded.title, sessionEnded.text);
  return sleep(accountRetryTime);
}

/** Asks again and again until the backend has judged; nothing once other work on the sign-in has begun. */
async function untilAnswered<Body>(request: () => QueryConfig<Body>, run: typeof readQuery) {
  const turn = work.start();
  while (turn.isCurrent()) {
    const answer = await store.dispatch(run(request()));
    if (!turn.isCurrent()) return undefined;
    if (isJudged(answer)) return answer;
    await sleep(accountRetryTime);
  }
}

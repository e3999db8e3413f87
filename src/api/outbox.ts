import { sleep } from '@/general/retries';
import { afterwards } from '@/general/timers';
import { sharedState, whenUserChanges } from '@/state/sharedState';
import type { Store } from '@/state/store';
import { userTimer } from '@/state/userTimer';
import { isRegistered } from './account';
import { anyone, api, type User } from './api';
import { credentials, currentUser, defaultHeaders, thisUser } from './credentials';
import { onSuccess } from './httpClient';
import { merge, requestAll } from './outbox/requestAll';
import { sendPhoto } from './outbox/sendPhoto';
import { forgetUnsent, keepUnsent, onOtherTabSent, takeUnsent } from './outbox/unsentChanges';
import { type QueryResult, readQuery, writeQuery } from './storeQueries';
import { profileQueries } from './storeQueries/profileQueries';
import { query } from './storeQueries/query';

/** A request that changes something for the user. */
export type Change = {
  method: 'POST' | 'PATCH' | 'DELETE';
  path: string;
  body?: object;
  /** What is changed, if the path alone doesn't tell. */
  thing?: string;
  /** The body says everything about the thing: older changes that wait aren't merged into it. */
  isWhole?: true;
  /** The name of a photo that the phone keeps (`keepPhoto`), or its address. It is sent in place of a body. */
  photo?: string;
  /** Milliseconds that the reply may take, in place of the usual ones. */
  timeout?: number;
};

/** The path for changes to the user's own profile. */
export const ownProfile = 'profiles/me';

export type SendOptions = {
  /** If this user has gone, the change is dropped. */
  user: User;
  /**
   * Makes only one attempt while the user is here. The caller must tell the user of a failure, so that they can try again.
   */
  once?: boolean;
  /** Milliseconds in which a newer change can still replace this one. */
  restMs?: number;
};

type Waiting = Change & Pick<SendOptions, 'once'> & { hear: (reply: any) => void };

/** One user's changes that the backend has neither taken nor refused yet, oldest first. */
type Box = {
  changes: readonly Waiting[];
  /** The user who made the changes, and their headers. They are used even when another user has signed in. */
  sender?: { user?: string; headers: Record<string, string | undefined> };
  /** The things for which a request is on its way. */
  busy: Set<string>;
  /** Resolves when the changes left by the last run have been added. */
  opening?: Promise<void>;
  isOpen?: true;
  /** Ends what is still being sent after the user has signed out. */
  farewell: AbortController;
};
const newBox = (): Box => ({ changes: [], busy: new Set(), farewell: new AbortController() });
const sender = () => ({ user: credentials.userId, headers: defaultHeaders() });

const firstPauseMs = 2000;
const longestPauseMs = 16_000;
/** Milliseconds in which changes are still sent after their user has signed out. */
const farewellMs = 30_000;
let pauseMs = firstPauseMs;
const nextTry = userTimer();
/** Whether the last attempt got no reply. When any other request succeeds, the line is back. */
let isLineDown = false;
/**
 * Milliseconds until the profile is read again after a page has given up a change, as the backend may have received it
 * even so.
 */
const lookAgainMs = 10_000;
const lookAgain = userTimer();
/**
 * Milliseconds for which the phone still keeps a change that a page has given up. A browser that closes or reloads the
 * page ends its requests first: what fails because of that must be sent at the next start.
 */
const forgetMs = 10_000;
const forgetLater = userTimer();

let store: Store | undefined;
let box = newBox();
/**
 * The boxes of users who have signed out. What couldn't be sent for them waits until they sign in again, but is kept in
 * memory only.
 */
let leftBoxes: readonly Box[] = [];

/** What the user has changed and the backend hasn't taken yet, oldest first. Screens show it as done. */
export const unsent = sharedState<readonly (Change & Pick<SendOptions, 'once'>)[]>([], { outlastsUser: true });
/**
 * Counts changes of the last run, and of other tabs, that the backend has taken in this run. Data that was read before
 * may lack them.
 */
export const lateArrivals = sharedState(0, { outlastsUser: true });
const countLateArrival = () => lateArrivals.set((count) => count + 1);
onOtherTabSent(countLateArrival);

whenUserChanges(() => {
  const left = box;
  box = newBox();
  unsent.set([]);
  void forgetUnsent();
  for (const { hear } of left.changes) hear(null);
  // a guest's token now leads to the account that they have signed in to, whose data is newer
  if (!isRegistered(store?.getState().queryEntities.account)) left.changes = [];
  left.changes = left.changes.filter(({ photo }) => !photo); // photos leave the phone with their user
  leftBoxes = [...leftBoxes, left];
  for (const thing of thingsIn(left)) if (!left.busy.has(thing)) sendLast(left, thing);
});

/** Call it when the state has been restored. From then on changes are sent, those of the last run first. */
export function openOutbox(restored: Store) {
  store = restored;
  currentUser.subscribe(sendWaiting);
  // while a change is on its way, the reply may be its own, and its failure must lengthen the pause
  onSuccess(() => isLineDown && box.busy.size === 0 && void sendWaiting());
  sendWaiting();
}

/**
 * Sends a change. Resolves to the reply when the backend has taken it, or to null when the backend has refused it.
 * Until then the change is sent again: after a pause, with the next change of the same thing, and when the app starts
 * again. It never counts for the next user: after a sign-out it is still sent in the name of the user who made it.
 *
 * Changes of one thing are sent one after the other, as on a slow line the older one could arrive last. Those that
 * have gathered meanwhile become one request, with the newest value of each field.
 */
export function send<Body>(change: Change, { user, once, restMs = 0 }: SendOptions): Promise<Body | null> {
  if (!user.isHere()) return Promise.resolve(null);
  return new Promise((hear) => {
    const thing = thingOf(change);
    const waiting = { ...change, once, hear };
    box.sender = sender();
    box.changes = [...box.changes, waiting];
    void keep(box);
    if (restMs === 0) return void deliver(thing);
    afterwards(() => changesOf(box, thing).at(-1) === waiting && void deliver(thing), restMs);
  });
}

/** Tries to send everything now. Call it when the connection may be back, or when the app may be about to close. */
export function sendWaiting() {
  pauseMs = firstPauseMs;
  isLineDown = false;
  return tryAll();
}

/** Sends everything now. Resolves when nothing is waiting any more, or after `ms` milliseconds. */
export async function sendWithin(ms: number): Promise<void> {
  void sendWaiting();
  for (const end = Date.now() + ms; unsent.get().length > 0 && Date.now() < end; ) await sleep(50);
}

async function tryAll() {
  await open(box);
  for (const thing of thingsIn(box)) void deliver(thing);
}

const thingOf = ({ thing, path }: Change) => thing ?? path;
const thingsIn = ({ changes }: Box) => new Set(changes.map(thingOf));
const changesOf = ({ changes }: Box, thing: string) => changes.filter((one) => thingOf(one) === thing);

/** Sends the changes of one thing. */
async function deliver(thing: string) {
  const own = box;
  if (own.busy.has(thing)) return;
  own.busy.add(thing);
  if (!own.isOpen) await open(own); // otherwise it is sent at once, as the page may be about to close
  if (own !== box) return sendLast(own, thing);
  const sent = changesOf(own, thing);
  const outcomes = await requestAll(sent, request);
  own.busy.delete(thing);

  const isHere = own === box; // users who have left hear of no failure, so they can't try again
  const done = outcomes.filter(({ change, isOver }) => isOver || (change.once && isHere));
  own.changes = own.changes.filter((one) => !done.some(({ change }) => change === one));
  if (!isHere) return sendLast(own, thing);
  const isOver = outcomes.every((one) => one.isOver);
  unsent.set(own.changes);
  if (isOver) void keep(own);
  else forgetLater.start(() => keep(own), forgetMs);
  for (const { change, reply } of done) change.hear(reply);

  if (!isOver && done.length > 0 && sent[0]?.path === ownProfile) lookAgain.start(readProfile, lookAgainMs);
  if (isOver) pauseMs = firstPauseMs;
  if (changesOf(own, thing).some((one) => !sent.includes(one))) return deliver(thing);
  if (isOver || own.changes.length === 0) return;
  isLineDown = outcomes.some(({ status }) => status === 0);
  nextTry.start(tryAll, pauseMs);
  pauseMs = Math.min(pauseMs * 2, longestPauseMs);
}

const readProfile = () => store?.dispatch(readQuery(profileQueries.me()));

async function request({ method, path, body, photo, timeout }: Change): Promise<QueryResult> {
  if (!store || !credentials.userId) return { status: 0 };
  if (photo) return sendPhoto(path, photo, thisUser());
  const config = path === ownProfile ? profileQueries.patchProfile(body!) : query(method, path, { body, timeout });
  return store.dispatch(writeQuery(config, thisUser()));
}

/** Sends what is left of a user who has signed out. If that fails, the changes wait until this user signs in again. */
function sendLast(left: Box, thing: string) {
  const waiting = changesOf(left, thing);
  if (!left.sender || waiting.length === 0) return;
  const { method, path, body } = waiting.reduce(merge);
  const { headers } = left.sender;
  const options = { user: anyone, headers, signal: left.farewell.signal, abortAfter: farewellMs };
  const reply = {
    POST: () => api.post(path, body, options),
    PATCH: () => api.patch(path, body, options),
    DELETE: () => api.delete(path, options),
  }[method]();
  reply.then(
    () => {
      left.changes = left.changes.filter((one) => !waiting.includes(one));
    },
    () => {},
  );
}

/** Takes what couldn't be sent after this user had signed out. */
function takeMissed(user: string): Change[] {
  const own = leftBoxes.filter(({ sender }) => sender?.user === user);
  leftBoxes = leftBoxes.filter((one) => !own.includes(one));
  return own.flatMap((left) => {
    const { changes } = left;
    left.changes = [];
    left.farewell.abort(); // it could arrive after the user's next change
    return changes;
  });
}

/** Adds the changes left by the last run, as soon as the user is known. */
const open = async (own: Box) => (credentials.userId ? (own.opening ??= takeUp(own, credentials.userId)) : undefined);

async function takeUp(own: Box, user: string) {
  const left = await takeUnsent<Change>(user).catch(() => []);
  if (own !== box) return;
  const takenUp = [...left, ...takeMissed(user)].map((change) => ({
    ...change,
    once: false, // no page is left that could tell the user of a failure
    hear: (reply: unknown) => void (reply !== null && tellOfArrival(change)),
  }));
  own.changes = [...takenUp, ...own.changes];
  own.isOpen = true;
  own.sender ??= sender();
  unsent.set(own.changes);
}

function tellOfArrival({ photo }: Change) {
  countLateArrival();
  if (photo) void readProfile(); // the reply to a photo isn't the profile
}

async function keep(own: Box) {
  if (own === box) unsent.set(own.changes);
  await open(own);
  const { userId } = credentials;
  if (own === box && userId) await keepUnsent(userId, own.changes);
}

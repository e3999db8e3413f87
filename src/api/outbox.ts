import { sleep } from '@/general/retries';
import { afterwards } from '@/general/timers';
import { sharedState, whenUserChanges } from '@/state/sharedState';
import type { Store } from '@/state/store';
import { userTimer } from '@/state/userTimer';
import { isRegistered } from './account';
import { anyone, api, rejectedToken, type User } from './api';
import { credentials, currentUser, defaultHeaders, thisUser } from './credentials';
import { mergeBodies } from './mergeBodies';
import { type QueryResult, readQuery, writeQuery } from './storeQueries';
import { profileQueries } from './storeQueries/profileQueries';
import { isJudged, query } from './storeQueries/query';
import { forgetUnsent, keepUnsent, takeUnsent } from './unsentChanges';

/** A request by which the user changes something. */
export type Change = {
  method: 'POST' | 'PATCH' | 'DELETE';
  path: string;
  body?: object;
  /** What it changes, where the path alone doesn't tell. */
  thing?: string;
};

/** Where the user's own profile is changed. */
export const ownProfile = 'profiles/me';

type Options = {
  /** A change that comes when they are gone is dropped. */
  user: User;
  /** One attempt: the caller tells the user of a failure, and they can try again. */
  once?: boolean;
  /** Milliseconds in which a newer change may still take its place. */
  restMs?: number;
};

type Waiting = Change & Pick<Options, 'once'> & { hear: (reply: any) => void };

/** One user's changes that the backend hasn't judged yet, oldest first. */
type Box = {
  changes: readonly Waiting[];
  /** In whose name they go out, also when somebody else has come. */
  sender?: { user?: string; headers: Record<string, string | undefined> };
  /** The things for which a request is under way. */
  busy: Set<string>;
  /** What the last run has left is being taken up, and is among them. */
  opening?: Promise<void>;
  isOpen?: true;
};
const newBox = (): Box => ({ changes: [], busy: new Set() });
const sender = () => ({ user: credentials.userId, headers: defaultHeaders() });

const firstPauseMs = 2000;
const longestPauseMs = 128_000;
/** So long the changes of a user who has signed out still go out. */
const farewellMs = 30_000;
let pauseMs = firstPauseMs;
const nextTry = userTimer();
/** Before the profile is read anew after a change that the page has given up: it may have got through all the same. */
const lookAgainMs = 10_000;
const lookAgain = userTimer();

let store: Store | undefined;
let box = newBox();
/** What didn't get through for the last user who has left. In memory alone: it waits for them to sign in again. */
let missed: { user?: string; changes: readonly Change[] } = { changes: [] };

/** What the user wants and the backend hasn't taken yet, oldest first: screens show it as done. */
export const unsent = sharedState<readonly (Change & Pick<Options, 'once'>)[]>([], { outlastsUser: true });
/** Counts what the backend has taken of the last run's changes: what was read before may not know of it. */
export const lateArrivals = sharedState(0, { outlastsUser: true });

whenUserChanges(() => {
  const left = box;
  box = newBox();
  unsent.set([]);
  void forgetUnsent();
  for (const { hear } of left.changes) hear(null);
  // a guest's token leads to the account that they have signed in to, which knows better
  if (!isRegistered(store?.getState().queryEntities.account)) left.changes = [];
  for (const thing of thingsIn(left)) if (!left.busy.has(thing)) sendLast(left, thing);
});

/** Once the state is restored: from here on changes go out, first those that the last run has left. */
export function openOutbox(restored: Store) {
  store = restored;
  currentUser.subscribe(sendWaiting);
  sendWaiting();
}

/**
 * Sends what the user has changed. It resolves to the reply once the backend has taken it, to null once it has refused it.
 * Until then the change goes out again: after a pause, with the next change of the same thing, when the app starts anew.
 * The next user never gets it: who signs out has it sent in their own name.
 *
 * The changes of one thing go out one after the other: on a slow line the older one could arrive last. Those that have
 * gathered meanwhile become one request, with the newest value of each field.
 */
export function send<Body>(change: Change, { user, once, restMs = 0 }: Options): Promise<Body | null> {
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

/** For moments in which the line may be back, or the app about to go. */
export function sendWaiting() {
  pauseMs = firstPauseMs;
  return tryAll();
}

/** Sends all now, and resolves once nothing waits any more, or the time is over. */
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

/** One by one: after a refusal of several at once, for which perhaps a single one is to blame. */
async function deliver(thing: string, isOneByOne = false) {
  const own = box;
  if (own.busy.has(thing)) return;
  own.busy.add(thing);
  if (!own.isOpen) await open(own); // else it goes out at once: the page may be about to close
  if (own !== box) return sendLast(own, thing);
  const sent = changesOf(own, thing).slice(0, isOneByOne ? 1 : undefined);
  const newest = sent.reduce(merge);
  const result = await request(newest);
  own.busy.delete(thing);

  const isOver = isJudged(result) && Object(result.body).error_code !== rejectedToken;
  const isTaken = isOver && result.status < 300;
  if (isOver && !isTaken && sent.length > 1 && own === box) return deliver(thing, true);
  const done = sent.filter(({ once }) => isOver || once);
  own.changes = own.changes.filter((one) => !done.includes(one));
  if (own !== box) return sendLast(own, thing);
  void keep(own);
  for (const { hear, method } of done) hear(isTaken && method === newest.method ? result.body : null);

  if (!isOver && done.length > 0 && newest.path === ownProfile) lookAgain.start(readProfile, lookAgainMs);
  if (isOver) pauseMs = firstPauseMs;
  if (changesOf(own, thing).some((one) => !sent.includes(one))) return deliver(thing, isOneByOne);
  if (isOver || own.changes.length === 0) return;
  nextTry.start(tryAll, pauseMs);
  pauseMs = Math.min(pauseMs * 2, longestPauseMs);
}

const readProfile = () => store?.dispatch(readQuery(profileQueries.me()));

async function request({ method, path, body }: Change): Promise<QueryResult> {
  if (!store || !credentials.userId) return { status: 0 };
  const config = path === ownProfile ? profileQueries.patchProfile(body!) : query(method, path, { body });
  return store.dispatch(writeQuery(config, thisUser()));
}

/** The user has signed out: what still waits of theirs goes out without anybody hearing of it. */
function sendLast(left: Box, thing: string) {
  const waiting = changesOf(left, thing);
  if (!left.sender || waiting.length === 0) return;
  const { user, headers } = left.sender;
  const { method, path, body } = waiting.reduce(merge);
  const options = { user: anyone, headers, abortAfter: farewellMs };
  const reply = {
    POST: () => api.post(path, body, options),
    PATCH: () => api.patch(path, body, options),
    DELETE: () => api.delete(path, options),
  }[method]();
  reply.catch(() => {
    missed = { user, changes: [...(missed.user === user ? missed.changes : []), ...waiting] };
  });
}

const merge = (older: Waiting, newer: Waiting): Waiting =>
  older.method === newer.method && newer.body ? { ...newer, body: mergeBodies(older.body, newer.body) } : newer;

/** Takes up what the last run has left, once it is known who the user is. */
const open = async (own: Box) => (credentials.userId ? (own.opening ??= takeUp(own, credentials.userId)) : undefined);

async function takeUp(own: Box, user: string) {
  const left = await takeUnsent<Change>(user);
  if (own !== box) return;
  if (missed.user === user) {
    left.push(...missed.changes);
    missed = { changes: [] };
  }
  const hear = (reply: unknown) => reply !== null && lateArrivals.set((count) => count + 1);
  own.changes = [...left.map((change) => ({ ...change, once: false, hear })), ...own.changes];
  own.isOpen = true;
  own.sender ??= sender();
  unsent.set(own.changes);
}

async function keep(own: Box) {
  if (own === box) unsent.set(own.changes);
  await open(own);
  const { userId } = credentials;
  if (own === box && userId) await keepUnsent(userId, own.changes);
}

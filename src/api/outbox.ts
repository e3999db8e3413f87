import { inShape } from '@/general/inShape';
import { afterwards } from '@/general/timers';
import { createStorage, parseStored } from '@/state/keyValue';
import { whenUserChanges } from '@/state/sharedState';
import { AsyncStorageKeys } from '@/state/storageKeys';
import type { Store } from '@/state/store';
import { userTimer } from '@/state/userTimer';
import { rejectedToken, type User } from './api';
import { credentials, currentUser, thisUser } from './credentials';
import { type QueryResult, writeQuery } from './storeQueries';
import { profileQueries } from './storeQueries/profileQueries';
import { isJudged, query } from './storeQueries/query';

/** A request by which the user changes something. */
export type Change = {
  method: 'POST' | 'PATCH' | 'DELETE';
  path: string;
  body?: object;
  /** What it changes, where the path alone doesn't tell. */
  thing?: string;
};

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
  changes: Waiting[];
  /** The things for which a request is under way. */
  busy: Set<string>;
  /** What the last run has left is being taken up, and is among them. */
  opening?: Promise<void>;
  isOpen?: true;
};
const newBox = (): Box => ({ changes: [], busy: new Set() });

/** On the phone they outlive the app, marked with whose they are. */
const storage = createStorage(AsyncStorageKeys.unsentChanges);

const firstPauseMs = 2000;
const longestPauseMs = 128_000;
let pauseMs = firstPauseMs;
const nextTry = userTimer();

let store: Store | undefined;
let box = newBox();
whenUserChanges(() => {
  for (const { hear } of box.changes) hear(null);
  box = newBox();
  storage.removeItem().catch(() => {});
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
 * The next user never gets it.
 *
 * The changes of one thing go out one after the other: on a slow line the older one could arrive last. Those that have
 * gathered meanwhile become one request, with the newest value of each field.
 */
export function send<Body>(change: Change, { user, once, restMs = 0 }: Options): Promise<Body | null> {
  if (!user.isHere()) return Promise.resolve(null);
  return new Promise((hear) => {
    const thing = thingOf(change);
    const waiting = { ...change, once, hear };
    box.changes.push(waiting);
    void keep(box);
    if (restMs === 0) return void deliver(thing);
    afterwards(() => changesOf(thing).at(-1) === waiting && void deliver(thing), restMs);
  });
}

/** For moments in which the line may be back, or the app about to go. */
export function sendWaiting() {
  pauseMs = firstPauseMs;
  return tryAll();
}

async function tryAll() {
  await open(box);
  for (const thing of new Set(box.changes.map(thingOf))) void deliver(thing);
}

const thingOf = ({ thing, path }: Change) => thing ?? path;
const changesOf = (thing: string) => box.changes.filter((one) => thingOf(one) === thing);

async function deliver(thing: string) {
  const own = box;
  if (own.busy.has(thing)) return;
  own.busy.add(thing);
  if (!own.isOpen) await open(own); // else it goes out at once: the page may be about to close
  if (own !== box) return;
  const sent = changesOf(thing);
  const newest = sent.reduce(merge);
  const result = await request(newest);
  if (own !== box) return;
  own.busy.delete(thing);

  const isOver = isJudged(result) && Object(result.body).error_code !== rejectedToken;
  const reply = isOver && result.status < 300 ? result.body : null;
  const done = sent.filter(({ once }) => isOver || once);
  own.changes = own.changes.filter((one) => !done.includes(one));
  void keep(own);
  for (const { hear, method } of done) hear(method === newest.method ? reply : null);

  if (isOver) pauseMs = firstPauseMs;
  if (changesOf(thing).some((one) => !sent.includes(one))) return deliver(thing);
  if (isOver || own.changes.length === 0) return;
  nextTry.start(tryAll, pauseMs);
  pauseMs = Math.min(pauseMs * 2, longestPauseMs);
}

async function request({ method, path, body }: Change): Promise<QueryResult> {
  if (!store || !credentials.userId) return { status: 0 };
  const isProfile = path === 'profiles/me';
  const config = isProfile ? profileQueries.patchProfile(body!) : query(method, path, { body });
  return store.dispatch(writeQuery(config, thisUser()));
}

/** As the backend merges them: records within the body key by key, all else is replaced. */
function merge(older: Waiting, newer: Waiting): Waiting {
  if (older.method !== newer.method || !newer.body) return newer;
  const body: Record<string, unknown> = { ...older.body };
  for (const [name, value] of Object.entries(newer.body)) {
    if (value !== undefined) body[name] = isRecord(value) ? { ...Object(body[name]), ...value } : value;
  }
  return { ...newer, body };
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Takes up what the last run has left, once it is known who the user is. */
const open = async (own: Box) => (credentials.userId ? (own.opening ??= takeUp(own, credentials.userId)) : undefined);

async function takeUp(own: Box, user: string) {
  const text = await storage.getItem().catch(() => null);
  const kept = inShape(parseStored(text), { user: '', changes: [] as Change[] });
  const left = kept.user === user ? kept.changes : [];
  own.changes.unshift(...left.map((change) => ({ ...change, once: false, hear() {} })));
  own.isOpen = true;
}

async function keep(own: Box) {
  await open(own);
  const { userId: user } = credentials;
  if (own !== box || !user) return;
  const { changes } = own;
  await (changes.length > 0 ? storage.setItem(JSON.stringify({ user, changes })) : storage.removeItem()).catch(
    () => {},
  );
}

import { randomBytes } from 'node:crypto';
import { join } from 'node:path';
import { type Clock, createClock } from './clock';
import { demoUsers } from './demoUsers';
import type { Mail } from './mail';
import { stateFile } from './stateFile';
import type { User } from './users';

/** Increase it when old state files can't be read any more. The server then begins with new data. */
const version = 1;

/** Everything that outlives a restart. */
export interface State {
  version: number;
  users: Record<string, User>;
  /** All mails, with the codes in their links. None is really sent. */
  outbox: Mail[];
  /** What the app only reports: feedback, statistics … */
  records: Report[];
  lastId: number;
  /** The key for signatures of upload addresses. */
  secret: string;
}

export interface Report {
  kind: string;
  time: number;
  user: string | null;
  content: unknown;
}

/** An account at Google or Apple, as their sign-in windows return it (see outside/). */
export interface SocialAccount {
  engine: 'google_plus' | 'apple_id';
  user_id: string;
  email: string | null;
  full_name: string | null;
}

export interface World {
  state: State;
  clock: Clock;
  /** The folder for files that belong to the state: uploads, and pictures that contain uploads. */
  dataDir: string;
  /** Writes the state at once. Happens before the reply to every POST, PATCH, PUT and DELETE. */
  save: () => void;
  /** Writes the state a moment later. Call it after every change outside of such requests. */
  changed: () => void;
  flush: () => void;
  /** Returns a number that no other record has. */
  newId: () => number;
  report: (kind: string, content: unknown, user?: User) => void;
  /** The accounts behind the tokens that the sign-in windows have given out. authorize/social takes these tokens. */
  socialTokens: Map<string, SocialAccount>;
  /** What the app has reported to analytics and crash services. */
  events: unknown[];
  /** Remote configuration set by a test: by key, the name of a variant or a whole value. */
  remoteConfig: Record<string, string>;
  /** Takes the next result that a test has staged for this kind, if there is one: `world.next('weather')`. */
  next: <T = unknown>(kind: string) => T | undefined;
  queues: Record<string, unknown[]>;
  reset: (seed: 'default' | 'empty') => void;
  /** Prints a message for the person who runs the server. */
  tell: (text: string) => void;
}

const recordsKept = 1000;

const emptyState = (): State => ({
  version,
  users: {},
  outbox: [],
  records: [],
  lastId: 10_000,
  secret: randomBytes(32).toString('hex'),
});

const seeds = {
  empty: emptyState,
  default: (): State => ({
    ...emptyState(),
    users: Object.fromEntries(demoUsers().map((u) => [u.profile.user_id, u])),
  }),
};

export function createWorld(dataDir: string, tell: World['tell'] = () => {}): World {
  const clock = createClock();
  const file = stateFile(join(dataDir, 'state.json'), () => world.state, tell);

  const kept = file.read();
  const world: World = {
    state: kept?.version === version ? kept : seeds.default(),
    clock,
    dataDir,
    tell,
    save: file.write,
    changed: file.changed,
    flush: file.flush,
    newId: () => ++world.state.lastId,
    report(kind, content, user) {
      const { records } = world.state;
      records.push({ kind, time: clock.seconds(), user: user?.profile.user_id ?? null, content });
      if (records.length > recordsKept) records.shift();
      file.changed();
    },
    socialTokens: new Map(),
    events: [],
    remoteConfig: {},
    queues: {},
    next: <T>(kind: string) => world.queues[kind]?.shift() as T | undefined,
    reset(seed) {
      clock.reset();
      world.state = seeds[seed]();
      world.socialTokens.clear();
      world.events = [];
      world.remoteConfig = {};
      world.queues = {};
      file.changed();
    },
  };
  return world;
}

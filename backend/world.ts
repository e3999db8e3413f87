import { randomBytes } from 'node:crypto';
import { join } from 'node:path';
import { createClock, type Clock } from './clock';
import { demoUsers } from './demoUsers';
import type { Mail } from './mail';
import { stateFile } from './stateFile';
import type { User } from './users';

/** Counts up when old state files can't be read any more: the server then begins anew. */
const version = 1;

/** Everything that outlives a restart. */
export interface State {
  version: number;
  users: Record<string, User>;
  /** Sent mails with the codes and links in them; nothing really leaves the house. */
  outbox: Mail[];
  /** What the app only reports: feedback, statistics, network reports … */
  records: Report[];
  lastId: number;
  /** Signs upload addresses. */
  secret: string;
}

export interface Report {
  kind: string;
  time: number;
  user: string | null;
  content: unknown;
}

/** An account of an outside sign-in service, as its window hands it out (see outside/). */
export interface SocialAccount {
  engine: 'google_plus' | 'apple_id';
  user_id: string;
  email: string | null;
  full_name: string | null;
}

export interface World {
  state: State;
  clock: Clock;
  /** Files that belong to the state: uploads, and pictures with uploads in them. */
  dataDir: string;
  /** Keeps the state at once. Every POST, PATCH, PUT and DELETE does it before it answers. */
  save: () => void;
  /** Say it after every other change of the state. */
  changed: () => void;
  flush: () => void;
  /** A number that no other record has. */
  newId: () => number;
  report: (kind: string, content: unknown, user?: User) => void;
  /** Tokens that the outside sign-in windows gave out, good for authorize/social. */
  socialTokens: Map<string, SocialAccount>;
  /** What the app told its analytics and crash services. */
  events: unknown[];
  /** Remote configuration as tests set it: the name of a variant, or a full text. */
  remoteConfig: Record<string, string>;
  /** The next scripted outcome of this kind, if a test queued one: `world.next('weather')`. */
  next: <T = unknown>(kind: string) => T | undefined;
  queues: Record<string, unknown[]>;
  reset: (seed: 'default' | 'empty') => void;
  /** Says something to whoever runs the server. */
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

import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { test as base, expect, type Page } from '@playwright/test';

export { expect };

export type Request = {
  n: number;
  time: number;
  /** The id of the user whose token came along. */
  user: string | null;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status: number;
};
/** What happens to a staged request: a reply of the test's own, a delay, no reply, or a closed connection. */
type Fate = {
  delay?: number;
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  pass?: true;
  hang?: true;
  drop?: true;
};

/** Controls the local backend in a test: stages faults, and reads what the app has sent. */
export class Backend {
  constructor(
    readonly url: string,
    /** Stops and starts the backend. It keeps all that it had saved. */
    readonly restart: () => Promise<void>,
  ) {}

  async switch<Answer>(method: string, path: string, body?: unknown): Promise<Answer> {
    const reply = await fetch(`${this.url}/__test/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    if (!reply.ok) throw new Error(`${method} ${path}: ${reply.status} ${await reply.text()}`);
    return (await reply.json()) as Answer;
  }

  /**
   * Stages the next fitting request: `await backend.stage('PATCH profiles/me', { status: 500 })`. `times: 0` means all
   * of them; `user` is an id.
   */
  stage(
    request: string,
    then: Fate,
    { times = 1, skip = 0, user }: { times?: number; skip?: number; user?: string } = {},
  ) {
    const [method, path] = request.split(' ');
    return this.switch('POST', 'rules', [{ method, path, times, skip, user, then }]);
  }
  /** Removes all staged faults. */
  heal = () => this.switch('DELETE', 'rules');
  /** Stages the next results of an analysis, a quiz …: one for each request. */
  next = (kind: string, answers: unknown[]) => this.switch('POST', 'next', { kind, answers });
  /** All fitting requests so far, oldest first: `await backend.log('POST crm/tasks')`. */
  log(request = ''): Promise<Request[]> {
    const [method, path] = request.split(' ');
    return this.switch('GET', `log?${new URLSearchParams({ method: method ?? '', path: path ?? '' })}`);
  }
  /** Waits until there are `count` fitting requests. */
  async wait(request: string, count = 1): Promise<Request[]> {
    await expect.poll(async () => (await this.log(request)).length).toBeGreaterThanOrEqual(count);
    return this.log(request);
  }
  events = () => this.switch<{ service: string; kind: string; name: string; params: unknown }[]>('GET', 'events');
  /** Sets remote configuration: `{ style_course_2: 'a' }`. */
  config = (values: Record<string, string | null>) => this.switch('PUT', 'config', values);
  reset = (seed: 'default' | 'empty' = 'default') => this.switch('POST', 'reset', { seed });
}

/** To run beside another test run: JOURNEY_PORT=8250 WEB_ROOT=dist-mine npx playwright test. */
const firstPort = Number(process.env.JOURNEY_PORT ?? 8150);
const webRoot = process.env.WEB_ROOT ?? 'dist-test';

async function start(port: number, data: string): Promise<{ server: ChildProcess; url: string }> {
  const url = `http://localhost:${port}`;
  const server = spawn(process.execPath, ['--import', 'tsx', 'backend/index.ts'], {
    cwd: path.resolve(__dirname, '..'),
    env: {
      PICTURE_SCALE: '0.3',
      ...process.env,
      ...{ PORT: String(port), DATA_DIR: data, WEB_ROOT: webRoot, TEST_SWITCHES: '1' },
    },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  for (let tries = 0; ; tries++) {
    const answers = await fetch(`${url}/api/health`).then(
      (reply) => reply.ok,
      () => false,
    );
    await new Promise((resume) => setTimeout(resume, 50));
    // if the port is taken, our server has ended, and it is another one that answers
    if (server.exitCode !== null || tries > 200) throw new Error(`The backend on ${url} did not start`);
    if (answers) return { server, url };
  }
}

/** Each worker has a backend of its own, which is reset before each test. `app.open()` opens the app on it. */
export const test = base.extend<
  {
    /** Whether the app fetches the code of all later pages while it is idle: 280 files that few journeys need. */
    fetchesAhead: boolean;
    backend: Backend;
    app: { page: Page; open: (address?: string) => Promise<void> };
  },
  { running: Pick<Backend, 'url' | 'restart'> }
>({
  running: [
    // eslint-disable-next-line no-empty-pattern -- Playwright reads the names from here
    async ({}, provide, worker) => {
      const data = mkdtempSync(path.join(tmpdir(), 'orvelle-'));
      const run = () => start(firstPort + worker.parallelIndex, data);
      let { server, url } = await run();
      const stop = async () => {
        server.kill();
        await once(server, 'exit'); // it saves its state before it ends
      };
      const restart = async () => {
        await stop();
        ({ server } = await run());
      };
      await provide({ url, restart });
      await stop();
      rmSync(data, { recursive: true, force: true });
    },
    { scope: 'worker' },
  ],
  backend: [
    async ({ running }, provide) => {
      const backend = new Backend(running.url, running.restart);
      await backend.reset();
      await provide(backend);
    },
    { auto: true }, // also for tests that don't use `backend`: the test before may have changed any user
  ],
  baseURL: async ({ running }, provide) => provide(running.url),
  fetchesAhead: [false, { option: true }],
  page: async ({ page, fetchesAhead }, provide) => {
    if (!fetchesAhead)
      await page.addInitScript(() => Object.defineProperty(globalThis, 'fetchRestOfCode', { set() {} }));
    // the app asks users who like it for a rating: the question would cover what a journey does next
    await page.addInitScript(() => localStorage.setItem('AskRate.alreadyShowed', 'true'));
    await provide(page);
  },
  app: async ({ page, backend }, provide) => {
    const open = async (address = '/') => void (await page.goto(backend.url + address));
    await provide({ page, open });
  },
});

import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createServer } from './server';
import { createWorld } from './world';

/** Starts a backend with data of its own, called without a port: `const { call } = startBackend()`. */
export function startBackend(dataDir = mkdtempSync(join(tmpdir(), 'backend-'))) {
  const world = createWorld(dataDir);
  const app = createServer(world, { testSwitches: true });

  /** `await call('PATCH profiles/me', { height: 170 }, token)`. A path that begins with "/" is used as it is. */
  async function call(request: string, body?: unknown, token?: string, headers?: Record<string, string>) {
    const [method, path] = request.split(' ');
    const isRaw = body === undefined || body instanceof Uint8Array || body instanceof FormData;
    const reply = await app.request(path.startsWith('/') || path.startsWith('http') ? path : `/api/${path}`, {
      method,
      body: (isRaw ? body : JSON.stringify(body)) as BodyInit,
      headers: { ...headers, ...(token && { 'X-Pell-Auth-Token': token }) },
    });
    const text = await reply.text();
    const isJson = reply.headers.get('Content-Type')?.startsWith('application/json');
    // `any`, as tests check what they expect
    return { status: reply.status, headers: reply.headers, body: (isJson ? JSON.parse(text) : text) as any };
  }

  /** Signs in to a demo account. */
  const signIn = async (email: string) =>
    (await call('POST authorize/auth', { engine: 'email', credentials: { email, password: 'password1' } })).body;

  /** Makes an anonymous account, as the app does at its first start. */
  const beGuest = async (gender = 'FEMALE') =>
    (await call('POST authorize/register', { engine: 'ephemeral', credentials: {}, profile: { gender } })).body;

  return { world, app, dataDir, call, signIn, beGuest };
}

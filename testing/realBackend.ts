import { setCredentials } from '@/api/credentials';
import { startBackend } from '../backend/testClient';

/** What happens to a request: it never arrives, only its reply gets lost, or the reply has this status. */
export type Fate = 'lost' | 'answer lost' | number;

/** Connects the app with the local backend, without a port. For tests that need more than single replies. */
export function realBackend() {
  const { world, app, call } = startBackend();
  /** `fates`: what happens to the next POSTs. `posts`: the times of those so far. */
  const line = { fates: [] as Fate[], posts: [] as number[] };

  global.fetch = async (address, init) => {
    const fate = init?.method === 'POST' && !String(address).includes('/outside/') ? next() : undefined;
    if (typeof fate === 'number') return new Response('{}', { status: fate });
    if (fate === 'lost') throw new TypeError('Network request failed');
    const reply = await app.request(
      new URL(String(address)).pathname + new URL(String(address)).search,
      init as RequestInit,
    );
    if (fate) throw new TypeError('Network request failed');
    return reply;
  };
  function next() {
    line.posts.push(Date.now());
    return line.fates.shift();
  }

  return {
    world,
    call,
    line,
    async reset() {
      await call('POST /__test/reset', {});
      world.clock.setWaits(0);
      Object.assign(line, { fates: [], posts: [] });
    },
    /** Signs the app in to a demo account, and returns the token. */
    async signIn(name: string): Promise<string> {
      const { access_token, user_id } = (await call('POST /__test/login', { email: `${name}@example.com` })).body;
      setCredentials({ accessToken: access_token, userId: user_id });
      return access_token;
    },
  };
}

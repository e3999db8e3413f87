import { setCredentials } from '@/api/credentials';
import { startBackend } from '../backend/testClient';

/** What becomes of a request: it never arrives, only its answer gets lost, or this status comes back. */
export type Fate = 'lost' | 'answer lost' | number;

/** Puts the local backend in the place of the network, without a port, for what only a true conversation shows. */
export function realBackend() {
  const { world, app, call } = startBackend();
  /** The fates of the next POSTs, and when those so far went out. */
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
    /** Makes the app that of a demo account, and answers its token. */
    async signIn(name: string): Promise<string> {
      const { access_token, user_id } = (await call('POST /__test/login', { email: `${name}@example.com` })).body;
      setCredentials({ accessToken: access_token, userId: user_id });
      return access_token;
    },
  };
}

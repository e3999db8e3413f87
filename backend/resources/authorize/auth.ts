import { bringGuest, findByEmail, findByEphemeralToken } from '../../accounts';
import { readJson } from '../../general/body';
import { notFound } from '../../general/errors';
import { redeem } from '../../mail';
import { isPassword } from '../../password';
import type { Resource } from '../../resource';
import type { User } from '../../users';
import type { World } from '../../world';
import { credentialsMissing, type SignInBody, signIn, signInBody, unknownEngine, wrongCredentials } from './signIn';

type Credentials = SignInBody['credentials'];

function byEmail(world: World, { email, password, ephemeral_token }: Credentials) {
  if (!email || !password) throw credentialsMissing();
  const user = findByEmail(world, email);
  if (!user?.password || !isPassword(password, user.password)) throw wrongCredentials();
  bringGuest(world, ephemeral_token, user);
  return user;
}

const engines: Record<string, (world: World, credentials: Credentials) => User | undefined> = {
  email: byEmail,
  ephemeral: (world, { ephemeral_token }) => findByEphemeralToken(world, ephemeral_token),
  login_code: (world, { login_code }) => redeem(world, 'login', login_code),
};

/** Signs in to an account that exists. */
export const auth: Resource = (app, world) => {
  app.post('/api/authorize/auth', async (c) => {
    const body = await readJson(c, signInBody);
    const find = engines[body.engine ?? ''];
    if (!find) throw unknownEngine();
    const user = find(world, body.credentials ?? {});
    if (!user) throw wrongCredentials();
    return c.json(signIn(user, body));
  });

  app.post('/api/authorize/one_time_url', async (c) => {
    const { token } = await readJson(c);
    const user = redeem(world, 'login', token);
    if (!user) throw notFound('This link has been used');
    return c.json(signIn(user));
  });
};

import { randomBytes } from 'node:crypto';
import people from '../content/people.json';
import type { Resource } from '../resource';
import type { SocialAccount, World } from '../world';

/** The people with an account at Google or Apple: some are customers already, others come for the first time. */
const owners = [...people.accounts.map(({ profile }) => profile), ...people.strangers];

function accountsAt(engine: SocialAccount['engine']) {
  const field = engine === 'google_plus' ? 'google_plus_id' : 'apple_id';
  return owners.flatMap((owner): SocialAccount[] => {
    const id = (owner as { google_plus_id?: string; apple_id?: string })[field];
    return id ? [{ engine, user_id: id, email: owner.email, full_name: owner.full_name ?? null }] : [];
  });
}

/** A token that our own sign-in accepts as proof of that account. */
function issue({ socialTokens }: World, account: SocialAccount) {
  const token = randomBytes(24).toString('base64url');
  socialTokens.set(token, account);
  return token;
}

/** A JSON Web Token with these claims. It has no real signature, as the app doesn't check it. */
const webToken = (claims: object) =>
  [{ alg: 'none', typ: 'JWT' }, claims, {}]
    .map((part) => Buffer.from(JSON.stringify(part)).toString('base64url'))
    .join('.');

/** The sign-in windows of Google and Apple: the accounts from which the user chooses one. */
export const socialSignIn: Resource = (app, world) => {
  const google = () =>
    accountsAt('google_plus').map((account) => ({
      user_id: account.user_id,
      idToken: issue(world, account),
      email: account.email,
    }));
  app.get('/outside/social/google', (c) => c.json(google()));
  /** The mailbox import signs in at Google too. */
  app.get('/outside/social/mail', (c) => c.json(google()));
  app.get('/outside/social/apple', (c) =>
    c.json(
      accountsAt('apple_id').map((account) => ({
        user: account.user_id,
        authorizationCode: issue(world, account),
        identityToken: webToken({ sub: account.user_id, email: account.email }),
        email: account.email,
      })),
    ),
  );
};

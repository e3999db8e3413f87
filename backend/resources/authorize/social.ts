import { addUser, bringGuest, findByEmail, findGuest, findUser } from '../../accounts';
import { readJson } from '../../general/body';
import { ApiError, errorCodes } from '../../general/errors';
import { sendMail } from '../../mail';
import type { Resource } from '../../resource';
import type { SocialAccount, World } from '../../world';
import { signIn, signInBody } from './signIn';

const idFields = { google_plus: 'google_plus_id', apple_id: 'apple_id' } as const;

/** The account for a Google or Apple account: the linked one, the one with its e-mail, the guest's, or a new one. */
function accountFor(world: World, { engine, user_id, email, full_name }: SocialAccount, ephemeralToken: unknown) {
  const field = idFields[engine];
  const known =
    findUser(world, ({ profile }) => profile[field] === user_id) ?? (email ? findByEmail(world, email) : undefined);
  if (known) bringGuest(world, ephemeralToken, known);

  const user = known ?? findGuest(world, ephemeralToken) ?? addUser(world, {});
  user.profile[field] = user_id;
  user.profile.full_name ??= full_name;
  if (email && !user.profile.email) Object.assign(user.profile, { email, is_email_confirmed: true });
  return user;
}

export const social: Resource = (app, world) => {
  app.post('/api/authorize/social', async (c) => {
    const { credentials = {}, ...body } = await readJson(c, signInBody);
    const account = world.socialTokens.get(credentials.access_token ?? '');
    if (!account || account.engine !== body.engine || account.user_id !== credentials.user_id)
      throw new ApiError(401, errorCodes.wrongCredentials, 'This account could not be confirmed. Please try again.');

    const user = accountFor(world, account, credentials.ephemeral_token);
    if (body.origin !== 'android_web') return c.json(signIn(user, body));
    sendMail(world, user, 'login');
    return c.json({ ...signIn(user, body), sent_email_for_web: true });
  });
};

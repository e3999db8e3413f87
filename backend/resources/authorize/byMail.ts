import { findByEmail } from '../../accounts';
import { readJson } from '../../general/body';
import { ApiError, badRequest, errorCodes } from '../../general/errors';
import { redeem, sendMail } from '../../mail';
import { hashPassword } from '../../password';
import type { Resource } from '../../resource';
import { credentialsMissing, signInBody } from './signIn';

/** What the sign-in screens ask about an e-mail address, and what the links in mails do. */
export const byMail: Resource = (app, world) => {
  const userWith = (email: unknown) => {
    const user = typeof email === 'string' ? findByEmail(world, email) : undefined;
    if (!user) throw new ApiError(404, errorCodes.userNotFound, 'User not found');
    return user;
  };

  app.post('/api/authorize/client_id_by_email', async (c) => {
    const { profile, password } = userWith((await readJson(c)).email);
    return c.json({
      can_login_with_password: password !== null,
      has_apple_id: profile.apple_id !== null,
      has_google_id: profile.google_plus_id !== null,
    });
  });

  app.post('/api/authorize/auth_email_only', async (c) => {
    const user = userWith((await readJson(c)).email);
    if (user.password) return c.json({ status: 'has_password' });
    sendMail(world, user, 'login');
    return c.json({ status: 'login_link_sent' });
  });

  app.post('/api/authorize/restore', async (c) => {
    const { credentials } = await readJson(c, signInBody);
    if (!credentials?.email?.trim()) throw credentialsMissing();
    sendMail(world, userWith(credentials.email), 'restore');
    return c.json({});
  });

  app.patch('/api/authorize/restore', async (c) => {
    const { credentials } = await readJson(c, signInBody);
    if (!credentials?.password) throw credentialsMissing();
    const user = redeem(world, 'restore', credentials.restore_code);
    if (!user) throw badRequest('This link has been used');
    user.password = hashPassword(credentials.password);
    return c.json({});
  });

  app.post('/api/authorize/confirm', async (c) => {
    const user = redeem(world, 'confirm', (await readJson(c)).confirmation_code);
    if (!user) throw badRequest('This link has been used');
    user.profile.is_email_confirmed = true;
    return c.json({});
  });
};

import { removeUser } from '../../accounts';
import { readJson } from '../../general/body';
import { ApiError, errorCodes } from '../../general/errors';
import { hashPassword, isPassword } from '../../password';
import { figureTypes } from '../../reference/handbooks';
import type { Resource } from '../../resource';
import type { User } from '../../users';
import { removeUploads } from '../uploads';
import { accountOf } from './account';
import { changeProfile } from './change';

interface PasswordChange {
  password_old: string;
  password: string;
}

function changePassword(user: User, { password_old, password }: Partial<PasswordChange>) {
  if (!password_old || !password)
    throw new ApiError(400, errorCodes.credentialsMissing, 'The current and the new password are needed');
  // the app knows by these exact words that it isn't a rejected token, which would sign the user out
  if (!user.password || !isPassword(password_old, user.password))
    throw new ApiError(400, errorCodes.wrongCredentials, 'Invalid old password value');
  user.password = hashPassword(password);
}

export const profiles: Resource = (app, world) => {
  app.get('/api/profiles/me', (c) => c.json(accountOf(c.var.user)));

  app.patch('/api/profiles/me', async (c) => {
    const { user } = c.var;
    const change = await readJson(c, { password_old: '', password: '' });
    if ('password' in change || 'password_old' in change) changePassword(user, change);
    changeProfile(user.profile, change);
    const { figure_type_id } = user.profile;
    if (
      'figure_type_id' in change &&
      figure_type_id &&
      !figureTypes.some((type) => type.figure_type_id === figure_type_id)
    )
      world.tell(`User ${user.profile.user_id} has a figure type that nobody knows: ${figure_type_id}`);
    return c.json(accountOf(user));
  });

  // only an empty body means success to the app
  app.delete('/api/profiles/me', async (c) => {
    await removeUploads(world, c.var.user);
    removeUser(world, c.var.user);
    return c.body('');
  });

  app.post('/api/profiles/me/fcm_tokens', async (c) => {
    const { fcm_token } = await readJson(c, { fcm_token: '' });
    const { fcmTokens } = c.var.user;
    if (fcm_token && !fcmTokens.includes(fcm_token)) fcmTokens.push(fcm_token);
    return c.json({});
  });

  app.get('/api/profiles/me/guide_state', (c) => {
    const { user } = c.var;
    const { settings } = accountOf(user);
    return c.json(Object.fromEntries(Object.entries(settings).filter(([name]) => name.startsWith('guide_'))));
  });
};

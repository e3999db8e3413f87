import { addUser, bringGuest, findByEmail, findGuest } from '../../accounts';
import { readJson } from '../../general/body';
import { ApiError, errorCodes } from '../../general/errors';
import { sendMail } from '../../mail';
import { hashPassword, isPassword } from '../../password';
import type { Resource } from '../../resource';
import type { Profile } from '../../users';
import type { World } from '../../world';
import { credentialsMissing, type SignInBody, signIn, signInBody, unknownEngine } from './signIn';

const emailForm = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

function knownOf({ gender, locale, nick_name }: Partial<SignInBody['profile']> = {}): Partial<Profile> {
  return {
    ...((gender === 'MALE' || gender === 'FEMALE') && { gender }),
    ...(locale && { locale }),
    ...(nick_name && { nick_name }),
  };
}

function registerByEmail(world: World, { credentials = {}, profile }: Partial<SignInBody>) {
  const { email = '', password, ephemeral_token } = credentials;
  if (!email.trim() || !password) throw credentialsMissing();
  if (!emailForm.test(email.trim())) throw new ApiError(400, errorCodes.emailIncorrect, 'The e-mail looks incorrect');

  // to have the confirmation mail sent again, the app repeats the registration
  const known = findByEmail(world, email);
  if (known && !(known.password && isPassword(password, known.password)))
    throw new ApiError(409, errorCodes.addressTaken, 'This e-mail is taken');

  const user = known ?? findGuest(world, ephemeral_token) ?? addUser(world, {});
  if (known) bringGuest(world, ephemeral_token, known);
  else {
    Object.assign(user.profile, knownOf(profile), { email: email.trim() });
    user.password = hashPassword(password);
  }
  if (!user.profile.is_email_confirmed) sendMail(world, user, 'confirm');
  return user;
}

export const register: Resource = (app, world) => {
  app.post('/api/authorize/register', async (c) => {
    const body = await readJson(c, signInBody);
    if (body.engine === 'ephemeral') return c.json(signIn(addUser(world, knownOf(body.profile)), body));
    if (body.engine !== 'email') throw unknownEngine();

    const user = registerByEmail(world, body);
    if (body.origin !== 'android_web') return c.json(signIn(user, body));
    sendMail(world, user, 'login');
    return c.json({ ...signIn(user, body), sent_email_for_web: true });
  });
};

import { readForm } from '../../general/body';
import { badRequest, notFound } from '../../general/errors';
import { keepPhoto, photoPicture, typeOf } from '../../photos';
import type { Resource } from '../../resource';
import { newUpload } from '../uploads';

export const avatar: Resource = (app, world) => {
  app.get('/api/profiles/me/avatar', (c) => {
    const { user } = c.var;
    if (!user.profile.avatar) throw notFound('No avatar yet');
    return c.json(user.profile.avatar);
  });

  app.post('/api/profiles/me/avatar', async (c) => {
    const { picture } = await readForm(c);
    if (typeof picture !== 'object' || !typeOf(picture)) throw badRequest('This file is not a photo');
    const { user } = c.var;
    const address = newUpload(user, 'avatar', 'jpg');
    await keepPhoto(world, address, picture);
    user.profile.avatar = await photoPicture(world, address);
    return c.json(user.profile.avatar);
  });
};

import { readForm } from '../../general/body';
import { badRequest, notFound } from '../../general/errors';
import { keepPhoto, newAddress, photoPicture, typeOf } from '../../photos';
import type { Resource } from '../../resource';

export const avatar: Resource = (app, world) => {
  app.get('/api/profiles/me/avatar', (c) => {
    const { user } = c.var;
    if (!user.profile.avatar) throw notFound('No avatar yet');
    return c.json(user.profile.avatar);
  });

  app.post('/api/profiles/me/avatar', async (c) => {
    const { picture } = await readForm(c);
    if (typeof picture !== 'object' || !typeOf(picture)) throw badRequest('This file is not a photo');
    const address = newAddress('avatar', 'jpg');
    await keepPhoto(world, address, picture);
    const { user } = c.var;
    user.profile.avatar = await photoPicture(world, address);
    return c.json(user.profile.avatar);
  });
};

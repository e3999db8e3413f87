import { badRequest, notFound } from '../general/errors';
import { keepPhoto, loadSharp, newAddress, readPhoto, removePhoto, signatureOf, typeOf } from '../photos';
import type { Resource } from '../resource';
import { type User, userPart } from '../users';
import type { World } from '../world';

const addressesOf = userPart<string[]>('uploads', {
  start: () => [],
  takeIn: (own, guest) => own.push(...guest),
});

/** Returns an address for a new photo of this user. The photo is deleted with the account. */
export function newUpload(user: User, folder: string, extension: string) {
  const address = newAddress(folder, extension);
  addressesOf(user).push(address);
  return address;
}

export const removeUploads = (world: World, user: User) =>
  Promise.all(addressesOf(user).map((address) => removePhoto(world, address)));

const folders = [
  ...['face_magic', 'color_analysis_face', 'body_analysis_3d_look', 'wardrobe_v2', 'outfit_photo'],
  ...['ai_stylist', 'ai_stylist_clothes', 'webview', 'style_course', 'one_to_many'],
];
const extension = /^(jpe?g|png|webp|hei[cf])$/i;

/** The app first asks for an address, then sends the bytes there in a request without a token. */
export const uploads: Resource = (app, world) => {
  app.get('/api/file_upload_url/:folder/:extension', (c) => {
    const { folder, extension: ending } = c.req.param();
    if (!folders.includes(folder) || !extension.test(ending)) throw badRequest('No place for such files');
    const url = newUpload(c.var.user, folder, ending.toLowerCase());
    world.changed();
    return c.json({ url, presigned_url: `${url}?signature=${signatureOf(world, url)}` });
  });

  // errors are plain text, as the app shows them as they are
  app.put('/storage/uploads/*', async (c) => {
    const status = world.next<number>('upload') ?? 200;
    if (status !== 200) return c.text('The storage is out of order', status as 500);
    if (c.req.query('signature') !== signatureOf(world, c.req.path)) return c.text('This address is not yours', 403);
    const bytes = Buffer.from(await c.req.arrayBuffer());
    if (!typeOf(bytes)) return c.text('This file is not a photo', 400);
    await keepPhoto(world, c.req.path, bytes);
    return c.body(null);
  });

  app.get('/storage/uploads/*', async (c) => {
    const bytes = await readPhoto(world, c.req.path);
    if (!bytes) throw notFound('No such photo');
    const send = (photo: Buffer<ArrayBufferLike>, type = typeOf(photo)) =>
      c.body(new Uint8Array(photo), 200, {
        'Content-Type': type ?? 'application/octet-stream',
        'Cache-Control': 'public, max-age=31536000, immutable',
      });
    const width = Number(c.req.query('width'));
    if (!(width > 0)) return send(bytes);
    const sharp = await loadSharp();
    const resized = sharp(bytes).autoOrient().resize({ width, withoutEnlargement: true });
    return send(await resized.toBuffer().catch(() => bytes));
  });
};

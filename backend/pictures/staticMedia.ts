import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { notFound } from '../general/errors';
import type { Resource } from '../resource';
import { drawnFiles } from './drawnFiles';
import { embedPhotos } from './embedPhotos';
import { type Size, widths } from './pictures';

const mediaFolder = join(__dirname, '../media');
const films = new Set(readdirSync(mediaFolder, { recursive: true, encoding: 'utf8' }));

const isSize = (word?: string): word is Size => word !== undefined && word in widths;

/** The drawing for an address below "/static/", and the wanted width. The drawing code loads with the first one. */
async function asked(name: string) {
  const [{ drawingOf }, { staticPicture }] = await Promise.all([import('./drawings'), import('./staticPictures')]);
  const [, size, picture] = /^drawn\/(\w+)\/(.+)$/.exec(name) ?? [];
  const [svg, width] = isSize(size) ? [drawingOf(picture), widths[size]] : [staticPicture(name)?.(), widths.large];
  return { svg, width: Math.round(width * scale) };
}

/** Browser tests look at no details, and painting is most of a new machine's work for them. */
const scale = Number(process.env.PICTURE_SCALE ?? 1);

/** Drawings without users' photos: all backends on this machine share them. */
const drawn = drawnFiles(join(__dirname, '../../node_modules/.cache/drawn'));
/** The same by their addresses. To find a painted file, its picture has to be drawn: that takes longer than reading it. */
const known = new Map<string, Buffer>();

/** Films, also in parts, as players ask for ranges; and pictures, drawn when they are first asked for. */
export const staticMedia: Resource = (app, world) => {
  const withPhotos = drawnFiles(join(world.dataDir, 'drawn'));

  async function paint(name: string, type: 'png' | 'jpeg') {
    const { svg, width } = await asked(name);
    if (!svg) throw notFound('No such picture');
    const whole = await embedPhotos(world, svg);
    if (whole !== svg) return withPhotos(whole, width, type);
    const bytes = await drawn(svg, width, type);
    known.set(name, bytes);
    return bytes;
  }

  app.get('/static/*', async (c, next) => {
    const name = decodeURIComponent(c.req.path.slice('/static/'.length));
    if (films.has(name)) return serveStatic({ path: join(mediaFolder, name) })(c, next);

    const type = name.endsWith('.png') ? 'png' : 'jpeg';
    const bytes = known.get(name) ?? (await paint(name, type));
    return c.body(new Uint8Array(bytes), 200, {
      'Content-Type': `image/${type}`,
      'Cache-Control': 'public, max-age=3600',
    });
  });
};

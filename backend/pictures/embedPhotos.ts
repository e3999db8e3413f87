import { loadSharp, readPhoto, typeOf } from '../photos';
import type { World } from '../world';

const photoWidth = 600;

/** Replaces the addresses of users' photos in a drawing by the photos. One that is gone leaves an empty place. */
export async function embedPhotos(world: World, svg: string): Promise<string> {
  const addresses = new Set(Array.from(svg.matchAll(/ href="(\/[^"]+)"/g), ([, address]) => address));
  let whole = svg;
  for (const address of addresses) {
    const photo = await readPhoto(world, address);
    const sharp = await loadSharp();
    // garments that were cut out have a transparent background: only PNG keeps it
    const type = photo && typeOf(photo) === 'image/png' ? 'png' : 'jpeg';
    const size = { width: photoWidth, height: 2 * photoWidth, fit: 'inside', withoutEnlargement: true } as const;
    const small = photo && (await sharp(photo).autoOrient().resize(size).toFormat(type).toBuffer());
    whole = whole.replaceAll(
      `href="${address}"`,
      small ? `href="data:image/${type};base64,${small.toString('base64')}"` : '',
    );
  }
  return whole;
}

import { loadSharp, readPhoto, typeOf } from '../photos';
import type { World } from '../world';

const photoWidth = 600;

/** Puts the users' photos into a drawing that only names their addresses. One that is gone leaves its place empty. */
export async function embedPhotos(world: World, svg: string): Promise<string> {
  const addresses = new Set(Array.from(svg.matchAll(/ href="(\/[^"]+)"/g), ([, address]) => address));
  let whole = svg;
  for (const address of addresses) {
    const photo = await readPhoto(world, address);
    const sharp = await loadSharp();
    // cut-out garments stay see-through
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

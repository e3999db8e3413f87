import { loadSharp, readPhoto } from '../photos';
import type { World } from '../world';

const photoWidth = 600;

/** Puts the users' photos into a drawing that only names their addresses. One that is gone leaves its place empty. */
export async function embedPhotos(world: World, svg: string): Promise<string> {
  const addresses = new Set(Array.from(svg.matchAll(/ href="(\/[^"]+)"/g), ([, address]) => address));
  let whole = svg;
  for (const address of addresses) {
    const photo = await readPhoto(world, address);
    const sharp = await loadSharp();
    const small = photo && (await sharp(photo).autoOrient().resize({ width: photoWidth }).jpeg().toBuffer());
    whole = whole.replaceAll(
      `href="${address}"`,
      small ? `href="data:image/jpeg;base64,${small.toString('base64')}"` : '',
    );
  }
  return whole;
}

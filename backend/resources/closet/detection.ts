import type { Garment } from '../../content/catalog';
import { readJson } from '../../general/body';
import { errorCodes } from '../../general/errors';
import { addGarment } from '../../items/closet';
import { garmentsAt, placed } from '../../items/photo/find';
import { shopItemFor } from '../../items/shopItem';
import { userItemOf } from '../../items/shot';
import { similarTo } from '../../items/similar';
import { localeOf, titlesIn } from '../../reference/translate';
import type { Resource } from '../../resource';

const detectionMs = 1000;
const similarOnes = 2;
const nothingFound = 'We couldn’t find any clothes in this photo. Please try another one.';

/** What a test wants to be found, or how recognition is to fail. */
type Staged = Garment[] | { status: 400 | 500; message?: string };

/** Finds all garments in a photo and stores them. Those that the user doesn't choose later are deleted (keep.ts). */
export const detection: Resource = (app, world) => {
  app.post('/api/user_clothing_items/one_to_many', async (c) => {
    const { user } = c.var;
    const asked = await readJson(c, {
      photo_url: '',
      creation_flow: '',
      app_screen: '',
      item_origin: '',
      find_similar: true,
    });
    const { photo_url = '', creation_flow, app_screen, item_origin = app_screen, find_similar } = asked;
    const ready = world.clock.after(detectionMs);
    const refuse = (message: string, status: 400 | 500 = 400) =>
      c.json({ error_code: errorCodes.general, error_message: message, error_details: { message } }, status);

    const staged = world.next<Staged>('detection');
    if (staged && !Array.isArray(staged)) return refuse(staged.message ?? '', staged.status);
    const found =
      staged?.map((garment) => placed(user, garment)) ?? (await garmentsAt(world, user, photo_url).catch(() => []));
    await world.clock.until(ready);
    if (!found.length) return refuse(titlesIn(localeOf(c))(nothingFound));

    const items = found.map((known) => {
      const garment = addGarment(world, user, { ...known, isKept: false, flow: creation_flow, info: { item_origin } });
      const similar = find_similar && similarTo(garment, similarOnes).map((item) => shopItemFor(user, item));
      const { additional_info, ...item } = userItemOf(garment);
      return { ...item, additional_info: { ...additional_info, ...(similar && { similar_clothing_items: similar }) } };
    });
    return c.json({ thumbnail: photo_url, items });
  });
};

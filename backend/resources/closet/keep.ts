import { catalogItem } from '../../content/catalog';
import { readJson } from '../../general/body';
import { closetOf, garmentOf } from '../../items/closet';
import type { Resource } from '../../resource';
import { checkIn } from './challenge';
import { endImport } from './mailImport';

const choice = { selected: [0], unselected: [0], selected_clothing_item_ids: [0], email_parse_task_id: 0 };

/** The user has chosen among the found garments: some go into the wardrobe, the others are deleted. */
export const keep: Resource = (app, world) => {
  app.post('/api/user_clothing_items/set_likes', async (c) => {
    const { user } = c.var;
    const { selected = [], unselected = [], ...rest } = await readJson(c, choice);
    const { selected_clothing_item_ids: itemIds = [], email_parse_task_id } = rest;
    const garments = closetOf(user);
    const isOutfit = garments.some(
      ({ image_id, flow }) => flow === 'outfit_photo' && [...selected, ...unselected].includes(image_id),
    );

    for (const garment of garments) if (selected.includes(garment.image_id)) garment.isKept = true;
    const stays = ({ image_id, isKept }: (typeof garments)[number]) => isKept || !unselected.includes(image_id);
    garments.splice(0, garments.length, ...garments.filter(stays));
    const items = itemIds.map(catalogItem).filter((item) => item !== undefined);
    for (const item of items) garmentOf(world, user, item, true);

    if (isOutfit && selected.length + items.length) checkIn(world, user);
    if (email_parse_task_id) endImport(user, email_parse_task_id);
    return c.json({});
  });
};

import { catalogItem, type Garment } from '../../content/catalog';
import { closetOf } from '../../items/closet';
import { startBackend } from '../../testClient';
import { looksOf } from '../looks/look';

const { world, call } = startBackend();

const nameOf = ({ cut, color }: Garment) => `${color} ${cut.split('/')[0]}`;

/** For tests: what the stylist says to the last of these texts, and what she shows, also in outfits. */
export const talkAs =
  (name: string) =>
  async (...texts: string[]) => {
    await call('POST /__test/reset', {});
    world.clock.setWaits(0);
    const { access_token: token } = (await call('POST /__test/login', { email: `${name}@example.com` })).body;
    let messages: any[] = [];
    for (const text of texts)
      ({ messages } = (await call('POST ai_chat/messages', { message_type: 0, text }, token)).body);
    const answer = messages.slice(0, -1).reverse();
    const entities = answer.map(({ requested_entities = {} }) => requested_entities);
    const items = entities
      .flatMap(({ clothing_items = [], looks = [] }) => [
        ...clothing_items,
        ...looks.flatMap((look: any) => look.items.flatMap(({ clothing_item = [] }: any) => clothing_item)),
      ])
      .map(({ clothing_item_id }) => catalogItem(clothing_item_id)!);
    const users = Object.values(world.state.users);
    const garments = users.flatMap(closetOf);
    const looks = entities
      .flatMap(({ looks = [] }) => looks)
      .map(({ look_id }: any) => users.flatMap(looksOf).find((look) => look.look_id === look_id)!);
    return {
      text: answer[0].text,
      said: answer.map(({ text }): string => text),
      /** For each outfit, what it consists of. */
      outfits: looks.map(({ items }) =>
        items.map(({ cut, imageId }) => `${imageId ? 'own' : 'new'} ${cut.split('/')[0]}`),
      ),
      /** The same, with the colors: "own camel coat". */
      worn: looks.map(({ items }) => items.map((item) => `${item.imageId ? 'own' : 'new'} ${nameOf(item)}`)),
      items: items.map(nameOf),
      prices: items.map(({ price }) => price),
      own: entities
        .flatMap(({ user_clothing_items = [] }) => user_clothing_items)
        .map(({ image_id }: any) => nameOf(garments.find((garment) => garment.image_id === image_id)!)),
    };
  };

export const talk = talkAs('ann');

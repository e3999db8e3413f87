import type { Context } from 'hono';
import { queryNumbers } from '../../general/lists';
import type { Env } from '../../resource';
import type { World } from '../../world';
import { likesOf } from '../likes';
import { type Look, looksOf, stateOf } from './look';
import { personalLooks } from './personal';
import { looksAround } from './requested';
import { wardrobeLooks } from './wardrobeLooks';

type Call = Context<Env>;

/** The looks of one filter. Looks that are only made on demand are made now. */
async function looksOfFilter(world: World, c: Call, filter: string): Promise<Look[]> {
  const { user } = c.var;
  const ofOrigin = (looks: Look[]) => looks.filter(({ origin }) => origin === filter);
  switch (filter) {
    case 'all':
    case 'occasion':
      return personalLooks(world, user);
    case 'color_type':
    case 'style':
    case 'style_color_type':
      return ofOrigin(personalLooks(world, user));
    case 'get_inspired': {
      const [clothing_item_id, user_clothing_item_id] = ['clothing_item_id', 'image_id'].map(
        (name) => Number(c.req.query(name)) || undefined,
      );
      return clothing_item_id || user_clothing_item_id
        ? looksAround(world, user, { clothing_item_id, user_clothing_item_id })
        : looksOf(user).filter(({ kind }) => kind === 'asked');
    }
    case 'wardrobe':
    case 'wardrobe_v2':
    case 'get_inspired_wardrobe':
      return wardrobeLooks(world, user, 'wardrobe');
    case 'wardrobe_only':
      return wardrobeLooks(world, user, 'wardrobe_only');
    default:
      return ofOrigin(looksOf(user));
  }
}

/** The newest few of each occasion. */
function fewOfEach(looks: Look[], count: number) {
  const counts: Record<number, number> = {};
  return looks.filter(({ look_style_id: id }) => (counts[id] = (counts[id] ?? 0) + 1) <= count);
}

/** All looks that a call's query asks for, newest first. */
export async function listLooks(world: World, c: Call): Promise<Look[]> {
  const { user } = c.var;
  // the app asks by id to follow looks that are being made, and to find disliked ones again
  const ids = [...queryNumbers(c, 'look_id'), ...queryNumbers(c, 'look_ids')];
  if (ids.length) return looksOf(user).filter(({ look_id }) => ids.includes(look_id));

  const { is_liked, look_filter = 'all', state, mode, successful_only, looks_per_look_style } = c.req.query();
  const looks = await looksOfFilter(world, c, look_filter);
  const styles = queryNumbers(c, 'look_style_ids');
  const wantedState = successful_only === 'true' ? 'SUCCESS' : state;
  const found = (is_liked === 'true' ? looksOf(user) : looks).filter(
    (look) =>
      !look.isDisliked &&
      (is_liked !== 'true' || likesOf(user).looks.includes(look.look_id)) &&
      (!styles.length || styles.includes(look.look_style_id)) &&
      (!wantedState || stateOf(look, world) === wantedState) &&
      (!mode || look.mode === mode),
  );
  return looks_per_look_style ? fewOfEach(found, Number(looks_per_look_style)) : found;
}

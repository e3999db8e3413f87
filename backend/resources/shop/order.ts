import { type CatalogItem, catalogItem, colorValue } from '../../content/catalog';
import { seasonality, seasonOn } from '../../content/seasons';
import { closetOf } from '../../items/closet';
import { colorDistance, scoreOf } from '../../items/score';
import { type Model, unlikeness } from '../../items/similar';
import type { User } from '../../users';
import { likesOf } from '../likes';

/** Returns a parameter of the query by its name; "" if it is missing. */
export type Query = (name: string) => string;

/** The thing for which "more like this" is asked: a shop's item, or a garment of the user's. */
export function modelOf(user: User, query: Query): Model | undefined {
  const item = catalogItem(Number(query('similar_item_id')));
  if (item) return { ...item, subcategoryId: item.subcategory.clothing_subcategory_id, shopItemId: item.id };
  return closetOf(user).find(({ image_id }) => image_id === Number(query('similar_image_id')));
}

/** How different a color, "RRGGBB", is from one that the shops name. */
export const distanceTo = (color: string, name: string) => colorDistance(colorValue(name), color.toUpperCase());

/** Mixes the order, as neighbors in the catalog look alike. An id always gets the same place. */
const shuffled = (id: number) => (id * 2654435761) % 2 ** 32;

/**
 * Returns a function that gives an item's place in the list, smallest first. Sorted by what the query asks for, else by
 * how well an item suits the user; with the style formula switched off new items come first, for everybody the same.
 * What isn't worn in this season comes last.
 */
export function placeIn(user: User, query: Query, now: number): (item: CatalogItem) => number {
  const color = query('color_target');
  if (color) return (item) => distanceTo(color, item.color);

  const model = modelOf(user, query);
  if (model) return (item) => unlikeness(model, item);

  const liked = likesOf(user).clothingItems;
  if (query('is_liked') === 'true') return ({ id }) => -liked.indexOf(id);

  const season = user.profile.filters.season ?? seasonOn(now);
  const isOff = query('use_style_formula') === 'false';
  const worthOf = (item: CatalogItem) => (isOff ? Number(item.isNew) : scoreOf(item, user.profile).score);
  return (item) => {
    const seasonal = seasonality(item, season);
    return shuffled(item.id) / 2 ** 32 - worthOf(item) - (seasonal < 0 ? -1000 : seasonal);
  };
}

import { type CatalogItem, catalogItem, colorValue } from '../../content/catalog';
import { closetOf } from '../../items/closet';
import { colorDistance, scoreOf } from '../../items/score';
import { type Model, unlikeness } from '../../items/similar';
import type { User } from '../../users';
import { likesOf } from '../likes';

/** A value of the query by its name; empty without one. */
export type Query = (name: string) => string;

/** The thing that "more like this" is about: an item of a shop, or a garment of the user's own. */
export function modelOf(user: User, query: Query): Model | undefined {
  const item = catalogItem(Number(query('similar_item_id')));
  if (item) return { ...item, subcategoryId: item.subcategory.clothing_subcategory_id, shopItemId: item.id };
  return closetOf(user).find(({ image_id }) => image_id === Number(query('similar_image_id')));
}

/** From a color, "RRGGBB", to one of the range, by its name. */
export const distanceTo = (color: string, name: string) => colorDistance(colorValue(name), color.toUpperCase());

/** Puts neighbors of the range far apart, always in the same way. */
const shuffled = (id: number) => (id * 2654435761) % 2 ** 32;

/** Numbers by which a list is sorted, the smallest first: what it asks about, else what suits the user best. */
export function placeIn(user: User, query: Query): (item: CatalogItem) => number {
  const color = query('color_target');
  if (color) return (item) => distanceTo(color, item.color);

  const model = modelOf(user, query);
  if (model) return (item) => unlikeness(model, item);

  const liked = likesOf(user).clothingItems;
  if (query('is_liked') === 'true') return ({ id }) => -liked.indexOf(id);

  return (item) => shuffled(item.id) / 2 ** 32 - scoreOf(item, user.profile).score;
}

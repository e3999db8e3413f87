import { type CatalogItem, catalogItems, colorValue, type Garment } from '../content/catalog';
import { colorDistance } from './score';

/** The garment that similar ones are wanted for. */
export interface Model extends Garment {
  subcategoryId: number;
  /** The id of the shop's item that it is, or was made from. */
  shopItemId?: number;
}

const anotherCut = 0.2;

/** How little an item resembles the model: 0 for the same cut in the same color. */
export const unlikeness = (model: Garment, item: CatalogItem) =>
  colorDistance(colorValue(model.color), colorValue(item.color)) + (item.cut === model.cut ? 0 : anotherCut);

export const isSameKind = ({ subcategoryId, shopItemId }: Model, { id, subcategory }: CatalogItem) =>
  subcategory.clothing_subcategory_id === subcategoryId && id !== shopItemId;

/** The items of the shops that look most like the model. */
export const similarTo = (model: Model, count: number) =>
  catalogItems
    .filter((item) => isSameKind(model, item))
    .sort((a, b) => unlikeness(model, a) - unlikeness(model, b))
    .slice(0, count);

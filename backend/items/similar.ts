import { type CatalogItem, catalogItems, colorValue, type Garment } from '../content/catalog';
import { colorDistance } from './score';

/** The thing that others are to resemble. */
export interface Model extends Garment {
  subcategoryId: number;
  /** The item of a shop that it is. */
  shopItemId?: number;
}

const anotherCut = 0.2;

/** 0 for the same cut in the same color. */
export const unlikeness = (model: Garment, item: CatalogItem) =>
  colorDistance(colorValue(model.color), colorValue(item.color)) + (item.cut === model.cut ? 0 : anotherCut);

export const isSameKind = ({ subcategoryId, shopItemId }: Model, { id, subcategory }: CatalogItem) =>
  subcategory.clothing_subcategory_id === subcategoryId && id !== shopItemId;

/** What the shops have that looks most like it. */
export const similarTo = (model: Model, count: number) =>
  catalogItems
    .filter((item) => isSameKind(model, item))
    .sort((a, b) => unlikeness(model, a) - unlikeness(model, b))
    .slice(0, count);

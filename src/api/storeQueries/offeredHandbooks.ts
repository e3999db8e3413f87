import type { QueryEntities } from '@/state/queryState';
import type { ArcheType, ClothingCategory, ClothingSubcategory, Partner } from '../handbooks';
import { query } from './query';

const handbook = <Body>(path: string, entities: (body: Body) => QueryEntities) =>
  query<Body>('GET', `handbooks/${path}`, { entities });

/** Requests for reference data that the app reads in another way: see HandbooksProvider. */
export const offeredHandbooks = {
  /** These three are created when the module loads. They are the same for every user, so they have no token. */
  handbookClothingCategories: handbook<ClothingCategory[]>('clothing_categories?with_visibility=true', (all) => ({
    clothingCategories: all.filter(isVisible),
  })),
  handbookClothingSubcategories: handbook<ClothingSubcategory[]>(
    'clothing_subcategories?with_visibility=true',
    (all) => ({ clothingSubcategories: byCategory(all.filter(isVisible)) }),
  ),
  handbookPartners: handbook<Partner[]>('partners?with_visibility=true', (all) => ({
    partners: Object.fromEntries(all.map((partner) => [partner.partner_id, partner])),
  })),

  archetypes: () => handbook<ArcheType[]>('archetypes', (archeTypes) => ({ archeTypes })),

  /** How much each service adds to the completeness of the profile. */
  handbookAccuracy: () => ({
    ...handbook<QueryEntities['accuracy']>('accuracy', (accuracy) => ({ accuracy })),
    force: true,
  }),
};

const isVisible = ({ is_visible }: { is_visible: boolean }) => is_visible;

function byCategory(all: ClothingSubcategory[]) {
  const groups: NonNullable<QueryEntities['clothingSubcategories']> = {};
  for (const subcategory of all) {
    (groups[subcategory.clothing_category_id] ??= { subcategories: [] }).subcategories.push(subcategory);
  }
  return groups;
}

import type { QueryEntities } from '@/state/query';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import type { ArcheType, ClothingCategory, ClothingSubcategory, Partner } from './handbooks';
import { query } from './query';
import type { Look } from './records';
import type { ColortypeTask } from './tasksAPI';

const newLook = { is_public: true, is_draft: false, generate: true };
const generate = (body: object) => query<Look[]>('POST', 'profiles/me/looks/', { body });
const handbook = <Body>(path: string, entities: (body: Body) => QueryEntities) =>
  query<Body>('GET', `handbooks/${path}`, { entities });

export const contentQueries = {
  /** The newest colour analysis; the store keeps no other task. */
  tasksList: () =>
    query<{ items: ColortypeTask[] }>('GET', 'crm/tasks?sorting=time_created{desc}', {
      force: true,
      entities: ({ items }) => ({ tasks: newestAnalysis(items) }),
    }),

  likeClothing(clothing_item_id: number, like = true) {
    if (like) KivAnalytics.addToFavorites('clothing', '');
    return query(like ? 'POST' : 'DELETE', `clothing_items/${clothing_item_id}/likes`);
  },

  generateLook: (from: { clothingItemId?: number; userClothingItemId?: number; generationMode?: string }) =>
    generate({
      ...newLook,
      mode: from.generationMode || 'CLOTHING_ITEM',
      clothing_item_id: from.clothingItemId,
      user_clothing_item_id: from.userClothingItemId,
    }),

  generateLookFromColors: (colors: string[]) =>
    generate({ ...newLook, mode: 'FREE_COLORS', colors: colors.map((color) => color.replace('#', '')) }),

  /** These three are made when the app loads: they are the same for every user, so they carry no token. */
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

/** The newest colour analysis by its id, with the number of all; the list comes newest first. */
function newestAnalysis(tasks: ColortypeTask[]) {
  const analyses = tasks.filter(({ task_type }) => task_type === 'CLASSIFY_COLOR_TYPE');
  const [newest] = analyses;
  return newest ? { [newest.task_id]: { ...newest, total_services: analyses.length } } : {};
}

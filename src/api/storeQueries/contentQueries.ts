import type { QueryEntities } from '../storeQueries';
import type { ArcheType, ClothingCategory, ClothingSubcategory, Partner } from '../handbooks';
import { query } from './query';
import type { ColortypeTask } from '../tasksAPI';

const handbook = <Body>(path: string, entities: (body: Body) => QueryEntities) =>
  query<Body>('GET', `handbooks/${path}`, { entities });

export const contentQueries = {
  /** The newest colour analysis; the store keeps no other task. */
  tasksList: () =>
    query<{ items: ColortypeTask[] }>('GET', 'crm/tasks?sorting=time_created{desc}', {
      force: true,
      entities: ({ items }) => ({ tasks: newestAnalysis(items) }),
    }),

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

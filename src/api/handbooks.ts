import { inShape } from '@/general/inShape';
import type { FigureProblem } from './records';

type Gender = 'FEMALE' | 'MALE';
type Resource = { uri: string };
/** Records by name, separately for women and men. */
type ByGender<Entry> = { female: Record<string, Entry>; male: Record<string, Entry> };

export type ArcheType = { archetype_id: number; gender: Gender; code: string; title: string; resource_name: string };
export type ColorType = {
  color_type_id: number;
  title: string;
  /** Colors are six hexadecimal digits without "#". */
  brief_color_palette?: string[];
  color_palette?: string[];
};
export type FigureType = { figure_type_id: number; gender: Gender; title: string; resource_name: string };
export type ClothingCategory = {
  clothing_category_id: number;
  gender: Gender;
  title: string;
  resource_name: string;
  ordering: number;
  is_visible: boolean;
  look_gen_available: boolean;
  cosmetic_visible?: boolean;
  /** "COSMETIC" for cosmetics. */
  subcategory_type?: string;
};
export type ClothingSubcategory = {
  clothing_subcategory_id: number;
  clothing_category_id: number;
  name: string;
  title: string;
  title_singular: string;
  gender: Gender;
  ordering: number;
  is_visible: boolean;
  cosmetic_visible?: boolean;
  subcategory_type?: string;
};
export type MLCategoryGroup = {
  ml_category_group_id: number;
  ml_category_group_type_id: number;
  title: string;
  title_singular: string;
  ordering: number;
  is_visible: boolean;
  disabled: boolean;
};
export type MLCategoryGroupType = { ml_category_group_type_id: number; title: string };
export type Partner = {
  partner_id: number;
  title: string;
  display_name: string;
  is_visible?: boolean;
  static_resource?: Resource[];
};
export type WidgetStore = {
  store_id: number;
  /** The shop's key. */
  name: string;
  title: string;
  link: string;
  displayed_link: string;
  icon_url: string;
};
export type AgeGroup = {
  age_group_id: number;
  title: string;
  display_name: string;
  average_age: number;
  is_visible: boolean;
};
export type PriceTierGroup = { price_tier_group_id: number; title: string };
export type LookStyle = {
  look_style_id: number;
  name: string;
  title: string;
  title_alt: string;
  ordering: number;
  gender: Gender;
};
export type StaticResources = {
  clothing_categories: ByGender<{ icons: Resource[] }>;
  clothing_subcategories: ByGender<{ icons: Resource[] }>;
  color_types: ByGender<{ color_type_id: number; icons: Resource[] }>;
  archetypes: ByGender<{ archetype_id: number; icons: Resource[] }>;
  /** By the style type's `resource_name`, then by number. */
  archetype_illustrations: ByGender<Record<string, { icons: Resource[] }>>;
};

/** The reference data in the form that screens need. */
export type Handbooks = {
  archeTypes: ArcheType[];
  colorTypes: ColorType[];
  clothingCategories: ClothingCategory[];
  clothingSubcategories: ClothingSubcategory[];
  /** Display names by machine-learning category. */
  MLCategoriesV2: Record<Gender, Record<string, string>>;
  MLCategoryGroups: MLCategoryGroup[];
  MLCategoryGroupTypes: MLCategoryGroupType[];
  partners: Partner[];
  staticResources: StaticResources;
  figureTypes: FigureType[];
  ageGroupsFull: AgeGroup[];
  figureProblems: FigureProblem[];
  priceTierGroups: PriceTierGroup[];
  lookStyles: LookStyle[];
};

const forBoth = () => ({ female: {}, male: {} });

export const staticResourcesInitialValue: StaticResources = {
  clothing_categories: forBoth(),
  clothing_subcategories: forBoth(),
  color_types: forBoth(),
  archetypes: forBoth(),
  archetype_illustrations: forBoth(),
};

/** For each handbook: its name in the backend's reply, and the value to use if it is missing there. */
const members: { [Name in keyof Handbooks]: [member: string, initial: Handbooks[Name]] } = {
  archeTypes: ['archetypes', []],
  colorTypes: ['color_types', []],
  clothingCategories: ['clothing_categories', []],
  clothingSubcategories: ['clothing_subcategories', []],
  MLCategoriesV2: ['localized_ml_categories_v2', { FEMALE: {}, MALE: {} }],
  MLCategoryGroups: ['ml_category_groups', []],
  MLCategoryGroupTypes: ['ml_category_group_types', []],
  partners: ['partners', []],
  staticResources: ['static_resources', staticResourcesInitialValue],
  figureTypes: ['figure_types', []],
  ageGroupsFull: ['age_groups', []],
  figureProblems: ['figure_problems', []],
  priceTierGroups: ['price_tier_groups', []],
  lookStyles: ['look_style', []],
};

/** Reads the reply of "v2/handbooks". Without a reply, every list is empty. */
export function readHandbooks(body: Record<string, unknown> | null | undefined): Handbooks {
  const fields = Object.entries(members).map(([name, [member, initial]]) => {
    const book: unknown = inShape(body?.[member], initial);
    return [name, Array.isArray(book) ? book.map((entry) => inShape(entry, { title: '' })) : book];
  });
  const handbooks = Object.fromEntries(fields) as Handbooks;
  return { ...handbooks, staticResources: withIcons(handbooks.staticResources) };
}

/** Gives every entry a list of icons, even if it is empty. */
function withIcons({ archetype_illustrations: numbered, ...named }: StaticResources) {
  const each = (read: (entry: unknown) => unknown) => (entries: unknown) =>
    Object.fromEntries(Object.entries(Object(entries)).map(([name, entry]) => [name, read(entry)]));
  const read = each(each(each((entry) => inShape(entry, { icons: [] as Resource[] }))));
  return { ...read(named), archetype_illustrations: read(numbered) } as StaticResources;
}

/** Whether a reply holds any reference data at all. If not, the stored copy is better. */
export const isHandbooks = (body: unknown): body is Record<string, unknown> =>
  Object.values(members).some(([member]) => Array.isArray(Object(body)[member]));

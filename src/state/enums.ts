/**
 * Words that many features share, most of them the backend's own. Requests carry the values; some of them differ from
 * their names. Each table is a type as well: `gender: Gender` takes `Gender.MALE` or the plain text.
 */
type ValueOf<Table> = Table[keyof Table];

/** Which looks a list asks for. */
export const LooksFilters = {
  ALL: 'all',
  COLOR_TYPE: 'color_type',
  STYLE: 'style',
  STYLE_COLOR_TYPE: 'style_color_type',
  GET_INSPIRED: 'get_inspired',
  GET_INSPIRED_WARDROBE: 'get_inspired_wardrobe',
  OCCASION: 'occasion',
  WARDROBE: 'wardrobe',
  WARDROBE_ONLY: 'wardrobe_only',
  WARDROBE_V2: 'wardrobe_v2',
  WARDROBE_CATALOG_V2: 'wardrobe_catalog_v2',
} as const;
export type LooksFilters = ValueOf<typeof LooksFilters>;

/** How the backend makes a look. */
export const LooksModes = {
  CLOTHING_ITEM: 'CLOTHING_ITEM',
  PHOTO_ITEM: 'PHOTO_ITEM',
  PHOTO_COLORS: 'PHOTO_COLORS',
  ARCHETYPE_COLOR: 'ARCHETYPE_COLOR',
  FREE_COLORS: 'FREE_COLORS',
} as const;
export type LooksModes = ValueOf<typeof LooksModes>;

/** Where a look came from. */
export const LookOrigin = {
  color_type: 'color_type',
  style: 'style',
  style_color_type: 'style_color_type',
  style_type: 'style_type',
  shape: 'shape',
  fabric: 'fabric',
  get_inspired: 'get_inspired',
  wardrobe: 'wardrobe',
  wardrobeCatalogV2: 'wardrobe_catalog_v2',
} as const;
export type LookOrigin = ValueOf<typeof LookOrigin>;

/** The onboarding quizzes that the backend defines. */
export const QuizNames = {
  onboarding_v1_1: 'onboarding_v1_1',
  onboarding_v1_2: 'onboarding_v1_2',
  onboarding_v1_3: 'onboarding_v1_3',
  onboarding_v1_4: 'onboarding_v1_4',
  onboarding_v1_5: 'onboarding_v1_5',
  onboarding_v1_6: 'onboarding_v1_6',
  onboarding_v1_7: 'onboarding_v1_7',
  onboarding_v1_8: 'onboarding_v1_8',
  onboarding_v1_9: 'onboarding_v1_9',
  onboarding_v1_10: 'onboarding_v1_10',
  onboarding_v1_11: 'onboarding_v1_11',
  onboarding_v1_12: 'onboarding_v1_12',
  onboarding_v1_13: 'onboarding_v1_13',
  onboarding_v1_14: 'onboarding_v1_14',
  onboarding_v1_15: 'onboarding_v1_15',
} as const;
export type QuizNames = ValueOf<typeof QuizNames>;

/** The quiz behind the style formula. */
export const styleFormulaQuizName = 'style_quiz_v2_3';

/** Kinds of slide of a quiz: each has its own answer control. */
export const QuizQuestionTypes = {
  multi_select: 'multi_select',
  single_select: 'single_select',
  text: 'text',
  userActivation: 'user_activation',
  custom: 'custom',
  rate: 'rate',
  single_select_grid: 'single_select_grid',
} as const;
export type QuizQuestionTypes = ValueOf<typeof QuizQuestionTypes>;

export const Gender = {
  MALE: 'MALE',
  FEMALE: 'FEMALE',
} as const;
export type Gender = ValueOf<typeof Gender>;

export const Role = {
  CLIENT: 'CLIENT',
} as const;
export type Role = ValueOf<typeof Role>;

/** Locales of an account. */
export const Language = {
  EN: 'en-US',
  RU: 'ru',
} as const;
export type Language = ValueOf<typeof Language>;

/** Fields of the account's `filters`. */
export const IProfileFiltersEnum = {
  price_tier_group_id: 'price_tier_group_id',
  plus_size: 'plus_size',
  age_group_id: 'age_group_id',
  look_style_ids: 'look_style_ids',
  excluded_subcategory_ids: 'excluded_subcategory_ids',
  season: 'season',
} as const;
export type IProfileFiltersEnum = ValueOf<typeof IProfileFiltersEnum>;

/** Values of the account's filter `season`; null = all seasons. */
export const Seasons = {
  winter: 'winter',
  summer: 'summer',
} as const;
export type Seasons = ValueOf<typeof Seasons>;

/** Kinds of catalog list, sent as `app_screen`. */
export const CatalogType = {
  guidedCamera: 'guidedCamera',
  basic: 'basic',
  basicV2: 'basicV2',
  default: 'default',
  miniCatalogColorType: 'miniCatalogColorType',
  miniCatalogArcheType: 'miniCatalogArcheType',
  colortypeService: 'colortypeService',
  archetypeService: 'archetypeService',
  figureTypeService: 'figureTypeService',
  personalStyleMyShop: 'personalStyleMyShop',
  personalStyleMyOutfitsColorInspiration: 'personalStyleMyOutfitsColorInspiration',
  willItSuitMe: 'willItSuitMe',
  getInspired: 'getInspired',
  minCatalogFigureProblem: 'minCatalogFigureProblem',
  favorites: 'favorites',
  similarItem: 'similarItem',
  wardrobeItem: 'wardrobeItem',
  cosmeticsByColortype: 'cosmeticsByColortype',
  dezovUrHorizontal: 'suits_me',
  lookItemReplace: 'lookItemReplace',
  basicHorizontal: 'basicHorizontal',
  linkingCatalog: 'linkingCatalog',
  addToWardrobe: 'addToWardrobe',
  betterChoice: 'betterChoice',
  search: 'search',
  trendyLooks: 'trendyLooks',
} as const;
export type CatalogType = ValueOf<typeof CatalogType>;

/** The two categories that the app adds to those of the server. */
export const CatalogDataType = {
  newIn: 'newIn',
  sales: 'sales',
} as const;
export type CatalogDataType = ValueOf<typeof CatalogDataType>;

/** The catalog's color schemes. */
export const ColorFilters = {
  MONOCHROME: 'monochrome',
  QUARTET: 'quartet',
  TRIADE: 'triade',
  COMPLIMENTARY: 'complimentary',
  TRIPLET: 'triplet',
  QUAD: 'quad',
  THREESOME: 'threesome',
} as const;
export type ColorFilters = ValueOf<typeof ColorFilters>;

/** Names of the five figure types in the reference data, in the order of the question about the body type. */
export const ResourceNameFigureTypes = {
  hourglass: 'hourglass',
  triangle: 'triangle',
  inverted_triangle: 'inverted triangle',
  rectangle: 'rectangle',
  round: 'round',
} as const;
export type ResourceNameFigureTypes = ValueOf<typeof ResourceNameFigureTypes>;

export const WeightMeasurementSystem = {
  kg: 'kg',
  lb: 'lb',
} as const;
export type WeightMeasurementSystem = ValueOf<typeof WeightMeasurementSystem>;

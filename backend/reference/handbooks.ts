import catalog from '../content/catalog.json';
import { colorTypes } from '../content/colorTypes';
import figureProblems from '../content/figure-problems.json';
import shops from '../content/shops.json';
import { styleTypes } from '../content/styleTypes';
import { pictureAddress } from '../pictures/pictures';
import { colorTypeName, styleTypeName } from '../pictures/pictureTable';
import type { Profile } from '../users';
import { wholePalette } from './colors';
import { partners } from './partners';
import { titlesIn, translate } from './translate';

/** The reference data that the app keeps on the phone. The ids of types are fixed, as the app has texts for them. */

export type Gender = Profile['gender'];

const icons = (...names: string[]) => names.map((name) => ({ uri: pictureAddress(name) }));

export const widgetStores = shops.widget_stores.map((store) => ({
  ...store,
  icon_url: pictureAddress(store.icon_url),
}));

export const brands = shops.brands.map(({ brand_id, title, is_visible }) => ({ brand_id, title, is_visible }));

export const figureTypes = [
  { title: 'Triangle', resource_name: 'triangle', women: 1, men: 5 },
  { title: 'Rectangle', resource_name: 'rectangle', women: 2, men: 6 },
  { title: 'Inverted triangle', resource_name: 'inverted triangle', women: 3, men: 7 },
  { title: 'Hourglass', resource_name: 'hourglass', women: 4, men: 9 },
  { title: 'Round', resource_name: 'round', women: 8, men: 10 },
].flatMap(({ title, resource_name, women, men }) => [
  { figure_type_id: women, gender: 'FEMALE', title, resource_name },
  { figure_type_id: men, gender: 'MALE', title, resource_name },
]);

const archetype = (archetype_id: number, gender: Gender, { code, title, key }: (typeof styleTypes)[number]) => ({
  archetype_id,
  gender,
  code,
  title,
  resource_name: key,
});
export const archetypes = [
  ...styleTypes.map((type) => archetype(type.women, 'FEMALE', type)),
  ...styleTypes.flatMap((type) => (type.men ? [archetype(type.men, 'MALE', type)] : [])),
];

/** Oldest first, as the app reverses the list. */
export const ageGroups = (
  [
    [5, '65+', 70],
    [4, '45-64', 55],
    [3, '35-44', 40],
    [2, '25-34', 30],
    [1, '18-24', 21],
  ] as const
).map(([age_group_id, title, average_age]) => ({
  age_group_id,
  title,
  display_name: title,
  average_age,
  is_visible: true,
}));

export const priceTierGroups = [
  'Fast fashion',
  'Fast fashion and designer brands',
  'Premium brands',
  'Luxury labels',
].map((title, i) => ({ price_tier_group_id: i + 1, title }));

const womensGarments = ['Skirts', 'Dresses', 'Makeup'];

/** The groups into which a closet is sorted. */
const garmentGroups = (gender: Gender) =>
  gender === 'FEMALE'
    ? catalog.ml_category_groups
    : catalog.ml_category_groups
        .filter(({ title }) => !womensGarments.includes(title))
        .map((group) =>
          group.title === 'Blouses and shirts' ? { ...group, title: 'Shirts', title_singular: 'Shirt' } : group,
        );

/** The titles of the machine-learning categories. They have the names and singular titles of subcategories. */
const mlCategories = (gender: Gender, locale?: string) =>
  Object.fromEntries(
    catalog.clothing_subcategories
      .filter((subcategory) => subcategory.gender === gender)
      .map(({ name, title_singular }) => [name, titlesIn(locale)(title_singular)]),
  );

/** Pictures of the types. The app reads the "female" half for every user, so for a man that half shows men. */
function staticResources(caller: Gender) {
  const halves = <T>(half: (pictures: Gender, ids: Gender) => T) => ({
    female: half(caller, 'FEMALE'),
    male: half('MALE', 'MALE'),
  });
  return {
    color_types: halves((pictures) =>
      Object.fromEntries(
        colorTypes.map(({ id, title }) => [
          title.toLowerCase(),
          { color_type_id: id, icons: icons(colorTypeName(id, pictures)) },
        ]),
      ),
    ),
    archetypes: halves((pictures, ids) =>
      Object.fromEntries(
        archetypes
          .filter(({ gender }) => gender === ids)
          .map(({ archetype_id, resource_name: key }) => [
            key,
            { archetype_id, icons: icons(styleTypeName(key, pictures, 1)) },
          ]),
      ),
    ),
    archetype_illustrations: halves((pictures) =>
      Object.fromEntries(
        styleTypes.map(({ key }) => [
          key,
          Object.fromEntries([1, 2, 3].map((n) => [n, { icons: icons(styleTypeName(key, pictures, n)) }])),
        ]),
      ),
    ),
    clothing_categories: halves(() => ({})),
    clothing_subcategories: halves(() => ({})),
  };
}

const palettes = colorTypes.map(({ id, title, palette }) => ({
  color_type_id: id,
  title,
  brief_color_palette: palette,
  color_palette: wholePalette(palette),
}));

export const handbooks = (gender: Gender, locale?: string) => ({
  archetypes: translate(archetypes, locale),
  color_types: translate(palettes, locale),
  figure_types: translate(figureTypes, locale),
  clothing_categories: translate(catalog.clothing_categories, locale),
  clothing_subcategories: translate(catalog.clothing_subcategories, locale),
  ml_category_groups: translate(garmentGroups(gender), locale),
  ml_category_group_types: translate(catalog.ml_category_group_types, locale),
  localized_ml_categories_v2: { FEMALE: mlCategories('FEMALE', locale), MALE: mlCategories('MALE', locale) },
  partners,
  age_groups: ageGroups,
  price_tier_groups: translate(priceTierGroups, locale),
  look_style: translate(catalog.look_styles, locale),
  figure_problems: translate(figureProblems.figure_problems, locale),
  static_resources: staticResources(gender),
});

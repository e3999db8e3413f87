import type { Context } from 'hono';
import { type CatalogItem, catalogItems } from '../../content/catalog';
import catalog from '../../content/catalog.json';
import figureProblems from '../../content/figure-problems.json';
import { queryList } from '../../general/lists';
import { scoreOf, speakFor } from '../../items/score';
import { hitsOf, wordsOf } from '../../items/search';
import { matchesInWardrobe } from '../../items/shopItem';
import { isSameKind } from '../../items/similar';
import { fitsWishes } from '../../items/wishes';
import type { StyleElement } from '../../records';
import { ageGroups, archetypes } from '../../reference/handbooks';
import { localeOf } from '../../reference/translate';
import type { Env } from '../../resource';
import type { User } from '../../users';
import { likesOf } from '../likes';
import { distanceTo, modelOf, type Query } from './order';

type Test = (item: CatalogItem) => boolean;
/** Makes a test for items from a filter in the query. `value` is the first of its `values`. */
type Filter = (asked: { value: string; values: string[]; user: User; query: Query; locale?: string }) => Test;

const all: Test = () => true;

const oneOf =
  (idOf: (item: CatalogItem) => number): Filter =>
  ({ values }) =>
  (item) =>
    values.includes(String(idOf(item)));

const isMakeup: Test = ({ subcategory }) => subcategory.clothing_category_id === 9;

/** Only "true" filters; "false" lets everything through. */
const only =
  (test: Test): Filter =>
  ({ value }) =>
    value === 'true' ? test : all;

/** Whether one element of an item suits the style type in the query. */
const suits =
  (element: StyleElement): Filter =>
  ({ value }) =>
  (item) =>
    scoreOf(item, { color_type_id: null, archetype_id: Number(value) }).details[element] === true;

const suitsTypes: Filter = ({ query }) => {
  const types = { color_type_id: Number(query('color_type_id')), archetype_id: Number(query('archetype_id')) };
  return (item) => speakFor(scoreOf(item, types));
};

/** The parts of the style formula that the user has switched on; undefined (= all) if none is. */
const switchedOn = ({ sf_color, sf_shape, sf_print, sf_fabric }: User['profile']) => {
  const switches = { color: sf_color, shape: sf_shape, print: sf_print, fabric: sf_fabric };
  const on = (Object.keys(switches) as StyleElement[]).filter((element) => switches[element]);
  return on.length ? on : undefined;
};

/** Items with a cut that is shown in the pictures of the articles with this id. */
const inArticles =
  (id: 'figure_problem_id' | 'figure_problem_solution_id'): Filter =>
  ({ values }) => {
    const drawings: Record<string, unknown> = figureProblems.pictures;
    const shown = figureProblems.figure_problem_solutions
      .filter((article) => values.includes(String(article[id])))
      .flatMap(({ images }) => images.map(({ picture }) => JSON.stringify(drawings[picture])))
      .join();
    const cuts = Object.keys(catalog.cuts).filter((cut) => {
      const [kind, variant] = cut.split('/');
      return new RegExp(`"${kind}",\\{?"variant":"${variant}"`).test(shown);
    });
    return ({ cut }) => cuts.includes(cut);
  };

const sameKind: Filter = ({ user, query }) => {
  const model = modelOf(user, query);
  return (item) => model !== undefined && isSameKind(model, item);
};

/** How many of the shops' colors count as the color that is asked for. */
const nearColors = 8;
const colorsSold = [...new Set(catalogItems.map(({ color }) => color))];

const filters: Record<string, Filter> = {
  app_screen: ({ value }) => (value === 'cosmeticsByColortype' ? isMakeup : all),
  gender:
    ({ value }) =>
    (item) =>
      item.gender === value,
  clothing_category_id: oneOf(({ subcategory }) => subcategory.clothing_category_id),
  clothing_subcategory_ids: oneOf(({ subcategory }) => subcategory.clothing_subcategory_id),
  ml_category:
    ({ value }) =>
    (item) =>
      item.subcategory.name === value,
  partner_ids: oneOf(({ partner }) => partner.partner_id),
  brand_ids: oneOf(({ brand }) => brand.brand_id),
  price_tiers: oneOf(({ priceTier }) => priceTier),
  search_text: ({ value, locale }) => {
    const words = wordsOf(value);
    return (item) => hitsOf(item, words, locale) === words.length;
  },

  is_sale: only(({ oldPrice }) => oldPrice !== undefined),
  is_new: only(({ isNew }) => isNew),
  is_in_trend: only(({ isInTrend }) => isInTrend),
  sport: only(({ sport }) => sport),
  plus_size: only(({ plusSize }) => plusSize),
  look_gen_available: only(({ lookGenAvailable }) => lookGenAvailable),
  age: ({ value }) => {
    const group = ageGroups.find(({ average_age }) => average_age === Number(value));
    return group ? ({ partner }) => partner.serves.age_group_ids.includes(group.age_group_id) : all;
  },

  is_liked: ({ value, user }) => {
    const liked = new Set(likesOf(user).clothingItems);
    return ({ id }) => liked.has(id) === (value === 'true');
  },
  use_style_formula: ({ value, user }) => {
    const counted = switchedOn(user.profile);
    return value === 'true' ? (item) => speakFor(scoreOf(item, user.profile), counted) : all;
  },
  wardrobe_match: ({ value, user }) => (value === 'true' ? (item) => matchesInWardrobe(user, item) > 0 : all),

  archetype_id: suitsTypes,
  color_type_id: suitsTypes,
  cutout_from_at: suits('shape'),
  fabric_from_at: suits('fabric'),
  print_from_at: (asked) => (item) => item.pattern !== undefined && suits('print')(asked)(item),
  compatible_archetype_codes: ({ values }) => {
    const ids = archetypes.filter(({ code }) => values.includes(code)).map(({ archetype_id }) => archetype_id);
    return (item) => ids.some((id) => scoreOf(item, { color_type_id: null, archetype_id: id }).details.shape);
  },
  figure_problem_ids: inArticles('figure_problem_id'),
  figure_problem_solution_id: inArticles('figure_problem_solution_id'),

  color_target: ({ value }) => {
    const byDistance = [...colorsSold].sort((a, b) => distanceTo(value, a) - distanceTo(value, b));
    const near = byDistance.slice(0, nearColors);
    return ({ color }) => near.includes(color);
  },
  similar_item_id: sameKind,
  similar_image_id: sameKind,
};

/** Returns the test by which items get into the list that the query asks for. */
export function testFor(c: Context<Env>): Test {
  const { user } = c.var;
  const query: Query = (name) => c.req.query(name) ?? '';
  const tests = Object.entries(filters).flatMap(([name, filter]): Test[] => {
    // commas separate ids, but belong to the words of a search
    const values = name === 'search_text' ? [query(name).trim()].filter(Boolean) : queryList(c, name);
    return values.length ? [filter({ value: values[0], values, user, query, locale: localeOf(c) })] : [];
  });
  // liked items are listed even if they no longer pass the user's filters
  if (query('is_liked') !== 'true') tests.push((item) => fitsWishes(item, user.profile.filters));
  return (item) => tests.every((test) => test(item));
}

import catalog from './catalog.json';
import shops from './shops.json';

/**
 * The range of all shops: some 250 items with ids from 1001 on, in the order of the subcategories, then most of them
 * again in more colors. catalog.json lists the items and their texts; further colors, brand, shop and price follow
 * fixed rules, so they are the same at every start.
 */
export interface CatalogItem extends Garment {
  id: number;
  gender: 'FEMALE' | 'MALE';
  title: string;
  description: string;
  subcategory: (typeof catalog.clothing_subcategories)[number];
  mlCategoryGroupId: number;
  /** Where it is worn in an outfit. Undefined for make-up. */
  role?: Role;
  sport: boolean;
  brand: (typeof shops.brands)[number];
  partner: (typeof shops.partners)[number];
  /** 0 to 3. */
  priceTier: number;
  /** In dollars. */
  price: number;
  oldPrice?: number;
  isNew: boolean;
  isInTrend: boolean;
  plusSize: boolean;
  /** Whether the app may ask for outfits with it. */
  lookGenAvailable: boolean;
}

export type Role = 'top' | 'outer' | 'bottom' | 'dress' | 'shoes' | 'bag' | 'small';

/** What a piece of clothing looks like: "coat/trench" and the names of its colors, material and print. */
export interface Garment {
  cut: string;
  color: string;
  accent?: string;
  material?: string;
  pattern?: string;
}

interface Thing extends Garment {
  sport?: boolean;
  title?: string;
  name?: string;
  says?: string;
}

interface Range {
  ml_category_group_id: number;
  role?: string;
  titles: string[];
  prices: number[][];
  items: Thing[];
}

const ranges: Partial<Record<string, Range>> = catalog.range;
const cuts: Record<string, { name: string; says: string[] }> = catalog.cuts;
const materials: Partial<Record<string, { from: number; says: string[] }>> = catalog.materials;
const prints: Partial<Record<string, string>> = catalog.prints;
const colors: Record<string, string> = catalog.colors;

const nth = <T>(list: readonly T[], n: number) => list[n % list.length];
export const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Returns a counter that counts each key on its own, from 0. Brands, texts and price tiers take turns by it. */
function turns() {
  const counts: Record<string, number> = {};
  return (key: string) => (counts[key] = (counts[key] ?? -1) + 1);
}

/** Uses the title patterns in turn, and skips one whose title is taken. */
function titleOf(thing: Thing, patterns: string[], n: number, taken: ReadonlySet<string>) {
  if (thing.title) return thing.title;
  const words: Record<string, string> = {
    print: thing.name ? '' : (prints[thing.pattern ?? ''] ?? ''),
    material: thing.material ?? '',
    color: thing.color,
    name: thing.name ?? cuts[thing.cut].name,
  };
  const titles = patterns.map((_, i) =>
    capital(
      nth(patterns, n + i)
        .replace(/\{(\w+)\}/g, (_all, word: string) => words[word])
        .replace(/ +/g, ' ')
        .trim(),
    ),
  );
  return titles.find((title) => !taken.has(title)) ?? titles[0];
}

export const colorNames = Object.keys(colors);
const firstId = 1001;
const moreColorsOfEach = 5;
/** Denim and leather only come in the colors that catalog.json gives them. */
const hasOwnColors = ({ material = '' }: Thing) => /denim|leather|suede/.test(material);

/**
 * The items of a range in more colors. Tops and dresses come in all colors, so that there are some for every color
 * type; denim and leather in their own colors, the rest in neutral ones. Make-up and items with a title, name or text
 * of their own get no further colors.
 */
function inMoreColors(range: Range): Range {
  const { items, role } = range;
  const titles = range.titles.filter((title) => title.includes('{color}'));
  const looks = ({ cut, pattern = '', color }: Thing) => [cut, prints[pattern], color].join();
  const sold = new Set(items.map(looks));
  const isNew = (thing: Thing) => thing.color !== thing.accent && !sold.has(looks(thing)) && sold.add(looks(thing));
  const ownColors = items.filter(hasOwnColors).map(({ color }) => color);
  const anyColors = role === 'top' || role === 'dress' ? colorNames : catalog.neutrals;
  const colored = items
    .filter((thing) => !thing.title && !thing.name && !thing.says)
    .flatMap((thing, n) =>
      // neighbors in the list look alike, so the next color is far from the last
      Array.from({ length: moreColorsOfEach }, (_, i) => {
        const colors = hasOwnColors(thing) ? ownColors : anyColors;
        const color = nth(colors, (n * moreColorsOfEach + i) * 37 + items.length);
        // without an accent, the drawing picks one that goes with the color; on strong colors only a pale print looks
        // calm
        const accent = thing.pattern && !catalog.neutrals.includes(color) ? 'ivory' : undefined;
        return { ...thing, color, accent };
      }),
    );
  return { ...range, titles, items: role && titles.length ? colored.filter(isNew) : [] };
}

function makeItems(): CatalogItem[] {
  const items: CatalogItem[] = [];
  const turn = turns();
  const sections = catalog.clothing_subcategories.flatMap((subcategory) => {
    const range = ranges[subcategory.clothing_subcategory_id];
    return range ? [{ subcategory, range }] : [];
  });
  const more = sections.map(({ subcategory, range }) => ({ subcategory, range: inMoreColors(range) }));
  for (const { subcategory, range } of [...sections, ...more]) {
    const gender = subcategory.gender as CatalogItem['gender'];
    const sort = catalog.clothing_categories.find(
      (category) => category.clothing_category_id === subcategory.clothing_category_id,
    )!.resource_name;
    const taken = new Set<string>();
    for (const [n, thing] of range.items.entries()) {
      const id = firstId + items.length;
      const material = materials[thing.material ?? ''] ?? { from: 0, says: [''] };
      // price tiers take turns; a fine material raises the tier
      const priceTier = Math.max(nth([1, 2, 0, 1, 3, 2, 0], turn(gender + sort)), material.from);
      const [low, high] = range.prices[priceTier];
      const price = Math.round(low + ((high - low) * ((id * 37) % 100)) / 100);
      const title = titleOf(thing, range.titles, n, taken);
      taken.add(title);
      const says = thing.says ?? nth(cuts[thing.cut].says, turn(gender + subcategory.name + thing.cut));
      const partner = nth(
        shops.partners.filter(({ is_visible, serves }) => is_visible && serves.price_tiers.includes(priceTier)),
        id,
      );
      items.push({
        id,
        gender,
        title,
        description: `${says} ${nth(material.says, turn(gender + thing.material))}`.trim(),
        subcategory,
        mlCategoryGroupId: range.ml_category_group_id,
        role: range.role as Role | undefined,
        cut: thing.cut,
        color: thing.color,
        accent: thing.accent,
        material: thing.material,
        pattern: thing.pattern,
        sport: thing.sport ?? false,
        brand: nth(
          shops.brands.filter((brand) => brand.makes.includes(sort) && brand.price_tier === priceTier),
          turn(sort + priceTier),
        ),
        partner,
        priceTier,
        price,
        oldPrice: id % 5 ? undefined : Math.round(price * 1.35),
        isNew: id % 6 === 0,
        isInTrend: id % 7 === 0,
        plusSize: partner.serves.plus_size,
        lookGenAvailable: range.role !== undefined && id % 9 !== 0,
      });
    }
  }
  return items;
}

export const catalogItems: readonly CatalogItem[] = makeItems();
const byId = new Map(catalogItems.map((item) => [item.id, item]));
export const catalogItem = (id: number) => byId.get(id);

/** Where each cut is worn; undefined for make-up. A cut has one place, whichever subcategory sells it. */
const roles = new Map(catalogItems.map(({ cut, role }) => [cut, role]));
export const roleOf = ({ cut }: Garment) => roles.get(cut);

/** The usual material of each cut, for garments whose material isn't known. */
const usualMaterials = new Map(catalogItems.map(({ cut, material }) => [cut, material] as const).reverse());
export const materialOf = ({ cut, material }: Garment) => material ?? usualMaterials.get(cut);

/** A subcategory with the group that photo recognition puts its things in. */
export function subcategoryWith(id: number) {
  const subcategory = catalog.clothing_subcategories.find((known) => known.clothing_subcategory_id === id);
  const range = ranges[id];
  const group = catalog.ml_category_groups.find((known) => known.ml_category_group_id === range?.ml_category_group_id);
  return subcategory && group && { subcategory, group };
}

const groupTypes = new Map(
  catalog.ml_category_groups.map((group) => [group.ml_category_group_id, group.ml_category_group_type_id]),
);
/** 1 tops, 2 bottoms, 3 shoes, 4 accessories. */
export const groupTypeOf = ({ groupId }: { groupId: number }) => groupTypes.get(groupId) ?? 1;

/** The "RRGGBB" value of a color's name. */
export const colorValue = (name: string) => colors[name];

import { catalogItems, colorNames, colorValue, type Garment, materialOf, roleOf } from '../../../content/catalog';
import catalog from '../../../content/catalog.json';
import chatWords from '../../../content/chatWords.json';
import type { Season } from '../../../content/seasons';
import { colorDistance } from '../../../items/score';

/** The traits by which a garment can be asked for. Of several names for one trait, one is enough. */
export type Traits = Partial<Record<'kind' | 'shape' | 'color' | 'material' | 'print' | 'detail', string[]>>;
export type Trait = keyof Traits;

const traitNames: readonly string[] = ['kind', 'shape', 'color', 'material', 'print', 'detail'] satisfies Trait[];
export const isTrait = (name: string): name is Trait => traitNames.includes(name);

/** What the user wants to wear. All names come from the tables in content/chatWords.json. */
export interface Wish {
  wanted: Traits;
  /** The same things one by one, if they are to look different: "a black skirt and a red scarf". */
  each?: Traits[];
  /** Refused garments, each by all its traits: "no jeans, and no black suit". */
  unwanted: Traits[];
  /** The user's own things with which they have parted. */
  gone?: Traits[];
  /** Only the user's own clothes are wanted. */
  isOwn?: boolean;
  occasion?: keyof typeof chatWords.occasions;
  /** The occasion is only the place where it is: "in a restaurant". */
  isPlace?: boolean;
  /** "It's not a funeral" */
  notFor?: Wish['occasion'];
  formality?: keyof typeof chatWords.formality;
  season?: Season;
  isRainy?: boolean;
  tone?: keyof typeof chatWords.tones;
  /** The lowest and the highest price, in dollars. */
  least?: number;
  most?: number;
  /** The price limit for everything: "I only have 60 this month". */
  budget?: Pick<Wish, 'most' | 'isCheap'>;
  isCheap?: boolean;
}

/** How a thing is to be, whatever it is. */
export type Manner = Pick<Wish, 'tone' | 'formality' | 'season' | 'isCheap'> & { look?: Traits };

/** The same wish for another garment: the old price limit ends, but the budget holds. */
export const atOtherPrice = ({ least, most, isCheap, ...wish }: Wish): Wish => ({ ...wish, ...wish.budget });

export const noWish: Wish = { wanted: {}, unwanted: [] };
export const isEmpty = (record: object) => Object.keys(record).length === 0;
export const saysNothing = ({ wanted, unwanted, ...others }: Wish) =>
  isEmpty(wanted) && !unwanted.length && isEmpty(others);

interface Kind {
  cuts: string[];
  near?: string;
  /** What it means to who refuses another kind. */
  without?: Partial<Record<string, string>>;
}
const kinds: Partial<Record<string, Kind>> = chatWords.kinds;
/** What comes closest to a kind that the shops lack: a coat to a puffer. */
export const kindNear = (name: string) => kinds[name]?.near ?? name;
/** Who can't walk in heels means flat sandals, though the shops' sandals have heels. */
export const kindsBeside = (refused: readonly Traits[], kind: readonly string[]) =>
  kind.map((name) => refused.flatMap((traits) => kinds[name]?.without?.[`${Object.values(traits)}`] ?? [])[0] ?? name);
const colors: Partial<Record<string, { shades: string[] }>> = chatWords.colors;
const cutNames: Partial<Record<string, { name: string }>> = catalog.cuts;
const prints: Partial<Record<string, string>> = catalog.prints;
/** Sleeves and lengths, which the names don't tell. */
const cutsByShape: Partial<Record<string, string[]>> = chatWords.cuts_by_shape;

const alike = 0.12;
/** The shops' colors that somebody means, the most typical first. */
export const shadesOf = (name: string) =>
  colors[name]?.shades ?? colorNames.filter((color) => colorDistance(colorValue(color), colorValue(name)) < alike);

const materialNames: Partial<Record<string, RegExp>> = {
  silver: /steel/,
  leather: /(?<!vegan )leather|suede/,
  cotton: /cotton|denim|canvas/,
  vegan: /^(?!.*(?:(?<!vegan )leather|suede|wool|cashmere|alpaca|bouclé|silk|pearl))./,
  wool: /wool|cashmere|alpaca|bouclé/,
  'easy-care': /denim|brushed|jersey|modal|crepe|wool|cashmere|alpaca|knit|piqué|nylon/,
};

const details: Partial<Record<string, { words: string[]; says: string }>> = chatWords.details;

/** Leather keeps feet dry, but it's no rain jacket. */
const isRainproof = (garment: Garment) =>
  (roleOf(garment) === 'outer' ? /nylon|gabardine/ : /nylon|gabardine|leather/).test(materialOf(garment) ?? '');

const tests: Record<Trait, (garment: Garment, name: string) => boolean> = {
  kind: ({ cut }, name) => (kinds[name]?.cuts ?? [name]).some((one) => `${cut}/`.startsWith(`${one}/`)),
  shape: ({ cut }, name) =>
    cutsByShape[name]?.some((one) => `${cut}/`.startsWith(`${one}/`)) ??
    cutNames[cut]?.name.toLowerCase().includes(name) ??
    false,
  color: ({ color }, name) => shadesOf(name).includes(color),
  material: (garment, name) =>
    name === 'rainproof'
      ? isRainproof(garment)
      : (materialNames[name] ?? new RegExp(name)).test(materialOf(garment) ?? ''),
  print: ({ pattern = '' }, name) =>
    name === 'plain' ? !(pattern in prints) : name === 'patterned' ? pattern in prints : pattern === name,
  // the shops tell only of some details, and nobody of those of the user's own clothes
  detail: (garment, name) =>
    name === 'on sale'
      ? 'oldPrice' in garment && garment.oldPrice !== undefined
      : !('description' in garment) || new RegExp(details[name]?.says || '^$', 'i').test(`${garment.description}`),
};
export const entriesOf = (traits: Traits) =>
  Object.entries(traits).filter(([, names]) => names !== undefined) as [Trait, string[]][];

/** The colors of a user's type, rather than some that they have named. */
const isPalette = (color: readonly string[]) => color.length > 5;

export const has = (garment: Garment, traits: Traits) =>
  entriesOf(traits).every(([trait, names]) =>
    trait === 'color' && isPalette(names)
      ? names.includes(garment.color)
      : names.some((name) => tests[trait](garment, name)),
  );

/** No shoes, bags or jewelry. */
export const clothes: Traits = { kind: ['top', 'bottoms', 'dress', 'outerwear'] };

/** What is still wanted after a refusal: without loafers, still shoes. */
export function withoutRefused(wanted: Traits, refused: Traits): Traits {
  const { kind, ...look } = refused;
  const isOfThese = !isEmpty(look) && `${kind}` === `${wanted.kind}`; // "not red", of red shoes
  const [[trait, names], ...others] = entriesOf(isOfThese ? look : refused);
  const left = wanted[trait]?.filter((name) => !names.includes(name));
  if (others.length || left?.length === wanted[trait]?.length) return wanted;
  const place = trait === 'kind' && chatWords.places.find((name) => kindIsIn(names[0], name));
  return { ...wanted, [trait]: left?.length ? left : place ? [place] : undefined };
}

/** Whether a refusal leaves nothing of what is wanted. If the shops have no green blazer, it's about blazers. */
export function excludes(refused: Traits, wanted: Traits): boolean {
  const { kind, ...look } = wanted;
  const items = catalogItems.filter((item) => has(item, wanted));
  if (!items.length && kind && !isEmpty(look)) return excludes(refused, { kind });
  return items.length > 0 && items.every((item) => has(item, refused));
}

export function kindIsIn(name: string, place: string) {
  const items = catalogItems.filter((item) => has(item, { kind: [name] }));
  return name !== place && items.length > 0 && items.every((item) => has(item, { kind: [place] }));
}

/** How a thing of this kind is to look: of "a black skirt and a red scarf", only the scarf is red. */
export function wantedOf({ wanted, each }: Wish, kind: string): Traits {
  const thing = each?.find((traits) => traits.kind?.includes(kind));
  const left = thing && entriesOf(thing).filter(([trait]) => wanted[trait]); // some may have given way
  return { ...(left ? Object.fromEntries(left) : wanted), kind: [kind] };
}

const plural = (name: string) =>
  /[^s]s$|wear$|jewel|makeup|face$/.test(name) ? name : name.replace(/f$/, 've').replace(/(?<=ss|ch)$/, 'e') + 's';

const inRow = (names: readonly string[]) =>
  names.join(', ').replace(/, (?=[^,]*$)/, names.length > 2 ? ', and ' : ' and ');

export function nameTraits(traits: Traits, things: string) {
  const { kind = [], shape = [], color = [], material = [], print = [], detail = [] } = traits;
  const nouns = kind.map((name) => plural(cutNames[name]?.name ?? name));
  const patterns = print.map((name) => prints[name] ?? name);
  return [
    !isPalette(color) && color.join(' or '),
    ...shape,
    material.join(' or '),
    ...patterns,
    inRow(nouns) || things,
    isPalette(color) && 'in your colors',
    ...detail,
  ]
    .filter(Boolean)
    .join(' ');
}

const temperatures = { winter: 'cold', summer: 'warm' };

/** "Blue or green wool sweaters for work, but no cardigans, the cheapest first". */
export function describe(wish: Wish, things: 'clothes' | 'outfits' = 'clothes') {
  const { wanted, unwanted, formality, tone, least, most, occasion, season, isRainy, isCheap } = wish;
  const isNear = (traits: Traits) =>
    !wanted.kind || catalogItems.some((item) => has(item, { kind: wanted.kind }) && has(item, traits));
  const weather = [season && temperatures[season], isRainy && 'rainy'].filter(Boolean).join(', ');
  const isOutfit = things === 'outfits';
  const named =
    wish.each && wanted.kind
      ? inRow((wanted.kind ?? []).map((name) => nameTraits(wantedOf(wish, name), things)))
      : nameTraits(wanted, things);
  // "dresses, but no black ones"
  const nameRefused = ({ kind, ...look }: Traits) =>
    nameTraits(
      isEmpty(look) || `${kind}` !== `${wanted.kind}` ? { kind, ...look } : look,
      isOutfit ? 'things' : 'ones',
    );
  const refused = [...new Set(unwanted.filter(isNear).map(nameRefused))];
  const words = [
    isOutfit && isCheap && !most && 'inexpensive',
    formality,
    (!isOutfit || !wanted.color || isPalette(wanted.color)) && tone,
    isOutfit && wanted.kind ? `outfits with ${named}` : named,
    most ? (least ? `between $${least} and $${most}` : `under $${most}`) : least && `over $${least}`,
    occasion && `for ${occasion}`,
    weather && (occasion ? `on a ${weather} day` : `for ${weather} days`),
  ].filter(Boolean);
  const but = refused.length ? `${isOutfit ? ' without' : ', but no'} ${refused.join(' or ')}` : '';
  return `${words.join(' ')}${but}${isCheap && !isOutfit ? ', the cheapest first' : ''}`;
}

interface Occasion {
  look_style_id: number;
  /** The style for cold days: a vacation isn't always at the beach. */
  in_winter?: number;
  /** Another one, for which the advice is the same. */
  like?: string;
  /** A place or a meal can't make it casual. */
  strict?: boolean;
  never?: Traits;
  only?: Traits;
  /** What a kind means there: a shirt for the gym is a T-shirt. */
  means?: Partial<Record<string, string>>;
  /** What comes closest if the user's closet has nothing made for it. */
  in_need?: { wanted?: Traits; unwanted?: Traits[]; tone?: string };
}
const occasions: Record<string, Occasion> = chatWords.occasions;

export const isLike = (occasion: Wish['occasion'], other: string) =>
  occasion === other || occasions[occasion ?? '']?.like === other;

/** A wish for the own things that can do for an occasion, though they aren't made for it. */
export function inNeed(wish: Wish): Wish | undefined {
  const { like = '', in_need = occasions[like]?.in_need } = occasions[wish.occasion ?? ''] ?? {};
  if (!in_need) return undefined;
  const unwanted = [...wish.unwanted, ...(in_need.unwanted ?? [])];
  return { ...wish, occasion: undefined, formality: undefined, ...in_need, unwanted } as Wish;
}

/** What these kinds of garment mean for an occasion. */
export function kindsFor(occasion: Wish['occasion'], kind?: string[]) {
  const { like, means = occasions[like ?? '']?.means } = occasions[occasion ?? ''] ?? {};
  return kind?.map((name) => means?.[name] ?? name);
}
export const isStrict = ({ occasion }: Pick<Wish, 'occasion'>) => occasions[occasion ?? '']?.strict === true;
const formalities: Record<string, { look_styles: Partial<Record<string, number>> }> = chatWords.formality;

/** The style of the outfits for it; without an occasion "casual" is for every day, and "elegant" for the evening. */
export function lookStyleOf({ occasion, formality, season }: Wish): number | undefined {
  const { look_style_id, in_winter = look_style_id } = occasion ? occasions[occasion] : {};
  const style = season === 'winter' ? in_winter : look_style_id;
  if (!formality) return style;
  return formalities[formality].look_styles[style ?? ''] ?? style;
}

/** Whether a garment may be shown for a wish: it isn't refused, nor wrong for the occasion, as white for a wedding's guest. */
export function isWelcome(garment: Garment, wish: Wish) {
  const { wanted, occasion, season } = wish;
  // who hates suits may still like a blazer, but not as "a jacket, not a suit one"
  const isJacket = wanted.kind?.includes('jacket');
  const unwanted = wish.unwanted.filter((traits) => isJacket || `${Object.values(traits)}` !== 'suit');
  // in the heat, a jacket is only for the evening
  if (season === 'summer' && !wanted.kind && lookStyleOf(wish) !== 4 && has(garment, { kind: ['outerwear'] }))
    return false;
  const { never, only = {} } = occasions[occasion ?? ''] ?? {};
  return (
    has(garment, only) &&
    ![...unwanted, ...(wish.gone ?? []), ...(never ? [never] : [])].some((traits) => has(garment, traits))
  );
}

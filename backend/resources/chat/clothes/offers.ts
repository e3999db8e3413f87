import { type CatalogItem, catalogItems, type Garment } from '../../../content/catalog';
import catalog from '../../../content/catalog.json';
import chatWords from '../../../content/chatWords.json';
import { isInSeason } from '../../../content/seasons';
import { wardrobeOf } from '../../../items/closet';
import { scoreOf } from '../../../items/score';
import { fitsWishes } from '../../../items/wishes';
import type { User } from '../../../users';
import { entriesOf, has, isWelcome, kindNear, lookStyleOf, type Trait, type Traits, type Wish } from '../wish/wish';
import { isInTone } from './tones';

/** What the shops have for a wish. */

/** The things that pass the test, or all of them if fewer than `least` do. */
export function preferably<T>(things: T[], test: (thing: T) => boolean, least = 3) {
  const preferred = things.filter(test);
  return preferred.length >= least ? preferred : things;
}

const formalities: Record<string, { things: Traits[] }> = chatWords.formality;
export const isAsFormal = (garment: Garment, { formality }: Wish) =>
  !formality || formalities[formality].things.some((traits) => has(garment, traits));

/** No suede in the rain, and in the cold no thin trench. */
export function isForWeather(garment: Garment, { isRainy, season }: Wish) {
  if (isRainy) return !chatWords.rainproof.wrong.some((traits) => has(garment, traits as Traits));
  return season !== 'winter' || garment.cut !== 'coat/trench';
}

/** Whether outfits of that style have such a garment. */
export const isWornFor = (style: number | undefined, { cut }: Garment) =>
  !style ||
  catalog.outfits.some(
    ({ look_style_id, items }) => look_style_id === style && Object.values(items).some((cuts) => cuts.includes(cut)),
  );

/** What the shops have for a user that isn't in their closet already. */
export function offeredTo(user: User) {
  const { gender, filters } = user.profile;
  const own = new Set(wardrobeOf(user).map(({ shopItemId }) => shopItemId));
  return catalogItems.filter((item) => item.gender === gender && !own.has(item.id) && fitsWishes(item, filters));
}

export const isAffordable = ({ price }: CatalogItem, { least = 0, most = Infinity }: Pick<Wish, 'least' | 'most'>) =>
  price >= least && price <= most;

export const isInexpensive = ({ priceTier }: CatalogItem) => priceTier < 2;

export const fulfills = (item: CatalogItem, wish: Wish) =>
  (wish.wanted.kind || item.role) && has(item, wish.wanted) && isWelcome(item, wish) && isAffordable(item, wish);

/** Whether the shops have something for the wish that is right for its occasion and season. */
export const isFitting = (user: User, wish: Wish) =>
  offeredTo(user).some(
    (item) =>
      fulfills(item, wish) && isWornFor(lookStyleOf(wish), item) && (!wish.season || isInSeason(item, wish.season)),
  );

/** What gives way first if the shops have nothing with all of it. */
const lessImportant: Trait[] = ['shape', 'print', 'material', 'color'];

/** So much more than the price limit may be worth it for the right look. */
const littleMore = 1.5;

/**
 * The wish with less and less of what it asks for. The price limit gives way before the look only if a little more money
 * is enough.
 */
function concessionsTo(wish: Wish, offered: readonly CatalogItem[]): Wish[] {
  const { most, isCheap } = wish;
  const atAnyPrice = { least: undefined, most: undefined, isCheap: isCheap || most !== undefined };
  const lesser = [0, 1, 2, 3, 4].map((count): Wish => {
    const dropped: Trait[] = ['detail', ...lessImportant.slice(0, count)];
    const wanted = Object.fromEntries(entriesOf(wish.wanted).filter(([trait]) => !dropped.includes(trait)));
    return { ...wish, tone: undefined, formality: undefined, wanted };
  });
  const dearer = lesser.map((less) => ({ ...less, ...atAnyPrice }));
  const atLittleMore = { ...wish, most: most && !isCheap ? most * littleMore : most };
  const isNear = offered.some((item) => fulfills(item, atLittleMore));
  const inTurn = isNear ? lesser.flatMap((less, n) => [less, dearer[n]]) : [...lesser, ...dearer];
  return [...inTurn, { ...dearer.at(-1)!, unwanted: [] }];
}

/**
 * The wish itself, or what is left of it when the shops lack something; undefined if they have nothing of the kind. An
 * occasion that was named before counts less than what is asked for now.
 */
export function withinReach(user: User, wish: Wish, kept: Wish, seen: ReadonlySet<number>): Wish | undefined {
  const offered = offeredTo(user).filter((item) => !seen.has(item.id));
  const isOffered = (name: string) => offered.some((item) => has(item, { kind: [name] }));
  const nearest = wish.wanted.kind?.map((name) => (isOffered(name) ? name : kindNear(name)));
  const sold = nearest && [...new Set(nearest)].filter(isOffered);
  const isSold = `${sold}` === `${wish.wanted.kind}`;
  // "no wool", though all cardigans are of it, still leaves the choice of a color
  const isPossible = (refused: Traits) =>
    Boolean(refused.kind) || offered.some((item) => has(item, { kind: sold }) && !has(item, refused));
  const unwanted = wish.unwanted.filter(isPossible);
  const isWhole = isSold && unwanted.length === wish.unwanted.length;
  const asked = isWhole ? wish : { ...wish, unwanted, wanted: { ...wish.wanted, kind: sold } };
  const isOldOccasion = wish.occasion === kept.occasion;
  const isNear = asked.least !== undefined;
  return [
    asked,
    ...(isNear ? [{ ...asked, least: undefined }] : []),
    ...(isOldOccasion ? [{ ...asked, occasion: undefined }] : []),
    ...concessionsTo(asked, offered),
  ].find((less) => offered.some((item) => fulfills(item, less) && isInTone(item, less) && isAsFormal(item, less)));
}

export const scoreFor = ({ profile }: User, garment: Garment) => scoreOf(garment, profile).score;

/** The shops' item with these traits that suits the user best, if there's one for outfits of that style, one of those. */
export const bestOf = (user: User, traits: Traits, style?: number) =>
  preferably(
    catalogItems.filter((item) => item.gender === user.profile.gender && has(item, traits)),
    (item) => isWornFor(style, item),
    1,
  )
    .sort((a, b) => scoreFor(user, b) - scoreFor(user, a))
    .at(0);

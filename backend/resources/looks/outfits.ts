import type { Role } from '../../content/catalog';
import catalog from '../../content/catalog.json';
import { isInSeason, otherSeason, type Season } from '../../content/seasons';
import { colorOf, isColorful, isPrinted, isSame, type Piece } from './pieces';

/** Puts outfits together. A recipe says what belongs to one; the user's wishes decide which things are taken. */

export interface Recipe {
  look_style_id: number;
  gender: string;
  /** Undefined = worn all year. */
  season?: Season;
  titles: string[];
  /** The cuts that fit each place. If there is none of them, the place stays empty. */
  items: Partial<Record<Role, string[]>>;
}

export interface Outfit {
  look_style_id: number;
  title: string;
  pieces: Piece[];
}

export interface Wishes {
  gender: string;
  season: Season;
  /** The ids of the wanted occasions; empty or undefined = all. */
  lookStyleIds?: readonly number[];
  /** "RRGGBB". */
  palette: readonly string[];
  /** What speaks against a thing besides its color, on the same scale as the color's distance: 0 to some 150. */
  against: (piece: Piece) => number;
  /** Each outfit contains one of these things, in turn. */
  around?: readonly Piece[];
  /** Another number gives other outfits. */
  seed: number;
}

const allRecipes = catalog.outfits as readonly Recipe[];
const sport = 5;
/** Holidays are spent where it is warm, so their outfits fit all year. */
const vacation = 6;

/** One for each occasion, then the next for each … `start` says with which of an occasion it begins. */
function alternating<T extends { look_style_id: number }>(list: readonly T[], start = 0): T[] {
  const turnOf = (one: T) => {
    const ofOccasion = list.filter((other) => other.look_style_id === one.look_style_id);
    return (ofOccasion.indexOf(one) + start) % ofOccasion.length;
  };
  return [...list].sort((a, b) => turnOf(a) - turnOf(b));
}

/**
 * The recipes that fit, alternating between occasions: first the wanted ones in their order, vacation last. A wish that
 * no recipe fulfills is ignored.
 */
function recipesFor({ gender, season, lookStyleIds = [], seed }: Wishes, around?: Piece) {
  const worn = around && !isInSeason(around, season) ? otherSeason[season] : season;
  const tests: ((recipe: Recipe) => boolean)[] = [
    (recipe) => recipe.gender === gender,
    (recipe) => !around || around.role in recipe.items,
    (recipe) => !lookStyleIds.length || lookStyleIds.includes(recipe.look_style_id),
    (recipe) => !recipe.season || recipe.season === worn || recipe.look_style_id === vacation,
    (recipe) => !around || Object.values(recipe.items).some((cuts) => cuts.includes(around.cut)),
    (recipe) => !around || recipe.look_style_id !== vacation,
  ];
  const fitting = tests.reduce((left, test) => {
    const passed = left.filter(test);
    return passed.length ? passed : left;
  }, allRecipes);
  const rankOf = ({ look_style_id }: Recipe) => lookStyleIds.indexOf(look_style_id);
  // the seed grows by 8 a day: with 7, another recipe begins each day
  return alternating(
    [...fitting].sort((a, b) => rankOf(a) - rankOf(b)),
    seed % 7,
  );
}

const channels = (color: string) => [0, 2, 4].map((i) => Number.parseInt(color.slice(i, i + 2), 16));
const apart = (a: string, b: string) => Math.hypot(...channels(a).map((value, i) => value - channels(b)[i]));

/** What speaks against a thing next to those chosen: a second strong color or print, or the same color (but black). */
const clash = (piece: Piece, chosen: readonly Piece[]) =>
  (isColorful(piece) && chosen.some(isColorful) ? 300 : 0) +
  (isPrinted(piece) && chosen.some(isPrinted) ? 300 : 0) +
  (piece.color !== 'black' && chosen.some(({ color }) => color === piece.color) ? 150 : 0);

/**
 * The cuts that may take a place for which there are none of the recipe's own: shoes and coats of any outfit in that
 * season, tops and the like only of the same occasion. Sport has clothes of its own.
 */
function substitutes(recipe: Recipe, role: Role, season: Season) {
  if (role === 'bag' || role === 'small') return [];
  const isForAll = role === 'shoes' || role === 'outer';
  return allRecipes
    .filter(
      (other) =>
        other.gender === recipe.gender &&
        (other.season ?? season) === season &&
        (other.look_style_id === recipe.look_style_id ||
          (isForAll && ![recipe.look_style_id, other.look_style_id].includes(sport))),
    )
    .flatMap((other) => other.items[role] ?? []);
}

/** `burdens`: what speaks against each thing by itself, whatever it is worn with. */
function compose(recipe: Recipe, burdens: ReadonlyMap<Piece, number>, season: Season, seed: number, around?: Piece) {
  const chosen = around ? [around] : [];
  const fitting = [...burdens].filter(
    ([piece]) => isInSeason(piece, season) && !(recipe.look_style_id === sport && isPrinted(piece)),
  );
  // a hoodie is a top, but in some recipes it is worn over one
  const own = around && (Object.keys(recipe.items) as Role[]).find((role) => recipe.items[role]?.includes(around.cut));
  for (const [role, cuts] of Object.entries(recipe.items)) {
    if (role === (own ?? around?.role)) continue;
    const usual = fitting.filter(([piece]) => cuts.includes(piece.cut));
    const others = usual.length ? [] : substitutes(recipe, role as Role, season);
    const [best] = (usual.length ? usual : fitting.filter(([piece]) => others.includes(piece.cut)))
      .map(([piece, burden], n) => ({ piece, cost: burden + clash(piece, chosen) + ((seed * 31 + n * 17) % 50) }))
      .sort((a, b) => a.cost - b.cost);
    if (best) chosen.push(best.piece);
  }
  return chosen;
}

const has = (pieces: readonly Piece[], wanted: Role) => pieces.some(({ role }) => role === wanted);

/** Whether it is a whole outfit: a dress, or a top and a bottom. */
const isDressed = (pieces: readonly Piece[]) => has(pieces, 'dress') || (has(pieces, 'top') && has(pieces, 'bottom'));

const isSameOutfit = (a: readonly Piece[], b: readonly Piece[]) =>
  a.length === b.length && a.every((piece) => b.some((other) => isSame(piece, other)));

/**
 * Makes up to `count` different outfits out of these things; fewer if there are too few things. None goes without shoes,
 * unless no shoes go with any of them.
 */
export function composeOutfits(count: number, things: readonly Piece[], wishes: Wishes): Outfit[] {
  const { palette, against } = wishes;
  const burdenOf = (piece: Piece) =>
    Math.min(...palette.map((color) => apart(color, colorOf(piece)))) * (isColorful(piece) ? 1 : 0.6) + against(piece);
  const burdens = new Map(things.map((piece) => [piece, burdenOf(piece)]));
  const outfits: Outfit[] = [];
  const isEnough = () => outfits.filter(({ pieces }) => has(pieces, 'shoes')).length >= count;
  for (let n = 0; !isEnough() && n < 3 * count; n++) {
    const around = wishes.around?.[n % wishes.around.length];
    const recipes = recipesFor(wishes, around);
    const seed = wishes.seed + n;
    const recipe = recipes[n % recipes.length];
    const pieces = compose(recipe, burdens, recipe.season ?? wishes.season, seed, around);
    // things that are in an outfit already are taken less often
    for (const piece of pieces) {
      const burden = burdens.get(piece);
      if (burden !== undefined) burdens.set(piece, burden + 70);
    }
    if (!isDressed(pieces) || outfits.some((other) => isSameOutfit(other.pieces, pieces))) continue;
    const title = recipe.titles[Math.floor(seed / recipes.length) % recipe.titles.length];
    outfits.push({ look_style_id: recipe.look_style_id, title, pieces });
  }
  const withShoes = outfits.filter(({ pieces }) => has(pieces, 'shoes'));
  return alternating((withShoes.length ? withShoes : outfits).slice(0, count));
}

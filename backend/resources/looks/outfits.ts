import type { Role } from '../../content/catalog';
import catalog from '../../content/catalog.json';
import { colorOf, isColorful, isPrinted, isSame, type Piece } from './pieces';

/** How outfits come together: a recipe says what belongs to one, the user's wishes which things take its places. */

export interface Recipe {
  look_style_id: number;
  gender: string;
  season?: string;
  titles: string[];
  /** The cuts that fit each place. */
  items: Partial<Record<Role, string[]>>;
}

export interface Outfit {
  look_style_id: number;
  title: string;
  pieces: Piece[];
}

export interface Wishes {
  gender: string;
  season: string;
  /** Occasions; none = all. */
  lookStyleIds?: readonly number[];
  /** "RRGGBB". */
  palette: readonly string[];
  /** What speaks against a thing besides its color, in the same measure: 0 to some 150. */
  against: (piece: Piece) => number;
  /** Each outfit has one of these; they take turns. */
  around?: readonly Piece[];
  /** Another number, other outfits. */
  seed: number;
}

const allRecipes: readonly Recipe[] = catalog.outfits;

/** The recipes that fit, their occasions in turn. A wish that would leave none is passed over. */
function recipesFor({ gender, season, lookStyleIds = [] }: Wishes, around?: Piece) {
  const tests: ((recipe: Recipe) => boolean)[] = [
    (recipe) => recipe.gender === gender,
    (recipe) => !around || around.role in recipe.items,
    (recipe) => !lookStyleIds.length || lookStyleIds.includes(recipe.look_style_id),
    (recipe) => !recipe.season || recipe.season === season,
    (recipe) => !around || Boolean(recipe.items[around.role]?.includes(around.cut)),
  ];
  const fitting = tests.reduce((left, test) => {
    const passed = left.filter(test);
    return passed.length ? passed : left;
  }, allRecipes);
  const turnOf = (recipe: Recipe) =>
    fitting.filter((other) => other.look_style_id === recipe.look_style_id).indexOf(recipe);
  return [...fitting].sort((a, b) => turnOf(a) - turnOf(b));
}

const channels = (color: string) => [0, 2, 4].map((i) => Number.parseInt(color.slice(i, i + 2), 16));
const apart = (a: string, b: string) => Math.hypot(...channels(a).map((value, i) => value - channels(b)[i]));

/** One color that isn't neutral, one print, no two things of one color unless it's black. */
const clash = (piece: Piece, chosen: readonly Piece[]) =>
  (isColorful(piece) && chosen.some(isColorful) ? 300 : 0) +
  (isPrinted(piece) && chosen.some(isPrinted) ? 300 : 0) +
  (piece.color !== 'black' && chosen.some(({ color }) => color === piece.color) ? 150 : 0);

const kindOf = (cut: string) => cut.split('/')[0];
/** Another cut of the same kind will do, another kind hardly. */
const strangeness = ({ cut }: Piece, cuts: readonly string[]) =>
  cuts.includes(cut) ? 0 : cuts.some((other) => kindOf(other) === kindOf(cut)) ? 120 : 400;

/** `burdens`: what speaks against each thing, whatever it is worn with. */
function compose(recipe: Recipe, burdens: ReadonlyMap<Piece, number>, seed: number, around?: Piece) {
  const chosen = around ? [around] : [];
  for (const [role, cuts] of Object.entries(recipe.items)) {
    if (role === around?.role) continue;
    const [best] = [...burdens]
      // of small things only the right one adds to an outfit; a hoodie is a top, but worn over one, too
      .filter(([piece]) => cuts.includes(piece.cut) || (piece.role === role && role !== 'small'))
      .map(([piece, burden], n) => ({
        piece,
        cost: burden + clash(piece, chosen) + strangeness(piece, cuts) + ((seed * 31 + n * 17) % 50),
      }))
      .sort((a, b) => a.cost - b.cost);
    if (best) chosen.push(best.piece);
  }
  return chosen;
}

/** Nobody goes out without these. */
const isDressed = (pieces: readonly Piece[]) => {
  const has = (wanted: Role) => pieces.some(({ role }) => role === wanted);
  return has('dress') || (has('top') && has('bottom'));
};

const isSameOutfit = (a: readonly Piece[], b: readonly Piece[]) =>
  a.length === b.length && a.every((piece) => b.some((other) => isSame(piece, other)));

/** Up to so many different outfits out of these things; fewer if there is too little to wear. */
export function composeOutfits(count: number, things: readonly Piece[], wishes: Wishes): Outfit[] {
  const { palette, against } = wishes;
  const burdenOf = (piece: Piece) =>
    Math.min(...palette.map((color) => apart(color, colorOf(piece)))) * (isColorful(piece) ? 1 : 0.6) + against(piece);
  const burdens = new Map(things.map((piece) => [piece, burdenOf(piece)]));
  const outfits: Outfit[] = [];
  for (let n = 0; outfits.length < count && n < 3 * count; n++) {
    const around = wishes.around?.[n % wishes.around.length];
    const recipes = recipesFor(wishes, around);
    const seed = wishes.seed + n;
    const recipe = recipes[seed % recipes.length];
    const pieces = compose(recipe, burdens, seed, around);
    // what has been worn steps back
    for (const piece of pieces) {
      const burden = burdens.get(piece);
      if (burden !== undefined) burdens.set(piece, burden + 70);
    }
    if (!isDressed(pieces) || outfits.some((other) => isSameOutfit(other.pieces, pieces))) continue;
    const title = recipe.titles[Math.floor(seed / recipes.length) % recipe.titles.length];
    outfits.push({ look_style_id: recipe.look_style_id, title, pieces });
  }
  return outfits;
}

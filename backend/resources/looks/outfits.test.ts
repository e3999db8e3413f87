import type { Garment } from '../../content/catalog';
import { isInSeason } from '../../content/seasons';
import { composeOutfits } from './outfits';
import { ownPiece, type Piece } from './pieces';

const closet: [cut: string, color: string][] = [
  ['dress/wrap', 'cherry red'],
  ['knitwear/cable', 'pine green'],
  ['shirt/classic', 'white'],
  ['jeans/straight', 'denim blue'],
  ['trousers/chinos', 'camel'],
  ['skirt/pencil', 'black'],
  ['blazer/double', 'cognac'],
  ['coat/trench', 'camel'],
  ['boots/chelsea', 'cognac'],
];
const pieceOf = ([cut, color]: [string, string], i: number) => {
  const garment: Garment = { cut, color };
  return ownPiece({ ...garment, subcategoryId: 1, groupId: 1, image_id: i + 1 } as Parameters<typeof ownPiece>[0])!;
};

/** The outfits of a small closet, as lists of cuts. */
function outfitsOf(things: typeof closet, season: 'winter' | 'summer') {
  const pieces = things.map(pieceOf);
  const outfits = composeOutfits(10, pieces, {
    gender: 'FEMALE',
    season,
    palette: ['FFFFFF'],
    against: () => 0,
    around: pieces.filter((piece) => isInSeason(piece, season)),
    seed: 0,
  });
  return outfits.map((outfit) => outfit.pieces.map(({ cut }: Piece) => cut).join());
}

test('nine garments make several outfits for a winter day, each with shoes and something warm', () => {
  const outfits = outfitsOf(closet, 'winter');
  expect(outfits.length).toBeGreaterThan(4);
  expect(outfits.filter((cuts) => !/boots/.test(cuts) || !/coat|blazer/.test(cuts))).toEqual([]);
});

test('a closet without shoes for the season has outfits all the same', () => {
  expect(outfitsOf(closet.slice(0, 6), 'winter').length).toBeGreaterThan(1);
  expect(outfitsOf(closet, 'summer').filter((cuts) => /boots|coat/.test(cuts))).toEqual([]);
  expect(outfitsOf(closet, 'summer').length).toBeGreaterThan(1);
});

import { catalogItem, catalogItems } from '../content/catalog';
import { startBackend } from '../testClient';
import { wardrobeOf } from './closet';
import { goTogether } from './matching';
import { scoreOf, verdictFor } from './score';
import { hitsOf, wordsOf } from './search';
import { wholeShopItemFor } from './shopItem';
import { shotOf } from './shot';

const { world } = startBackend();
const [ann, bob] = ['1001', '1003'].map((id) => world.state.users[id]);

test('another color type gets another verdict', () => {
  const rust = { cut: 'dress/wrap', color: 'rust', material: 'linen' };
  const autumn = scoreOf(rust, { color_type_id: 41, archetype_id: 41 });
  const winter = scoreOf(rust, { color_type_id: 32, archetype_id: 40 });
  expect(autumn).toMatchObject({ score: 100, match: true, details: { color: true, shape: true } });
  expect(winter).toMatchObject({ match: false, details: { color: false, shape: false, fabric: false } });
});

test('make-up is judged by its color, and users without both types get no verdict', () => {
  const lipstick = catalogItems.find(({ cut }) => cut === 'lipstick/classic')!;
  expect(scoreOf(lipstick, ann.profile).details).toMatchObject({ shape: null, fabric: null });
  for (const unknown of [{ color_type_id: null }, { archetype_id: null }])
    expect(verdictFor({ ...ann, profile: { ...ann.profile, ...unknown } }, lipstick)).toBeUndefined();
});

test('an item of a shop says which of the user’s garments was made from it', () => {
  const own = wardrobeOf(ann).find(({ shopItemId }) => shopItemId)!;
  const item = catalogItem(own.shopItemId!)!;
  expect(wholeShopItemFor(ann, item)).toMatchObject({ in_wardrobe: true, shot_id: own.image_id });
  expect(wholeShopItemFor(ann, item).compatible_wardrobe_items).toBeGreaterThan(5);
  expect(wholeShopItemFor(bob, item)).toMatchObject({ in_wardrobe: false });
  expect(shotOf(world, ann, own).clothing_item?.clothing_item_id).toBe(item.id);
});

test.each([
  ['jeans/straight', 'ink blue', 'shirt/classic', 'coral', true],
  ['jeans/straight', 'ink blue', 'trousers/wide', 'white', false],
  ['dress/wrap', 'coral', 'skirt/mini', 'white', false],
  ['skirt/mini', 'cobalt', 'blouse/bow', 'tangerine', true],
  ['skirt/mini', 'apple green', 'blouse/bow', 'cobalt', false],
])('%s in %s with %s in %s: %s', (cut, color, otherCut, otherColor, together) =>
  expect(goTogether({ cut, color }, { cut: otherCut, color: otherColor })).toBe(together),
);

test.each([
  ['sweaters', 'V-neck sweater', true],
  ['tshirts', 'crew-neck T-shirt', true],
  ['t shirt', 'crew-neck T-shirt', true],
  ['shirt', 'crew-neck T-shirt', true],
  ['wide leg', 'wide-leg trousers', true],
  ['dresses', 'wrap dress', true],
  ['tee', 'steel blue straight jeans', false],
  ['lace', 'pearl necklace', false],
  ['Tasche', 'tote bag', true],
])('a search for "%s" finds a %s: %s', (text, title, isFound) => {
  const item = catalogItems.find((item) => item.title.toLowerCase().includes(title.toLowerCase()))!;
  const words = wordsOf(text);
  expect(hitsOf(item, words, 'de_DE') === words.length).toBe(isFound);
});

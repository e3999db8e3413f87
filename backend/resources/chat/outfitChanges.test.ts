import { talk } from './testTalk';

const own = ['Make me an outfit from my closet for dinner', 'the second one'];
const sold = ['Show me outfits for work', 'the first one'];

/** What the last text puts into the first outfit on show, and what it takes out. */
async function changeBy(...texts: string[]) {
  const [before] = (await talk(...texts.slice(0, -1))).worn;
  const [after] = (await talk(...texts)).worn;
  const [added, removed] = [after.filter((one) => !before.includes(one)), before.filter((one) => !after.includes(one))];
  return `${removed.join(', ')} > ${added.join(', ')}`;
}

test.each([
  [[...sold, 'same but with MY loafers'], 'new wheat heels > own chestnut loafers'],
  [[...sold, 'i have boots like that, use mine'], 'new wheat heels > own cognac boots'],
  [[...own, 'those arent my boots, i have the cognac ones'], 'own chocolate boots > own cognac boots'],
  [[...own, 'not that coat, my trench'], 'own camel coat > own sand coat'],
  [[...own, 'can you swap the skirt for trousers'], 'own rust skirt > own olive trousers'],
  [[...own, 'without the coat', 'noo now the coat is gone'], ' > own camel coat'],
  [[...own, 'my penny loafers instead', 'go back'], 'own chestnut loafers > own chocolate boots'],
  [[...own, 'and my camel cardigan over the blouse'], ' > own camel cardigan'],
  [[...own, 'add my blazer', 'too much. take it off'], 'own chocolate blazer > '],
  [[...own, 'darker skirt please'], 'own rust skirt > own spruce skirt'],
  [[...sold, 'in black?'], 'new olive blouse, new camel trousers > new black blouse, new black trousers'],
  [[...sold, 'warmer please'], 'new tobacco blazer > own camel coat'],
  [[...sold, 'jeans'], 'new camel trousers > new chalk jeans'],
])('%j changes just that, and keeps the rest', async (texts, change) => {
  expect(await changeBy(...texts)).toBe(change);
});

test.each([
  [[...own, 'which coats do i have?', 'ok then put the trench with it'], /own sand coat/],
  [[...own, 'do i have a coat that goes with it?', 'the trench then'], /own sand coat/],
  [[...sold, 'show me tote bags', 'the first one is cute, put it in the outfit'], /new cognac handbag/],
  [[...own, 'show me coats', 'ill skip the coat and use my denim jacket'], /own denim blue jacket/],
])('%j puts the thing into the outfit of before', async (texts, thing) => {
  const { worn } = await talk(...texts);
  expect(worn.map((outfit) => thing.test(`${outfit}`))).toEqual([true]);
});

test('the outfit for an occasion comes again, whatever was shown since', async () => {
  const dinner = (await talk(...own)).worn;
  const { worn } = await talk(...own, 'and outfits for work?', 'show me the dinner outfit again');
  expect(worn).toEqual(dinner);
});

test('what the closet lacks, or the outfit has already, is said', async () => {
  expect((await talk(...own, 'replace the earrings')).text).toMatch(/no other earrings/);
  expect((await talk(...own, 'where did the blouse go?')).text).toMatch(/already/);
});

test.each([
  [['Show me coats', 'the chestnut coat'], 'chestnut coat'],
  [['Show me coats', 'the 67 one', 'the chestnut coat then'], 'chestnut coat'],
  [['Show me blouses', 'the rust one'], 'rust blouse'],
  [['Which boots do I have?', 'the chelseas'], 'cognac boots'],
  [['Which tops do I have?', 'the striped shirt'], 'buttermilk t-shirt'],
])('%j: a thing is known by any of its words', async (texts, name) => {
  const { items, own: theirs } = await talk(...texts);
  expect([...items, ...theirs]).toEqual([name]);
});

test('"the one with the scarf" is the outfit that alone has one', async () => {
  const { worn } = await talk('Show me outfits for a barbecue', 'i like the one with the scarf');
  expect([worn.length, `${worn}`]).toEqual([1, expect.stringMatching(/scarf/)]);
});

test('outfits around things have all of them, and the rest from the closet if they are from there', async () => {
  const { outfits } = await talk('Which tops go with my rust skirt?', 'white shirt i think', 'show me how that looks');
  expect(outfits.length).toBeGreaterThan(0);
  for (const outfit of outfits) expect(`${outfit}`).toMatch(/^(?!.*new)(?=.*skirt)(?=.*own shirt)/);
});

test('"what trousers go with my cable knit" brings trousers', async () => {
  const { text, own: theirs } = await talk('what trousers go with my cable knit');
  expect([text, theirs.filter((one) => !/trousers/.test(one))]).toEqual([expect.stringMatching(/cable-knit/), []]);
});

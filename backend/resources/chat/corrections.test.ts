import { talk } from './testTalk';

test.each([
  [['do chelsea boots go with a midi skirt', 'i meant a mini skirt'], /boots.*mini skirt/],
  [['outfits for a birthday dinner', 'how much is the first one', 'no just the dress'], /^\$\d+ for the \S+ \S+ dress/],
  [['show me brown boots', 'how much is the second one', 'no i meant the first one'], /Chelsea boots/],
  [['does it show sweat', 'i asked about silk'], /silk/i],
  [['do i have enough light things', 'i asked for dark ones'], /dark things/],
  [['what colors suit me', 'no i mean the whole list of colors i can wear'], /petrol.*oxblood/],
  [['what bags do i have', 'what? i mean my bags. show me all my bags'], /hobo bag.*tote bag/],
])('%j: the question before is asked again, with what was meant', async (texts, answer) => {
  expect((await talk(...texts)).text).toMatch(answer);
});

test.each([
  [['i need a dress for a wedding in may', 'thats not green'], /green|olive|pistachio/],
  [['show me mustard sweaters', 'those are all roll necks'], /mustard|ochre/],
  [['do i have a long dress', 'No, new ones from the shops. Long dresses'], /dress/],
])('%j: other things are shown than those that were wrong', async (texts, name) => {
  const { items } = await talk(...texts);
  expect(items.filter((item) => !name.test(item))).toEqual([]);
  expect(items.length).toBeGreaterThan(0);
});

test.each([
  [['outfits for a picnic from my closet', 'boots? its gonna be 90 degrees'], /^(?!.*boots)/],
  [['outfits for a cold day', 'no bag', 'the bag is still there'], /^(?!.*handbag)/],
  [['outfits for work', 'still no trench'], /coat/],
  [
    ['outfits for work', 'jeans at work? i meant my rust skirt, buttermilk shirt and my loafers'],
    /^(?=.*skirt)(?=.*shirt).*loafers/,
  ],
])('%j: the outfits are put right', async (texts, worn) => {
  const { outfits } = await talk(...texts);
  expect(outfits.length).toBeGreaterThan(0);
  for (const outfit of outfits) expect(`${outfit}`).toMatch(worn);
});

test('who asks for what the outfits have already sees others', async () => {
  const first = await talk('outfits for a festival', 'no heels');
  const again = await talk('outfits for a festival', 'no heels', 'i said NO heels');
  expect(again.worn).not.toEqual(first.worn);
});
